import { CommonActions } from '@react-navigation/native';

import type { Navigation } from './ScreenProps';

/** Removes the screens that `isOver` picks from the stack around a screen: nobody can go back to them. */
export function removeFromStack(
  navigation: Navigation,
  isOver: (route: { key: string; name: string }) => boolean,
): void {
  const state = navigation.getState();
  const routes = state.routes.filter((route) => !isOver(route));
  if (routes.length === state.routes.length) return;
  navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}
