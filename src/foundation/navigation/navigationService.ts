import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import type { RouteArgs, RouteName } from './RouteParams';
import { isOfSelectedTrip } from './tripOfScreens';

type Container = NavigationContainerRef<ParamListBase>;
type RootNavigation = Pick<Container, 'navigate' | 'dispatch' | 'goBack'> &
  Partial<Pick<Container, 'getCurrentRoute' | 'getRootState'>>;

/** Empty until the root navigator is mounted. */
export interface NavigationHandle {
  current: RootNavigation | null;
}

let handle: NavigationHandle = { current: null };

/** The keys of the root stack's screens that a link, a message or `navigateTo` with parameters has opened. */
const openedAbove = new Set<string>();

export function updateNavigationService(root: NavigationHandle): void {
  handle = root;
}

/**
 * Navigates from code that is no screen. Given parameters, it opens a page above all others. Without them it returns
 * to the route if that is open.
 */
export function navigateTo<Name extends RouteName>(...[name, params]: RouteArgs<Name>): void {
  navigate(name, params ?? {}, { pop: params === undefined });
}

/**
 * For names that come from the back end or a link, which no type can vouch for. An unknown name does nothing. The page
 * opens above all others, unless `pop` asks for the way back to it.
 */
export function navigateByName(
  name: string,
  params: object = {},
  { replace = false, pop = false } = {},
): void {
  if (replace) navigationDispatcher(StackActions.replace(name.trim(), params));
  else navigate(name.trim(), params, { pop });
}

/** A stack that is nested in a screen about another trip can't open a screen about the selected one. */
function navigate(name: string, params: object, options: { pop: boolean }): void {
  const covered = frontScreen();
  if (covered === undefined || isOfSelectedTrip(covered)) handle.current?.navigate(name, params, options);
  else navigateInRootStack(name, params, options);
  const front = frontScreen();
  if (!options.pop && front !== undefined && front !== covered) openedAbove.add(front);
}

/** Whether a screen of the root stack is one of them, so that closing it leads back to what it covers. */
export const isOpenedAbove = (key: string) => openedAbove.has(key);

/** Passes over the nested stacks in front, one of which may have another screen of that name. */
export function navigateInRootStack(name: string, params: object, options = { pop: false }): void {
  const target = handle.current?.getRootState?.()?.key;
  navigationDispatcher({ ...CommonActions.navigate(name, params, options), target });
}

export function navigationDispatcher(action: NavigationAction): void {
  handle.current?.dispatch(action);
}

export function navigateBack(): void {
  handle.current?.goBack();
}

/** The key of the root stack's screen in front. */
export function frontScreen(): string | undefined {
  const { index = 0, routes = [] } = handle.current?.getRootState?.() ?? {};
  return routes[index]?.key;
}

/** The name of the innermost route that is shown. */
export function currentRouteName(): string | undefined {
  return handle.current?.getCurrentRoute?.()?.name;
}
