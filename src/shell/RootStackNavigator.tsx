import type { NavigationAction, NavigationState } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useLayoutEffect, type ReactNode } from 'react';

import {
  SCREEN_APP_LOGIN,
  SCREEN_MODAL_STACK,
  SCREEN_POST_BOOKING_HOME,
  SCREEN_SPLASH,
  SCREEN_YOUR_BOOKINGS,
} from '#/foundation/constants/routeNames';
import { isAskingOnBack } from '#/foundation/navigation/askingScreens';
import { isOpenedAbove } from '#/foundation/navigation/navigationService';
import { findTabsRoute, routeRegistry, updateRouteRegistry } from '#/foundation/navigation/routeRegistry';
import { bringTrip, RootScreenKey, useIsTripAway, type Screens } from '#/foundation/navigation/tripOfScreens';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { ModalsHidden } from '#/platform/display/ModalsHidden';
import { rootStore } from '#/stores/rootStore';
import { createStack } from '#/ui/navigation/createStack';

import { allRoutes } from './allRoutes';
import { ToastModal } from './overlays/ToastModal';

type Routes = NavigationState['routes'];
type Destination = { name?: string; params?: object; pop?: boolean };

updateRouteRegistry(allRoutes);

const RootStack = createStack(allRoutes.root, (asked, { routes }) => {
  const action = leadIntoNavigators(asked);
  return action && avoidEmptyTrip(settleReturn(action, routes));
});

export function RootStackNavigator() {
  return (
    <>
      <StatusBar style="dark" />
      <RootStack
        initialRouteName={SCREEN_SPLASH}
        layout={(props) => <ScreensWithTrips {...props} />}
        screenLayout={({ route, children }) => (
          <RootScreenKey value={route.key}>
            <OwnModals>{children}</OwnModals>
          </RootScreenKey>
        )}
      />
      <ToastModal />
    </>
  );
}

/** Before the screens hear that they have come to the front: some load their data again then. */
function ScreensWithTrips({ state, children }: { state: Screens; children: ReactNode }) {
  useLayoutEffect(() => bringTrip(state), [state]);
  return children;
}

/** Without the modals of a covered screen, in which something would be done for the other trip. */
function OwnModals({ children }: { children: ReactNode }) {
  return <ModalsHidden value={useIsTripAway()}>{children}</ModalsHidden>;
}

/** The name of a tab or of a modal screen opens the navigator that holds it, on that screen. */
function leadIntoNavigators<Action extends NavigationAction>(action: Action): Action | null {
  const { root, modal } = routeRegistry;
  const { name, params } = (action.payload ?? {}) as { name?: string; params?: { screen?: string } };
  // The modal stack would show its first screen in place of one that it doesn't have.
  if (name === SCREEN_MODAL_STACK) return modal.has(params?.screen ?? '') ? action : null;
  if (name === undefined || root.has(name)) return action;

  const navigator = modal.has(name) ? SCREEN_MODAL_STACK : findTabsRoute(name);
  if (!navigator) return action;
  return { ...action, payload: { ...action.payload, name: navigator, params: { screen: name, params } } };
}

/**
 * Everybody returns to the home's tabs, links too, and screens to any open route, unless that would close what somebody
 * has begun. The login opens above the page that asks for it, even where another login is open further down. In front
 * already, it keeps what it was opened with.
 */
function settleReturn<Action extends NavigationAction>(action: Action, routes: Routes): Action {
  const { name = '', params = {}, pop } = (action.payload ?? {}) as Destination;
  const place = routes.findLastIndex((route) => route.name === name);
  const settle = (options: object) => ({ ...action, payload: { ...action.payload, ...options } });
  if (routeRegistry.root.get(name)?.tabs) {
    const isBegun = isBegunFrom(place + 1, routes, pop === false);
    return isBegun && action.type === 'POP_TO' ? { ...action, type: 'REPLACE' } : settle({ pop: !isBegun });
  }
  if (name === SCREEN_APP_LOGIN) return settle({ pop: name === routes.at(-1)?.name, merge: true });
  // What was begun about one story would go into another that is opened in the same editor.
  const isForOther = Object.keys(params).length > 0 && !isDeepEqual(params, routes[place]?.params);
  const isBegun = isBegunFrom(isForOther ? place : place + 1, routes);
  return action.type === 'NAVIGATE' && isBegun ? settle({ pop: false }) : action;
}

/** A screen may close itself and those that have led to it, but not what lies beneath a link's page. */
function isBegunFrom(place: number, routes: Routes, isLink = false): boolean {
  const end = isLink ? routes.length : routes.findLastIndex(({ key }) => isOpenedAbove(key));
  return routes.some(({ key }, index) => index >= place && index < end && isAskingOnBack(key));
}

/** Without a trip its tabs would be blank. The list of bookings says that there is none. */
function avoidEmptyTrip<Action extends NavigationAction>(action: Action): Action {
  const { itineraries, yourBookingsStore } = rootStore;
  const { name } = (action.payload ?? {}) as { name?: string };
  const hasTrip = itineraries.selectedItineraryId || yourBookingsStore.hasUpcomingItineraries;
  if (name !== SCREEN_POST_BOOKING_HOME || hasTrip) return action;
  return { ...action, payload: { name: SCREEN_YOUR_BOOKINGS } };
}
