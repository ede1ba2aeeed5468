import {
  SCREEN_DEAL_CAMPAIGN,
  SCREEN_DIWALI_CAMPAIGN_GAME_LANDING,
  SCREEN_EXPLORE_TAB,
  SCREEN_GAME_ITINERARY,
  SCREEN_LISTING_PAGE,
  SCREEN_SAVED_ITINERARIES,
  SCREEN_SEARCH_TAB,
  SCREEN_STAY_HOTEL_LIST,
} from '#/foundation/constants/routeNames';

const PROD_TYPES = new Map<string | undefined, string>([
  [SCREEN_EXPLORE_TAB, 'app_explore'],
  [SCREEN_LISTING_PAGE, 'app_packages'],
  [SCREEN_SEARCH_TAB, 'app_search'],
  [SCREEN_SAVED_ITINERARIES, 'app_saved_itineraries'],
  ['STORIES', 'app_stories'],
  [SCREEN_STAY_HOTEL_LIST, 'app_hotels'],
  [SCREEN_DEAL_CAMPAIGN, 'app_deal_campaign'],
  [SCREEN_DIWALI_CAMPAIGN_GAME_LANDING, 'app_game_find_coin'],
  [SCREEN_GAME_ITINERARY, 'app_aus_campaign'],
  ['bot', 'app_bot'],
]);

/**
 * The name that lead sources and analytics have for the place from which an itinerary was opened. Places
 * without such a name keep their own.
 */
export function getProdTypeFromItinerarySource<Source extends string | undefined>(source: Source) {
  return PROD_TYPES.get(source) ?? source;
}
