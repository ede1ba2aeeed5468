import { envConfig } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';

import { generateFirebaseDynamicLink } from './dynamicLinks';
import { share } from './share';

/** Shares a short link that opens `screen` with the query's other values as its parameters. */
export async function shareScreen(
  query: { screen: string; [parameter: string]: string | number | undefined },
  toMessage = (link: string) => link,
): Promise<void> {
  const link = await generateFirebaseDynamicLink({ link: withQuery(`${envConfig.appHost}/`, query) });
  // `share` has logged a failure.
  await share({ message: toMessage(link) }).catch(() => undefined);
}
