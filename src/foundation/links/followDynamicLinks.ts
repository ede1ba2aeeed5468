import { recordEvent } from '#/foundation/analytics/recordEvent';
import { closeChat } from '#/foundation/chat/liveChat';
import { EVENT_APP_OPENED } from '#/foundation/constants/analyticsEvents';
import { decodeText } from '#/foundation/utils/decodeText';
import * as dynamicLinks from '#/platform/links/dynamicLinks';

import { deepLinkRouter } from './deepLinkRouter';
import { takeInLink, type LinkQuery } from './dynamicLinks';
import { checkStrangersLink } from './strangerGate';

/**
 * Opens the screens of dynamic links that arrive while the app runs, until the returned function is called. Before
 * the start has opened its first screen they wait, since it would replace theirs.
 */
export function followDynamicLinks(firstScreen: Promise<unknown>): () => void {
  return dynamicLinks.onLink((link) => {
    if (link) {
      const query = takeInLink(link);
      void firstScreen.then(() => openLinkedScreen(query));
    }
    recordEvent(EVENT_APP_OPENED.name, { ...(link && { url: link.url }), appMode: 'foreground' });
  });
}

/** Opens the screen that a dynamic link names, if strangers may open it. */
export function openLinkedScreen(query: LinkQuery): void {
  const decoded = Object.entries(query).map(([name, value]) => [name, value && decodeText(value)]);
  const { screen = '', ...values } = Object.fromEntries(decoded) as LinkQuery;
  const params = checkStrangersLink(screen, values);
  if (!params) return;
  closeChat();
  deepLinkRouter(screen, params);
}
