import { SCREEN_DEAL_DETAIL, SCREEN_ITINERARY, SCREEN_SEARCH_TAB } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';

/** Opens a package or a deal that the search has offered. */
export function openFound({ slug, isDeal }: { slug: string; isDeal?: boolean }) {
  if (isDeal) navigateTo(SCREEN_DEAL_DETAIL, { link: slug });
  else navigateTo(SCREEN_ITINERARY, { slug, itinerarySource: SCREEN_SEARCH_TAB });
}
