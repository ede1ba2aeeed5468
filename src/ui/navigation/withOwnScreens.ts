import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';

import { countBackSteps } from '#/foundation/navigation/countBackSteps';
import { areOfSameTrip, isOfSelectedTrip } from '#/foundation/navigation/tripOfScreens';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

type Route = NavigationState['routes'][number];
type Destination = { name: string; params?: object; pop?: boolean };
type Outcome<State extends NavigationState> = State | PartialState<State> | null;

/**
 * Lets a screen act only among those of its own trip. `navigate` goes back to a route that is open there, and opens it
 * anew otherwise. With `pop: false` it always does, unless that very page is in front. What a covered screen does, such
 * as going back once its request is answered, leaves the screens above it open. Only its `navigate` closes them, as after
 * a sign-in, unless they are about another trip.
 */
export function withOwnScreens<State extends NavigationState, Action extends NavigationAction>(
  state: State,
  action: Action,
  act: (state: State, action: Action) => Outcome<State>,
): Outcome<State> {
  const routes = state.routes as Route[];
  const acting = routes.findIndex((route) => holds(route, action.source));
  const isBeneathAll = ['PUSH', 'REPLACE', 'GO_BACK'].includes(action.type);
  const covering =
    acting < 0 || action.type === 'RESET'
      ? -1
      : routes.findIndex(
          ({ key }, index) => index > acting && (isBeneathAll || !areOfSameTrip(key, routes[acting]!.key)),
        );
  if (covering < 0) return act(state, returnOrOpen(action, routes, isOfSelectedTrip));

  const below = { ...state, routes: routes.slice(0, covering), index: covering - 1 };
  const isOwn = (key: string) => areOfSameTrip(key, routes[acting]!.key);
  const outcome = act(below, returnOrOpen(action, below.routes, isOwn));
  if (!outcome) return null;
  const all = [...outcome.routes, ...routes.slice(covering)];
  return { ...outcome, routes: all, index: all.length - 1 } as State;
}

/** Whether a route is the screen with this key, or the navigator around it. */
function holds(
  { key, state }: Route | PartialState<NavigationState>['routes'][number],
  source?: string,
): boolean {
  if (source === undefined) return false;
  return key === source || Boolean(state?.routes.some((route) => holds(route, source)));
}

function returnOrOpen<Action extends NavigationAction>(
  action: Action,
  routes: readonly Route[],
  isOwn: (key: string) => boolean,
): Action {
  if (action.type !== 'NAVIGATE') return action;
  const { name, params = {}, pop = true } = action.payload as Destination;
  const isShown = (route: Route) =>
    route === routes.at(-1) && isDeepEqual(route.params ?? {}, params) && countBackSteps(route.state) === 0;
  const ownRoutes = routes.slice(routes.findLastIndex(({ key }) => !isOwn(key)) + 1);
  return ownRoutes.some((route) => route.name === name && (pop || isShown(route)))
    ? { ...action, payload: { ...action.payload, pop: true } }
    : { ...action, type: 'PUSH' };
}
