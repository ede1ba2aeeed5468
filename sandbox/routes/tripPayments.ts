import type { BankDetails } from '#/features/payments/refunds/BankDetails';
import type { RefundRequest } from '#/features/payments/requests';
import { INR, Refusal, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { composePaymentInfo, composePaymentMeta } from '#sandbox/world/payments/composePaymentInfo';

type ForTrip<Body> = Body & { vacationId: string };

/** The money side of a booked trip: what is paid and due, and refunds. */
export function tripPaymentRoutes({ api }: RouteTable) {
  api.post('mobile/booked/itinerary/paymentMetaInfo', ({ user, world: { trips, clock } }) =>
    success(
      Object.fromEntries(
        trips
          .of(user)
          .map((trip) => [trip.itineraryId, composePaymentMeta(trips.instalmentsOf(trip), clock)]),
      ),
    ),
  );

  api.post('mobile/:itineraryId/paymentInfo', ({ user, world: { trips, clock }, params }) => {
    const trip = trips.one(user, params.itineraryId);
    return success(composePaymentInfo(trip, trips.instalmentsOf(trip), clock), INR);
  });

  api.get('mobile/pelmar/bank-details/:itineraryId', ({ user, world, params }) =>
    success(world.trips.one(user, params.itineraryId).refundAccount ?? { ifscCode: '' }),
  );

  api.post(
    'mobile/pelmar/bank-details',
    ({ user, world }, { vacationId, remarks, ...account }: ForTrip<BankDetails>) => {
      world.trips.one(user, vacationId).refundAccount = { ...account, remark: remarks };
      return success();
    },
  );

  api.get('mobile/pelmar/refund-ticket/:itineraryId', ({ user, world, params }) => {
    const { refundRequest } = world.trips.one(user, params.itineraryId);
    return success(refundRequest ? [refundRequest] : []);
  });

  api.post(
    'mobile/pelmar/refund-ticket',
    ({ user, world }, { vacationId, title, description }: ForTrip<RefundRequest>) => {
      const trip = world.trips.one(user, vacationId);
      if (trip.refundRequest) throw new Refusal('ERROR', 'There is a request for this trip already.');
      trip.refundRequest = { title, description, status: 'Open' };
      return success();
    },
  );
}
