import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

import type { RouteArgs, RouteName } from './RouteParams';

type Container = NavigationContainerRef<ParamListBase>;
type RootNavigation = Pick<Container, 'navigate' | 'dispatch' | 'goBack'> &
  Partial<Pick<Container, 'getCurrentRoute' | 'getRootState'>>;

/** Empty until the root navigator is mounted. */
export interface NavigationHandle {
  current: RootNavigation | null;
}

let handle: NavigationHandle = { current: null };

export function updateNavigationService(root: NavigationHandle): void {
  handle = root;
}

/** Navigates from code that is no screen. */
export function navigateTo<Name extends RouteName>(...[name, params]: RouteArgs<Name>): void {
  handle.current?.navigate<string>(name, params ?? {});
}

/** For names that come from the back end or a link, which no type can vouch for. An unknown name does nothing. */
export function navigateByName(name: string, params: object = {}, { replace = false } = {}): void {
  if (replace) navigationDispatcher(StackActions.replace(name.trim(), params));
  else handle.current?.navigate(name.trim(), params);
}

/** Passes over the nested stacks in front, one of which may have another screen of that name. */
export function navigateInRootStack(name: RouteName, params: object): void {
  const target = handle.current?.getRootState?.()?.key;
  navigationDispatcher({ ...CommonActions.navigate(name, params), target });
}

export function navigationDispatcher(action: NavigationAction): void {
  handle.current?.dispatch(action);
}

export function navigateBack(): void {
  handle.current?.goBack();
}

/** The name of the innermost route that is shown. */
export function currentRouteName(): string | undefined {
  return handle.current?.getCurrentRoute?.()?.name;
}
