import type { Person } from './people';
import { supportVideos } from './support/videoFeeds';

/**
 * The pages that the server lays out, by name. A page is made anew for each user who asks; it is the entry
 * that the app reads, mostly with its content in `value`. Larger ones stand in a file of their own.
 */
export const pages: Record<string, (user: Person) => object> = {
  travel_country_rules: () => ({ value: { mle: { getGuruId: 'maldives-rules' } } }),
  mobile_support_videos: () => ({ value: supportVideos }),
};
