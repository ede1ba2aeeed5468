import type { NavigationAction, NavigationContainerRef, ParamListBase } from '@react-navigation/native';

type RootNavigation = Pick<NavigationContainerRef<ParamListBase>, 'navigate' | 'dispatch' | 'goBack'>;

/** Empty until the root navigator is mounted. */
export interface NavigationHandle {
  current: RootNavigation | null;
}

let handle: NavigationHandle = { current: null };

export function updateNavigationService(root: NavigationHandle): void {
  handle = root;
}

/** Navigates from code that is no screen. */
export function navigateTo(routeName: string, params: object = {}): void {
  handle.current?.navigate(routeName.trim(), params);
}

export function navigationDispatcher(action: NavigationAction): void {
  handle.current?.dispatch(action);
}

export function navigateBack(): void {
  handle.current?.goBack();
}
