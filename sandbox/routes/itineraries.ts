/*
 * Registers the routes that create a saved itinerary, cost it and read it back. Two routes make a
 * draft, by copying a package or by planning a Dubai trip, and answer with the id that later
 * requests carry. Costing is started by one request and polled by another, while details, alerts
 * and the live price are read from the same saved itinerary. The handlers keep no state of their
 * own: they reach the draft through `world.savedItineraries`, together with the requesting user.
 */
import type { DubaiCostingInfo } from '#/stores/records/Costing';
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { activities } from '#sandbox/world/catalogue/activities';
import { composeAlerts } from '#sandbox/world/drafts/composeAlerts';
import type { Recost } from '#sandbox/world/drafts/costing';
import { insurancePlans } from '#sandbox/world/itinerary/insurancePlans';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { PACKAGE_STARTS_IN } from '#sandbox/world/packages/packages';
import { planTrip } from '#sandbox/world/planner/planTrip';

const DUBAI = 20;

/** Plans one day for each chosen attraction, within the number of days that the traveller has. */
function planDubai({ attractionIds = [], minDays = 3, maxDays = 5 }: DubaiCostingInfo['creationData']): Plan {
  // Ids that match no Dubai activity drop out here, so the length below counts matches and not
  // requested ids.
  const chosen = activities.filter(
    ({ cityId, planningToolId }) => cityId === DUBAI && attractionIds.includes(planningToolId),
  );
  // With the default bounds 3 and 5, one match gives 3, four give 4 and seven give 5. The upper
  // bound is applied last, so it wins if the two ever cross.
  const plan = planTrip([DUBAI], [Math.min(Math.max(minDays, chosen.length), maxDays)]);
  if (!chosen.length) return plan;
  return { ...plan, stops: plan.stops.map((stop) => ({ ...stop, days: chosen.map(({ slug }) => [slug]) })) };
}

/** Everything from the copy of a package to the live price before its booking. */
export function itineraryRoutes({ api }: RouteTable) {
  api.post('itinerary/campaign/:campaignItineraryId/assignUser', ({ user, world, params }) =>
    success(world.savedItineraries.copyPackage(user, params.campaignItineraryId).itineraryId),
  );

  api.post('itinerary/dubai', ({ user, world }, { costingData, creationData }: DubaiCostingInfo) => {
    const draft = world.savedItineraries.add(user, planDubai(creationData), PACKAGE_STARTS_IN);
    // Costing starts at once, so the client can poll with the returned id without calling
    // `calculateCost` first.
    world.savedItineraries.startCosting(draft, costingData);
    return success({ itineraryId: draft.itineraryId });
  });

  api.post(
    'itinerary/:itineraryId/calculateCost',
    ({ user, world: { savedItineraries }, params }, recost: Recost) => {
      savedItineraries.startCosting(savedItineraries.one(user, params.itineraryId), recost);
      return success();
    },
  );

  api.get('itinerary/:itineraryId/checkCostingStatus', ({ user, world: { savedItineraries }, params }) =>
    success(savedItineraries.pollCosting(savedItineraries.one(user, params.itineraryId))),
  );

  api.get('itinerary/:itineraryId/details', ({ user, world, params: { itineraryId } }) =>
    success(world.savedItineraries.show(user, itineraryId), INR),
  );

  api.get('alerts/:itineraryId', ({ user, world, params: { itineraryId } }) =>
    success({ alertMessages: composeAlerts(world.savedItineraries.show(user, itineraryId)) }),
  );

  api.get('insurance/:itineraryId/:configKey', ({ user, world, params: { itineraryId } }) => {
    world.savedItineraries.one(user, itineraryId);
    // The price is taken out of each plan, and each plan becomes a group of its own with a
    // one-element list.
    return success(insurancePlans.map(({ price, ...plan }) => ({ planId: plan.planId, plansList: [plan] })));
  });

  api.post('booking/liveprice', ({ user, world }, { itineraryId }: { itineraryId: string }) =>
    success(world.savedItineraries.livePrice(user, itineraryId), INR),
  );
}
