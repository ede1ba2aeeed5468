import type { TripSummary, YourTrips } from '#/stores/records/Booking';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Refusal } from '#sandbox/frame/reply';
import { airportByCode, cityById } from '#sandbox/world/catalogue/cities';
import type { Clock } from '#sandbox/world/clock';
import { MINUTE_MS } from '#sandbox/world/dates';
import { bookedMoments } from '#sandbox/world/feed/bookedMoments';
import { composeFeed } from '#sandbox/world/feed/composeFeed';
import { dayQuestions } from '#sandbox/world/feed/dayQuestions';
import { composeItinerary } from '#sandbox/world/itinerary/composeItinerary';
import { planPicture } from '#sandbox/world/itinerary/planPicture';
import { nightsOf } from '#sandbox/world/itinerary/route';
import type { Person } from '#sandbox/world/people';
import type { Travellers } from '#sandbox/world/travellers';

import { createBookedTrips } from './bookedTrips';
import { composeChecklist } from './composeChecklist';
import { composeVouchers } from './composeVouchers';
import { instalmentsOf, toPaymentSchedule } from './payments';
import type { Payment, Trip } from './Trip';
import { withIslandTransfers } from './withIslandTransfers';

export const stageOf = (trip: Trip) => {
  if (trip.startsIn > 0) return 'PRETRIP';
  return trip.startsIn + nightsOf(trip.plan) < 0 ? 'COMPLETED' : 'ONTRIP';
};

type Owner = Pick<Person, 'userId'>;

export function createTrips(clock: Clock, travellers: Travellers) {
  const byOwner = createBookedTrips();
  const of = (user: Owner) => (byOwner[user.userId] ??= []);

  /** The trip with all its days, items and payments. */
  const detailsOf = (trip: Trip): ItineraryDetail => {
    const composed = withIslandTransfers(
      composeItinerary(trip.plan, trip.itineraryId, clock.day(trip.startsIn)),
    );
    const totalCost = composed.itinerary.totalCost ?? 0;
    return {
      ...composed,
      itinerary: {
        ...composed.itinerary,
        bookingDateMillis: clock.day(-trip.bookedDaysAgo),
        stage: stageOf(trip),
        cancelled: !!trip.isCancelled,
        ...(trip.orderId && { orderId: trip.orderId }),
        ...(trip.openDate && { openDate: true }),
        ...(trip.revisedItineraryKey && { revisedItineraryUrlKey: trip.revisedItineraryKey }),
      },
      paymentSchedule: toPaymentSchedule(trip.itineraryId, totalCost, instalmentsOf(trip, totalCost, clock)),
    };
  };

  const toSummary = (user: Person, trip: Trip): TripSummary => {
    const { itinerary } = detailsOf(trip);
    const { plan } = trip;
    return {
      itineraryId: trip.itineraryId,
      itineraryName: plan.title,
      adults: plan.guests.reduce((sum, { adultCount }) => sum + adultCount, 0),
      departureCity: plan.flight
        ? airportByCode(plan.departureAirport).city
        : user.cityOfDeparture || 'Mumbai',
      bookedOnDateMillis: clock.day(-trip.bookedDaysAgo),
      departureDateMillis: clock.day(trip.startsIn),
      nights: nightsOf(trip.plan),
      image: planPicture(plan),
      ...(trip.orderId && { orderId: trip.orderId }),
      totalCost: itinerary.totalCost ?? 0,
    };
  };

  /** Who travels, room by room. */
  const partyOf = (user: Owner, { rooms }: Trip) =>
    rooms.map((ids) => ids.map((id) => travellers.one(user, id)).filter((one) => one !== undefined));

  const checklistOf = (user: Owner, trip: Trip) => {
    const { itinerary } = detailsOf(trip);
    const instalments = instalmentsOf(trip, itinerary.totalCost ?? 0, clock);
    return composeChecklist(trip, partyOf(user, trip).flat(), instalments, !itinerary.domestic);
  };

  /** The local time where the trip begins, as if it were UTC. */
  const localTime = ({ plan }: Trip) =>
    clock.now() + cityById(plan.stops[0]?.cityId ?? 0).airport.utcOffset * MINUTE_MS;

  return {
    of,
    /** Only for files, whose addresses are secrets: everybody else asks for one of a user's own. */
    anybodys(itineraryId: string) {
      for (const [userId, trips] of Object.entries(byOwner)) {
        const trip = trips.find((one) => one.itineraryId === itineraryId);
        if (trip) return { owner: { userId }, trip };
      }
      return undefined;
    },
    partyOf,
    checklistOf,
    feedOf(user: Owner, trip: Trip) {
      const details = detailsOf(trip);
      const vouchers = composeVouchers(trip, details, partyOf(user, trip));
      return composeFeed(trip.isCancelled ? 'CANCELLED' : stageOf(trip), {
        trip,
        details,
        checklist: checklistOf(user, trip),
        moments: bookedMoments(details, vouchers),
        now: localTime(trip),
      });
    },
    questionsOf: (trip: Trip) => dayQuestions(trip, detailsOf(trip), localTime(trip)),
    vouchersOf: (user: Owner, trip: Trip) => composeVouchers(trip, detailsOf(trip), partyOf(user, trip)),
    /** The trip under this id, if it is the user's own. */
    one(user: Person, itineraryId: string | undefined) {
      const trip = of(user).find((own) => own.itineraryId === itineraryId);
      if (!trip) throw new Refusal('ERROR', 'There is no such trip');
      return trip;
    },
    detailsOf,
    instalmentsOf: (trip: Trip) => instalmentsOf(trip, detailsOf(trip).itinerary.totalCost ?? 0, clock),
    /** Marks the next instalment as paid now. */
    payInstalment(trip: Trip, payment: Omit<Payment, 'paidAt'>) {
      trip.paidInstalments += 1;
      trip.payments = { ...trip.payments, [trip.paidInstalments]: { ...payment, paidAt: clock.now() } };
    },
    listFor(user: Person): Required<YourTrips> {
      const summaries = (belongs: (trip: Trip) => boolean) =>
        of(user)
          .filter(belongs)
          .sort((a, b) => a.startsIn - b.startsIn)
          .map((trip) => toSummary(user, trip));
      const isOver = (trip: Trip) => stageOf(trip) === 'COMPLETED';
      return {
        UNCOMPLETED: summaries((trip) => !trip.isCancelled && !isOver(trip)),
        // The latest first
        COMPLETED: summaries((trip) => !trip.isCancelled && isOver(trip)).reverse(),
        CANCELLED: summaries((trip) => !!trip.isCancelled),
      };
    },
  };
}

export type Trips = ReturnType<typeof createTrips>;
