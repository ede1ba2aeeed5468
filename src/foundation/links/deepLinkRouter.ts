import { SCREEN_GCM, SCREEN_MODAL_STACK } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigateByName, navigateInRootStack } from '#/foundation/navigation/navigationService';
import { routeRegistry } from '#/foundation/navigation/routeRegistry';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { openDialer } from '#/foundation/utils/openDialer';
import { openMapsDirections } from '#/foundation/utils/openMapsDirections';

import { openUrl } from './openUrl';
import { openVoucher } from './openVoucher';
import { referNow } from './referNow';

/** What the router itself reads of a screen's parameters. */
interface LinkParams {
  /** Texts count as true, even "false": only a logged-in user may open the screen. */
  authenticatedScreen?: unknown;
  loginMessage?: string;
  /** The id of the stories to show. */
  batchId?: string;
  [name: string]: unknown;
}

/** What to open when the link's text is empty: a voucher, the way to a place, or the dialer. */
export interface LinkTarget {
  voucherType?: string;
  costingIdentifier?: string;
  location?: { latitude: number | string; longitude: number | string };
  contactNumber?: string;
}

/** Tells web and mail addresses from the names of routes. */
export const isAddress = (link: string) => /https?:\/\/|mailto:/.test(link);

/** The one way in which links of cards, messages and other apps are followed. It never throws. */
export function deepLinkRouter(
  link: string | false = '',
  params: object | false = {},
  target: LinkTarget = {},
): void {
  try {
    if (link) openLinkText(link, { ...params });
    else openTarget(target);
  } catch (err) {
    logError('Unable to execute a deep link', { err, link, screenProps: params, deepLink: target });
  }
}

function openLinkText(link: string, params: LinkParams): void {
  const { appOverlayStore } = storeRegistry;
  if (isAddress(link)) return openUrl(link);
  switch (link) {
    case 'InfoCardModal':
      return appOverlayStore.openInfoCardModal(params);
    case 'ReferNow':
      return void referNow();
    case 'Story':
      return appOverlayStore.openStoryModal(params.batchId ?? '');
    case 'SystemSettings':
      return void OpenAppSettings.open().catch(logError);
    default:
      openRoute(link, params);
  }
}

function openRoute(route: string, params: LinkParams): void {
  const { appOverlayStore, userStore } = storeRegistry;
  const { authenticatedScreen, loginMessage, ...others } = params;
  if (authenticatedScreen && !userStore.userDisplayDetails.userId) {
    const paramsAfterLogin = Object.keys(others).length > 0 ? others : null;
    appOverlayStore.onLoginIndentModalOpen(
      loginMessage || 'Please login to access this screen',
      route,
      paramsAfterLogin,
    );
  } else if (routeRegistry.modal.has(route)) {
    // The modal stack comes first, even when the root stack has a route of the same name.
    navigateByName(SCREEN_MODAL_STACK, { screen: route, params });
  } else if (route.trim() === SCREEN_GCM) {
    // Stacks nested in a flow have another screen of this name, which needs the flow's handlers.
    navigateInRootStack(SCREEN_GCM, params);
  } else {
    navigateByName(route, params);
  }
}

function openTarget({ voucherType, costingIdentifier, location, contactNumber }: LinkTarget): void {
  if (voucherType && costingIdentifier) {
    openVoucher(voucherType, costingIdentifier);
  } else if (location && Number(location.latitude) && Number(location.longitude)) {
    openMapsDirections(location);
  } else if (contactNumber) {
    openDialer(contactNumber);
  }
}
