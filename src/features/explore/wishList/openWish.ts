import { recordEvent } from '#/foundation/analytics/recordEvent';
import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import { EVENT_HOTELS_FLOW_INITIATED } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_DEAL_DETAIL,
  SCREEN_ITINERARY,
  SCREEN_STAY_SEARCH,
  SCREEN_WISHLIST,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';

export function openWish(wish: WishedPackage | WishedHotel): void {
  if ('hotelVO' in wish) {
    const { planningToolId, cityId, hotelSlug: slug } = wish.hotelVO ?? {};
    navigateTo(SCREEN_STAY_SEARCH, { planningToolId, cityId, slug, source: SCREEN_WISHLIST });
    recordEvent(EVENT_HOTELS_FLOW_INITIATED.name, {
      uniqueName: '',
      componentName: '',
      screenName: SCREEN_WISHLIST,
    });
    return;
  }
  const { type, slug, itineraryId } = wish as WishedPackage;
  if (type === STAYCATION_VERSION) navigateTo(SCREEN_DEAL_DETAIL, { link: slug });
  else navigateTo(SCREEN_ITINERARY, { itineraryId, itinerarySource: SCREEN_WISHLIST, slug });
}
