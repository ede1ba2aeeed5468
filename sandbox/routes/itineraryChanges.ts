/*
 * Registers the routes that change a saved itinerary, each as a thin adapter between a request
 * body and a function that edits a plan. `changing` turns such a function into a handler: it
 * passes the function to `savedItineraries.change` with the user and the itinerary's id, and wraps
 * the result as a reply in `INR`. The functions are typed to return nothing, so their effect has
 * to be made on the plan they receive.
 */
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import { removeActivity, takeActivity } from '#sandbox/world/itinerary/changes/activities';
import { changeHotel, changeResortTransfer, changeRoom } from '#sandbox/world/itinerary/changes/hotels';
import { includeVisa, removeInsurance, takeInsurance } from '#sandbox/world/itinerary/changes/options';
import { changeRoute } from '#sandbox/world/itinerary/changes/route';
import { changeFlight, changeMode, changeTrain, switchRide } from '#sandbox/world/itinerary/changes/ways';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import type { Person } from '#sandbox/world/people';

interface Item {
  configKey: string;
}

/** Handles a request that changes the itinerary named in its body, and answers with the whole itinerary. */
const changing =
  <Body>(change: (plan: Plan, body: Body) => void) =>
  ({ user, world }: { user: Person; world: World }, body: Body & { itineraryId: string }) =>
    success(
      world.savedItineraries.change(user, body.itineraryId, (plan) => change(plan, body)),
      INR,
    );

export function itineraryChangeRoutes({ api }: RouteTable) {
  // The itinerary's id is read from the body and not from the path, so clients must send it there
  // even when the address already contains it.
  api.post('itinerary/:itineraryId/edit', changing(changeRoute));
  api.post('itinerary/transfer/modify', changing(changeMode));

  api.post('itinerary/hotel/updatehotel', changing(changeHotel));
  api.post('itinerary/hotel/updateroom', changing(changeRoom));
  api.post('hotel/addOns', changing(changeResortTransfer));

  api.post('itinerary/activity/add', changing(takeActivity));
  // Adding and replacing share one function, since both requests name a slot and the new activity.
  api.post('itinerary/activity/replace', changing(takeActivity));
  api.post('itinerary/activity/remove', changing(removeActivity));

  api.post(
    'flight/updateflight',
    changing((plan, body: Item & { selectedFlightIdentifier: string }) =>
      changeFlight(plan, body.configKey, body.selectedFlightIdentifier),
    ),
  );

  // `configKey` also comes from the body; the path's own copy is not read.
  api.put(
    'train/:itineraryId/:configKey',
    changing((plan, { configKey, identifier }: Item & { identifier: string }) =>
      changeTrain(plan, configKey, identifier),
    ),
  );

  api.post(
    'itinerary/changetransfer',
    changing((plan, { configKey }: Item) => switchRide(plan, configKey)),
  );

  api.post(
    'itinerary/visa/modify',
    changing((plan, { visaKey, include }: { visaKey: string; include: boolean }) =>
      includeVisa(plan, visaKey, include),
    ),
  );

  // One handler serves both POST and PUT, so choosing a plan works the same with either method.
  const insure = changing((plan, { planId }: { planId: string }) => takeInsurance(plan, planId));
  api.post('insurance/:itineraryId/:configKey', insure);
  api.put('insurance/:itineraryId/:configKey', insure);
  // Even this DELETE needs a body, because `changing` takes `itineraryId` from it.
  api.delete('insurance/:itineraryId/:configKey', changing(removeInsurance));
}
