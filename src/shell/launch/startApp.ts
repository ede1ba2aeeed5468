import { initializeChat } from '#/foundation/chat/initializeChat';
import { envConfig } from '#/foundation/config/envConfig';
import { isProduction } from '#/foundation/config/environment';
import { getFirebaseDynamicInitialLink, type LinkQuery } from '#/foundation/links/dynamicLinks';
import { followDynamicLinks, openLinkedScreen } from '#/foundation/links/followDynamicLinks';
import { enableCrashlyticsCollection } from '#/foundation/logging/crashReporting';
import { logError } from '#/foundation/logging/logError';
import { runDeferred } from '#/foundation/logging/runDeferred';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetToAppLogin } from '#/foundation/navigation/resetActions';
import { getInitialNotification, onNotificationOpened } from '#/foundation/push/openedMessages';
import { initSmartlook } from '#/foundation/recording/sessionRecording';
import { onLoggedOut } from '#/foundation/session/logout';
import { decodeText } from '#/foundation/utils/decodeText';
import { updateFromStore } from '#/platform/app/appUpdate';
import { watchConnectivity } from '#/platform/device/connectivity';
import { hideSplashScreen } from '#/platform/display/splashScreen';
import { keepReferral } from '#/shell/signIn/referral/referral';
import { rootStore } from '#/stores/rootStore';

import { appOpenBootstrap } from './appOpenBootstrap';
import { launchRouting } from './launchRouting';

/** Everything that happens once, around the first screen. Gives a function that ends what goes on. */
export function startApp(): () => void {
  if (isProduction()) updateFromStore().catch(() => undefined);
  enableCrashlyticsCollection().catch(logError);
  initSmartlook();
  onLoggedOut(beginAnew);
  // `launchRouting` logs its own failures, and has opened a screen even then.
  const firstScreen = launchRouting().catch(() => undefined);
  const stopFollowing = followDynamicLinks(firstScreen);
  const stopWatching = watchConnectivity(rootStore.appState.setConnectionStatus);
  const opened = openApp(firstScreen);

  return () => {
    stopFollowing();
    stopWatching();
    void opened.then((stopOpening) => stopOpening());
  };
}

/** Completes with a function that ends the following of messages. */
async function openApp(firstScreen: Promise<unknown>): Promise<() => void> {
  const openingLink = getFirebaseDynamicInitialLink().catch((error: unknown): LinkQuery => {
    logError(error);
    return {};
  });
  await firstScreen;
  hideSplashScreen();

  followOpeningLink(await openingLink);
  initializeChat(envConfig.freshChatAppId, envConfig.freshChatAppKey);
  void getInitialNotification();
  runDeferred(appOpenBootstrap);
  return onNotificationOpened();
}

function beginAnew(): void {
  appOpenBootstrap();
  navigationDispatcher(resetToAppLogin());
}

function followOpeningLink(query: LinkQuery): void {
  const { referralCode, numberOfReferrals, userId, campaign } = query;
  openLinkedScreen(query);
  if (referralCode && numberOfReferrals !== undefined) {
    keepReferral({
      referrerUserId: userId && decodeText(userId),
      campaign: campaign && decodeText(campaign),
    });
  }
}
