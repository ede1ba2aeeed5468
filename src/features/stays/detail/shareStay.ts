import type { StayHotel } from '#/features/stays/requests';
import { SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import { shareScreen } from '#/foundation/links/shareScreen';

/** The link starts a search for this hotel. */
export const shareStay = ({ planningToolId, cityId }: StayHotel, itineraryId?: string) =>
  shareScreen({ screen: SCREEN_STAY_SEARCH, itineraryId, planningToolId, cityId });
