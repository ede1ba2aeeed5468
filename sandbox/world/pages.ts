import type { World } from './createWorld';
import { explorePage, islandEscapes } from './explore/explorePage';
import { preTripVideos } from './explore/preTripVideos';
import { searchPage } from './explore/searchPage';
import { campaignGames } from './games/campaignGames';
import { dealSale } from './games/dealSale';
import type { Person } from './people';
import { storiesFor } from './stories';
import { supportVideos } from './support/videoFeeds';

/**
 * The pages that the server lays out, by name. A page is made anew for each user who asks; it is the entry
 * that the app reads, mostly with its content in `value`. Larger ones stand in a file of their own.
 */
export const pages: Record<string, (user: Person, world: World) => object> = {
  mobile_explore: (user, { clock, people }) => ({
    value: explorePage(clock, user.userId === people.meera.userId),
  }),
  island_escapes: () => ({ value: islandEscapes }),
  mobile_search: () => ({ value: searchPage }),
  pre_trip_videos: () => ({ value: preTripVideos }),
  travel_country_rules: () => ({ value: { mle: { getGuruId: 'maldives-rules' } } }),
  mobile_stories_video: (user, { clock }) => ({ value: storiesFor(user, clock) }),
  mobile_games: (_, { clock }) => ({ value: campaignGames(clock) }),
  app_deal_campaign_details: (_, { clock, settings }) => ({ value: dealSale(clock, settings.dealSale) }),
  app_deal_campaign: (user, { campaignEntries }) => campaignEntries.waitlistFor(user),
  app_diwali_campaign_find_coin: () => ({}),
  mobile_support_videos: () => ({ value: supportVideos }),
};
