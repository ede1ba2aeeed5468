import { initializeChat } from '#/foundation/chat/initializeChat';
import { envConfig } from '#/foundation/config/envConfig';
import { runDeferred } from '#/foundation/logging/runDeferred';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { getInitialNotification, onNotificationOpened } from '#/foundation/push/openedMessages';
import { onLoggedOut } from '#/foundation/session/logout';

import { appOpenBootstrap } from './appOpenBootstrap';
import { resetToAppLogin } from './resetActions';

/** What can wait until the first screen stands. */
export function startServices(): void {
  initializeChat(envConfig.freshChatAppId, envConfig.freshChatAppKey);
  void getInitialNotification();
  onNotificationOpened();
  runDeferred(appOpenBootstrap);
  onLoggedOut(() => {
    appOpenBootstrap();
    navigationDispatcher(resetToAppLogin());
  });
}
