import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';

const taskOf = (form: FormData) => String(form.get('onTripName') ?? form.get('preTripName') ?? '');

export function checklistRoutes({ api }: RouteTable) {
  api.get('mobile/:itineraryId/checklist', ({ user, world, params: { itineraryId } }) =>
    success({ data: { data: world.trips.checklistOf(user, world.trips.one(user, itineraryId)) } }),
  );

  api.post('assets', ({ user, world }, form: FormData) => {
    const trip = world.trips.one(user, String(form.get('itineraryId')));
    trip.doneTasks = [...(trip.doneTasks ?? []), taskOf(form)];
    return success();
  });

  api.delete('assets', ({ user, world }, form: FormData) => {
    const trip = world.trips.one(user, String(form.get('itineraryId')));
    trip.doneTasks = trip.doneTasks?.filter((task) => task !== taskOf(form));
    return success();
  });
}
