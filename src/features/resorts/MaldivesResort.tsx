import type { NavigationAction } from '@react-navigation/native';

import { toStayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { SCREEN_MALDIVES_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { createStack } from '#/ui/navigation/createStack';

import { resortStack, type ResortParams } from './routes';
import { MaldivesProvider } from './state/resortFlow';

const namesResort = (params?: ResortParams) => Boolean(params?.slug || params?.itineraryId);

/** The resort that a link asks for. */
function findResort({ type, payload }: NavigationAction): ResortParams | undefined {
  const { name, params } = (payload ?? {}) as { name?: string; params?: ResortParams };
  return type === 'NAVIGATE' && name === SCREEN_MALDIVES_DETAIL && namesResort(params) ? params : undefined;
}

// Another resort needs a state of its own, so the root stack opens it, as it does an itinerary that may have changed.
// The resort in front stays as it is.
const ResortStack = createStack(resortStack, (action, { routes }) => {
  const wanted = findResort(action);
  if (!wanted) return action;
  const shown = routes[0]?.params;
  const { source, itineraryId } = wanted;
  const isInFront =
    !itineraryId && routes.length === 1 && isDeepEqual({ ...shown, ...wanted, source }, { ...shown, source });
  return isInFront ? { ...action, payload: { ...action.payload, params: shown } } : null;
});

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
