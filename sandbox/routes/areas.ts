import type { RouteTable } from '#sandbox/frame/routeTable';
import { sessionRoutes } from './session';

/** Every area's routes. Their order does not matter. */
export const areas: readonly ((routes: RouteTable) => void)[] = [sessionRoutes];
