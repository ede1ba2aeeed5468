import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * For the `UNSTABLE_router` of every stack: `navigate` to a route that is already open goes back to it instead of
 * opening it twice.
 */
export function returnToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const isNavigation = action.type === 'NAVIGATE';
      const payload = { ...action.payload, pop: true };
      return router.getStateForAction(state, isNavigation ? { ...action, payload } : action, options);
    },
  };
}
