import { isProduction } from '#/foundation/config/environment';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { getFirebaseDynamicInitialLink, type LinkQuery } from '#/foundation/links/dynamicLinks';
import { followDynamicLinks } from '#/foundation/links/followDynamicLinks';
import { enableCrashlyticsCollection } from '#/foundation/logging/crashReporting';
import { logError } from '#/foundation/logging/logError';
import { initSmartlook } from '#/foundation/recording/sessionRecording';
import { updateFromStore } from '#/platform/appUpdate';
import { watchConnectivity } from '#/platform/connectivity';
import { hideSplashScreen } from '#/platform/splashScreen';
import { writeItem } from '#/platform/storage';
import { rootStore } from '#/stores/rootStore';

import { launchRouting } from './launchRouting';

/** Everything that happens once, around the first screen. Gives a function that ends what goes on. */
export function startApp(): () => void {
  if (isProduction()) updateFromStore().catch(() => undefined);
  enableCrashlyticsCollection().catch(logError);
  initSmartlook();
  const stopFollowing = followDynamicLinks();
  const stopWatching = watchConnectivity(rootStore.appState.setConnectionStatus);
  void openApp();

  return () => {
    stopFollowing();
    stopWatching();
  };
}

async function openApp(): Promise<void> {
  const openingLink = getFirebaseDynamicInitialLink().catch((error: unknown): LinkQuery => {
    logError(error);
    return {};
  });
  // It has logged its failure, and shown a screen all the same.
  await launchRouting().catch(() => undefined);
  hideSplashScreen();

  followOpeningLink(await openingLink);
  const { startServices } = await import('./startServices');
  startServices();
}

function followOpeningLink(query: LinkQuery): void {
  const { screen, referralCode, numberOfReferrals, userId: referrerUserId, ...params } = query;
  if (screen) deepLinkRouter(screen, params);
  if (referralCode && numberOfReferrals !== undefined) {
    const referral = { referrerUserId, campaign: params.campaign };
    writeItem('IS_REFERRAL_USER', JSON.stringify(referral)).catch(logError);
  }
}
