import { envConfig } from '#/foundation/config/envConfig';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { generateFirebaseDynamicLink } from '#/foundation/links/dynamicLinks';
import { share } from '#/foundation/links/share';

export async function sharePackage(slug: string): Promise<void> {
  // Not encoded: links are read as they are written, and slugs may hold slashes.
  const link = `${envConfig.appHost}/?screen=${SCREEN_ITINERARY}&slug=${slug}`;
  // `share` has logged its failure.
  await share({ message: await generateFirebaseDynamicLink({ link }) }).catch(() => undefined);
}
