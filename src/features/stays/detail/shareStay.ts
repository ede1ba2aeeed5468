import type { StayHotel } from '#/features/stays/requests';
import { envConfig } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import { generateFirebaseDynamicLink } from '#/foundation/links/dynamicLinks';
import { share } from '#/foundation/links/share';

/** The link starts a search for this hotel. */
export async function shareStay({ planningToolId, cityId }: StayHotel, itineraryId?: string): Promise<void> {
  const query = { screen: SCREEN_STAY_SEARCH, itineraryId, planningToolId, cityId };
  const message = await generateFirebaseDynamicLink({ link: withQuery(`${envConfig.appHost}/`, query) });
  // `share` has logged a failure.
  await share({ message }).catch(() => undefined);
}
