import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { createStack } from '#/ui/navigation/createStack';

import { stayDetailStack } from './routes';
import { OTAHotelProvider } from './state/stayFlow';

const StayDetailStack = createStack(stayDetailStack);

/** One opened hotel, from its page to its payment. */
export function OTAHotelDetailNavigation({ route }: ScreenProps<'StayHotelDetail'>) {
  const params = useOpeningParams(route.params, () => Boolean(route.params));
  const { hotelData, searchIdentifier, displayCurrency = 'INR', domestic, source, ...page } = params;
  const { costingConfig, planningToolId, slug } = page;
  const gameId = hotelData?.planningToolId ?? planningToolId ?? slug;

  return (
    <OTAHotelProvider
      initialState={{
        hotelData,
        searchIdentifier,
        domestic,
        displayCurrency,
        prodType: getProdTypeFromItinerarySource(source),
        ...(costingConfig && { costingConfig }),
      }}
    >
      <StayDetailStack initialParams={{ OTAHotel: { ...page, gameId } }} />
    </OTAHotelProvider>
  );
}
