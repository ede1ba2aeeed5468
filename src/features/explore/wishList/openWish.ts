import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_HOTELS_FLOW_INITIATED } from '#/foundation/constants/analyticsEvents';
import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import {
  SCREEN_DEAL_DETAIL,
  SCREEN_ITINERARY,
  SCREEN_STAY_SEARCH,
  SCREEN_WISHLIST,
  type SCREEN_SAVED_ITINERARIES,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';

/** Tells analytics and the opened screen where the user came from. */
type Source = typeof SCREEN_WISHLIST | typeof SCREEN_SAVED_ITINERARIES;

export function openWish(wish: WishedPackage | WishedHotel, source: Source = SCREEN_WISHLIST): void {
  const { type, slug, itineraryId, hotelVO }: Partial<WishedPackage> & WishedHotel = wish;
  if (type === STAYCATION_VERSION) return navigateTo(SCREEN_DEAL_DETAIL, { link: slug });
  if (!hotelVO) return navigateTo(SCREEN_ITINERARY, { itineraryId, itinerarySource: source, slug });

  const { planningToolId, cityId, hotelSlug } = hotelVO;
  const ofOwnList = source === SCREEN_WISHLIST && { slug: hotelSlug, source };
  navigateTo(SCREEN_STAY_SEARCH, { planningToolId, cityId, ...ofOwnList });
  recordEvent(EVENT_HOTELS_FLOW_INITIATED.name, { uniqueName: '', componentName: '', screenName: source });
}
