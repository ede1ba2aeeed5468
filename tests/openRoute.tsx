// Opens a screen as the app does: over the real route tables and stores, against the sandbox.
//   await openRoute('CheckList', { as: 'meera', trip: 'meera-bangkok' });
// Each test of a file that imports this begins as on a new phone, with the sandbox as it was at its start.
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import type { ParamList, PlainRouteName, RouteArgs, RouteName } from '#/foundation/navigation/RouteParams';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { forgetSession, onSessionForgotten } from '#/foundation/session/logout';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { closeCheckout } from '#/platform/checkout/checkout';
import { CheckoutHost } from '#/platform/checkout/CheckoutHost';
import { getWindowSize } from '#/platform/display/window';
import { clearCredential } from '#/platform/storage/credentials';
import { forgetUser } from '#/shell/forgetUser';
import type * as Overlays from '#/shell/overlays/GlobalOverlayHost';
import { RootStackNavigator } from '#/shell/RootStackNavigator';
import { resetStore } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';
import { ThemeProvider } from '#/ui/primitives/ThemeProvider';
import { theme } from '#/ui/tokens/colors';

import { shownDialogs } from './device/dialog';
import { storedItems } from './device/keyValueStore';
import { shownToasts } from './device/toast';
import { sandbox } from './sandboxFetch';

type People = typeof sandbox.world.people;
type Person = { [Name in keyof People]: People[Name] extends { token: string } ? Name : never }[keyof People];

interface Setting {
  /** One of the sandbox's people. A guest unless given. */
  as?: Person | 'guest';
  /** The id of the booked trip that is selected. */
  trip?: string;
  /** Also renders what opens above all screens: the info dialogs, the login sheet, stories. */
  withOverlays?: boolean;
  /** Runs when the person and the trip are loaded, before the screen opens. */
  before?: () => unknown;
}

type Opening<Name extends RouteName> = [Name] extends [PlainRouteName]
  ? [setting?: Setting & { params?: ParamList[Name] }]
  : [setting: Setting & { params: ParamList[Name] }];

interface AskedRoute {
  name?: string;
  params?: object;
}

const navigation = createNavigationContainerRef<ParamListBase>();
const metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...getWindowSize() },
};

let lastAsked: (AskedRoute & { isMissing: boolean }) | undefined;

updateStoreService(rootStore);
onSessionForgotten(forgetUser);

beforeEach(async () => {
  updateNavigationService(navigation);
  Object.values(rootStore).forEach((store) => resetStore(store));
  forgetUser();
  closeCheckout();
  await clearCredential();
  storedItems.clear();
  sandbox.reset();
  shownDialogs.length = 0;
  shownToasts.length = 0;
  lastAsked = undefined;
});

/** The route opens above "Splash", which is where going back from it leads. */
export async function openRoute<Name extends RouteName>(
  name: Name,
  ...[setting]: Opening<Name>
): Promise<void> {
  const { as = 'guest', trip, withOverlays, before, params } = setting ?? {};
  await signIn(as);
  if (trip) await rootStore.itineraries.selectItinerary(trip);
  await before?.();

  const overlays = withOverlays && jest.requireActual<typeof Overlays>('#/shell/overlays/GlobalOverlayHost');
  render(
    <ThemeProvider theme={theme}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer
          ref={navigation}
          onUnhandledAction={(action) => noteNavigation(action, { isMissing: true })}
        >
          <RootStackNavigator />
          {overlays && <overlays.GlobalOverlayHost />}
        </NavigationContainer>
        <CheckoutHost />
      </SafeAreaProvider>
    </ThemeProvider>,
  );
  navigation.addListener('__unsafe_action__', ({ data }) =>
    noteNavigation(data.action, { isMissing: false }),
  );
  await open(name, params);
}

/** Navigates on from the open screen, as into a stack that is nested in it, or back to a route that is open. */
export function goTo<Name extends RouteName>(...[name, params]: RouteArgs<Name>): Promise<void> {
  return open(name, params);
}

export async function goBack(): Promise<void> {
  await act(async () => navigation.goBack());
}

/** Somebody else signs in while the screens stay open, as a link to the login allows. */
export async function changeUser(to: Person): Promise<void> {
  await act(async () => {
    await registerTokenV2(sandbox.world.people[to].token);
    forgetSession();
    await rootStore.userStore.getUserDisplayDetails();
  });
}

/** The innermost route that is shown. */
export function currentRoute(): AskedRoute {
  const { name, params } = navigation.getCurrentRoute() ?? {};
  return { name, params };
}

export const arriveAt = (name: string) => waitFor(() => expect(currentRoute().name).toBe(name));

/** The names in the root stack, the topmost last. */
export const openRouteNames = () => navigation.getRootState()?.routes.map(({ name }) => name);

/** The navigators that lead to the screen that is shown, from the root inwards. */
export function shownNavigators(): NavigationState[] {
  const from = (state?: NavigationState): NavigationState[] =>
    state ? [state, ...from(state.routes[state.index]?.state as NavigationState | undefined)] : [];
  return from(navigation.getRootState());
}

/** The route that was last navigated or reset to, whether or not the app has it. */
export function lastNavigation(): AskedRoute {
  return { name: lastAsked?.name, params: lastAsked?.params };
}

function noteNavigation({ payload = {} }: NavigationAction, { isMissing }: { isMissing: boolean }): void {
  // A reset lists its routes. Those with a key were open before.
  const { routes, ...single } = payload as AskedRoute & { routes?: AskedRoute[] };
  const { name, params } = routes?.findLast((route) => !('key' in route)) ?? single;
  if (name) lastAsked = { name, params, isMissing };
}

async function open(name: string, params?: object): Promise<void> {
  await act(async () => navigation.navigate(name, params ?? {}));
  if (lastAsked?.isMissing && lastAsked.name === name)
    throw new Error(`No stack on the screen has "${name}"`);
}

async function signIn(as: Person | 'guest'): Promise<void> {
  if (as === 'guest') return void (await registerTokenV2(sandbox.world.people.addGuest().token, 'guest'));
  await registerTokenV2(sandbox.world.people[as].token);
  await rootStore.userStore.getUserDisplayDetails();
}
