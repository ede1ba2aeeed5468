import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How often one can go back, through the navigators on the screen, before the app closes. */
export function countBackSteps(state: State | undefined): number {
  if (!state) return 0;
  const { index = state.routes.length - 1, routes } = state;
  // Tabs go back in the order in which they were visited.
  const own = state.type === 'tab' ? (state.history?.length ?? 1) - 1 : index;
  return own + countBackSteps(routes[index]?.state);
}
