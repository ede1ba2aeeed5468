/*
 * Presents the staff who look after a trip, and records on the trip which of them have had
 * feedback and which introductions were seen. The user's state is then worked out from those
 * records and from the trip's visas. Feedback is stored as its type alone, which is also what the
 * state looks for.
 */
import type { OwnerFeedback } from '#/stores/records/TripOwner';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { StaffMember, StaffRole } from '#sandbox/world/staff';
import { staff } from '#sandbox/world/staff';
import type { Trip } from '#sandbox/world/trips/Trip';
import { visasOf } from '#sandbox/world/visas/composeVisas';

const toOwner = ({ name, imageUrl, tripsPlanned, mobileNumber, email }: StaffMember) => ({
  name,
  imageUrl,
  tripsPlanned,
  mobileNumber,
  whatsappNumber: mobileNumber,
  emailId: email,
});

/** What travellers think of the people who look after them, and which introductions they have seen. */
export function feedbackRoutes({ api }: RouteTable) {
  api.get('feedback', ({ user, world, query }) => {
    const { plan } = world.trips.one(user, query.itineraryId);
    // The cast only quiets the compiler. A missing or unknown type gives undefined here, and so
    // falls back to the sales owner.
    const { ownerId, name, imageUrl, text } = staff[query.type as StaffRole] ?? staff.SALES_OWNER;
    return success({
      ownerId,
      name,
      ownerName: name,
      imageUrl,
      text: text.replace(':trip', plan.title),
      qualities: {},
    });
  });

  api.post('feedback', ({ user, world, query }, { feedbackType }: OwnerFeedback) => {
    const trip = world.trips.one(user, query.itineraryId);
    trip.feedbacks = [...(trip.feedbacks ?? []), feedbackType];
    return success();
  });

  api.patch('feedback', ({ user, world, query }, seen: Trip['introductions']) => {
    const trip = world.trips.one(user, query.itineraryId);
    // Introductions that the request doesn't name keep their value, and those it does name are
    // overwritten.
    trip.introductions = { ...trip.introductions, ...seen };
    return success();
  });

  api.get('feedback/userState', ({ user, world, query }) => {
    const trip = world.trips.one(user, query.itineraryId);
    const visas = visasOf(trip, world.trips.detailsOf(trip));
    // The order counts. What is stored in `introductions` overrides the fields above it, but not
    // the two below. `completedSOFeedback` starts as true while the trip has no feedback list, and
    // as false once there is a list without the sales owner. The length is tested because `every`
    // is true for an empty list, which would grant a visa to a trip that has none.
    return success({
      seenPostBookingIntro: true,
      seenOpsIntro: true,
      completedSOFeedback: !trip.feedbacks || trip.feedbacks.includes('SALES_OWNER'),
      ...trip.introductions,
      feedbacks: trip.feedbacks?.map((feedbackType) => ({ feedbackType })),
      visaGranted: visas.length > 0 && visas.every(({ step }) => step === 'GRANTED'),
    });
  });

  api.get('itinerary/:itineraryId/owners', ({ user, world, params: { itineraryId } }) => {
    const { plan } = world.savedItineraries.oneOrBooked(user, itineraryId);
    // Without visas the spread adds nothing, so `visaOwner` is absent rather than null.
    return success({
      salesOwner: toOwner(staff.SALES_OWNER),
      accountOwner: toOwner(staff.ACCOUNT_OWNER),
      ...(plan.visas?.length && { visaOwner: toOwner(staff.VISA_OWNER) }),
    });
  });
}
