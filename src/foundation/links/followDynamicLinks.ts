import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_APP_OPENED } from '#/foundation/constants/analyticsEvents';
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
export function openLinkedScreen({ screen = '', ...query }: LinkQuery): void {
  const params = checkStrangersLink(screen, query);
  if (params) deepLinkRouter(screen, params);
}
