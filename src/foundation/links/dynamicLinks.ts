import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_APP_OPENED } from '#/foundation/constants/analyticsEvents';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import * as dynamicLinks from '#/platform/links/dynamicLinks';
import type { DynamicLink } from '#/platform/links/dynamicLinks';

/** A link's query, as it is written. A name without "=" has no value. */
export type LinkQuery = Record<string, string | undefined>;

/** Shortens a link for sharing. When that can't be done the long link serves as well. */
export async function generateFirebaseDynamicLink({ link }: { link: string }): Promise<string> {
  try {
    return await dynamicLinks.shortenLink(link);
  } catch (error) {
    logError(error, { type: 'Unable to shorten a link' });
    return link;
  }
}

export function decodeFirebaseDynamicLink(url = ''): LinkQuery {
  const query = url.split('?')[1] ?? '';
  const pairs = query.split('&').filter((pair) => pair !== '');
  return Object.fromEntries(pairs.map((pair) => pair.split('=') as [string, string?]));
}

/** What the link that opened the app asks for; empty when there was none. */
export async function getFirebaseDynamicInitialLink(): Promise<LinkQuery> {
  const link = await dynamicLinks.getInitialLink();
  recordEvent(EVENT_APP_OPENED.name, link ? { url: link.url } : undefined);
  return link ? takeInLink(link) : {};
}

/** Remembers through which link the user came, and gives its query. */
export function takeInLink(link: DynamicLink): LinkQuery {
  const { leadSourceStore } = storeRegistry;
  leadSourceStore.clear();
  leadSourceStore.setActiveDeeplink({ uri: link.url, type: 'DeepLinkClick', ...link });
  return decodeFirebaseDynamicLink(link.url);
}
