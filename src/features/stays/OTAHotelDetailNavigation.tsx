/*
 * Opens the screens of one hotel inside a provider that holds the state they share. The route's
 * params are split in two: the stay and its prices go into the provider, the rest to the first
 * screen. A hotel without hotel data, itinerary or costing is sent to the search instead.
 */
import { useEffect } from 'react';

import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { createStack } from '#/ui/navigation/createStack';

import { stayDetailStack } from './routes';
import { OTAHotelProvider } from './state/stayFlow';

const StayDetailStack = createStack(stayDetailStack);

/** One opened hotel, from its page to its payment. */
export function OTAHotelDetailNavigation({ navigation, route }: ScreenProps<'StayHotelDetail'>) {
  const params = useOpeningParams(route.params, () => Boolean(route.params));
  const { hotelData, searchIdentifier, displayCurrency = 'INR', domestic, source, ...page } = params;
  const { costingConfig, planningToolId, slug, cityId } = page;
  // The id in the loaded hotel data comes first, then the one in the params, then the slug, so a
  // link with nothing but a slug still has a value.
  const gameId = hotelData?.planningToolId ?? planningToolId ?? slug;

  // A message may name a hotel and no dates. The search asks for them, and comes back here.
  const isUndated = !hotelData && !page.itineraryId && !costingConfig;
  useEffect(() => {
    // Replacing takes this screen out of the history, so going back from the search doesn't land
    // here and redirect again.
    if (isUndated) navigation.replace(SCREEN_STAY_SEARCH, { slug, planningToolId, cityId, source });
  }, [isUndated, navigation, slug, planningToolId, cityId, source]);
  // The redirect happens in an effect, after this render, so nothing may be mounted for the
  // undated stay meanwhile.
  if (isUndated) return null;

  // costingConfig is spread in only when there is one, so the initial state never has that key
  // with an undefined value.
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
