import { CommonActions } from '@react-navigation/native';

import {
  SCREEN_APP_LOGIN,
  SCREEN_EXPLORE_TAB,
  SCREEN_POST_BOOKING_HOME,
  SCREEN_PRETRIP_HOME_TABS,
} from '#/foundation/constants/routeNames';

import { navigationDispatcher } from './navigationService';
import type { RouteArgs, RouteName, RouteParams } from './RouteParams';
import { storeRegistry } from './storeRegistry';

/** Tells a screen that the first questions have led to it. */
export const FROM_WELCOME_FLOW = { launchSource: 'PRETRIP_WELCOME_FLOW' } as const;

// Each makes an action for `navigationDispatcher` that leaves one screen and nothing to go back to.

export function resetTo<Name extends RouteName>(...[name, params]: RouteArgs<Name>) {
  return CommonActions.reset({ index: 0, routes: [{ name, params }] });
}

export function resetToExploreTab(params: RouteParams['ExploreTab'] = {}) {
  const state = { routes: [{ name: SCREEN_EXPLORE_TAB, params }] };
  return CommonActions.reset({ index: 0, routes: [{ name: SCREEN_PRETRIP_HOME_TABS, state }] });
}

/** The tabs open the link that the `screen` among the parameters names. */
export function launchPretripScreen(params: RouteParams['PreTripHomeTabs']) {
  return resetTo(SCREEN_PRETRIP_HOME_TABS, params);
}

export function resetToAppLogin() {
  return resetTo(SCREEN_APP_LOGIN, FROM_WELCOME_FLOW);
}

/** The home of the trip that the traveller has picked, whichever a message has opened. */
export function resetToPostBookingHome(): void {
  storeRegistry.itineraries.endVisit();
  navigationDispatcher(resetTo(SCREEN_POST_BOOKING_HOME));
}

/** The home of the selected trip; the explore tab without one. */
export function resetToHome(): void {
  const { itineraries } = storeRegistry;
  itineraries.endVisit();
  if (itineraries.selectedItineraryId) resetToPostBookingHome();
  else navigationDispatcher(resetToExploreTab());
}
