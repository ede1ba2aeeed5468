/*
 * Lists the user's trips and gives the details of one, found by user and id together.
 */
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';

export function bookingRoutes({ api }: RouteTable) {
  api.post('mobile/yourtrips', ({ user, world }) => success(world.trips.listFor(user)));

  api.post('mobile/itineraryDetails', ({ user, world, query }) =>
    success(world.trips.detailsOf(world.trips.one(user, query.itineraryId))),
  );
}
