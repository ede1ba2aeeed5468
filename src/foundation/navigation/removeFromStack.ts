import { CommonActions } from '@react-navigation/native';

import type { Navigation } from './ScreenProps';

/** Nobody comes back to the screens that `isOver` picks from the stack around a screen. */
export function removeFromStack(
  navigation: Navigation,
  isOver: (route: { key: string; name: string }) => boolean,
): void {
  const state = navigation.getState();
  const routes = state.routes.filter((route) => !isOver(route));
  if (routes.length === state.routes.length) return;
  navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}
