import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_APP_OPENED } from '#/foundation/constants/analyticsEvents';
import * as dynamicLinks from '#/platform/links/dynamicLinks';

import { deepLinkRouter } from './deepLinkRouter';
import { takeInLink } from './dynamicLinks';

/** Opens the screens of dynamic links that arrive while the app runs, until the returned function is called. */
export function followDynamicLinks(): () => void {
  return dynamicLinks.onLink((link) => {
    const { screen, ...params } = link ? takeInLink(link) : {};
    if (screen) deepLinkRouter(screen, { screen, ...params });
    recordEvent(EVENT_APP_OPENED.name, { ...(link && { url: link.url }), appMode: 'foreground' });
  });
}
