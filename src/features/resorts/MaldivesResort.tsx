import type { NavigationAction } from '@react-navigation/native';

import { toStayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { SCREEN_MALDIVES_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { createStack } from '#/ui/navigation/createStack';

import { resortStack, type ResortParams } from './routes';
import { MaldivesProvider } from './state/resortFlow';

const namesResort = (params?: ResortParams) => Boolean(params?.slug || params?.itineraryId);

function opensResort({ type, payload }: NavigationAction) {
  const { name, params } = (payload ?? {}) as { name?: string; params?: ResortParams };
  return type === 'NAVIGATE' && name === SCREEN_MALDIVES_DETAIL && namesResort(params);
}

// A link to a resort, as in a story, is left to the root stack: another resort needs a state of its own.
const ResortStack = createStack(resortStack, (action) => (opensResort(action) ? null : action));

/** One visit of an island resort, from its page to its passengers. */
export function MaldivesResort({ route }: ScreenProps<'MaldivesDetailScreen'>) {
  const params = useOpeningParams(route.params, () => namesResort(route.params));
  const { source, costingConfig: stay } = params;
  return (
    <MaldivesProvider
      initialState={{
        prodType: getProdTypeFromItinerarySource(source),
        ...(stay && {
          costingConfig: toStayConfig(stay.checkInDate, stay.checkOutDate, stay.hotelGuestRoomConfigurations),
        }),
      }}
    >
      <ResortStack initialParams={{ 'resort/MaldivesDetailScreen': params }} />
    </MaldivesProvider>
  );
}
