import type { SavedItinerary } from '#/stores/records/Notification';
import { Refusal } from '#sandbox/frame/reply';
import { cityById } from '#sandbox/world/catalogue/cities';
import type { Clock } from '#sandbox/world/clock';
import type { Ids } from '#sandbox/world/createIds';
import { toDayAndMonth } from '#sandbox/world/dates';
import { found } from '#sandbox/world/itinerary/changes/checks';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { planPicture } from '#sandbox/world/itinerary/planPicture';
import type { StayWishes } from '#sandbox/world/itinerary/planStay';
import { planStay } from '#sandbox/world/itinerary/planStay';
import { toDraft } from '#sandbox/world/packages/composePackage';
import { findPackage } from '#sandbox/world/packages/packages';
import type { Person } from '#sandbox/world/people';
import type { SentPassenger, Travellers } from '#sandbox/world/travellers';
import type { Trips } from '#sandbox/world/trips/createTrips';
import type { Trip } from '#sandbox/world/trips/Trip';

import { composeDraft, paymentTermsOf } from './composeDraft';
import type { Recost } from './costing';
import { checkLivePrice, daysUntil, finishCosting, freshPriceEnd, readRecost } from './costing';
import type { Draft } from './Draft';
import { createSampleDrafts, packageSurprises } from './sampleDrafts';

export interface RoomPassengers {
  leadPassengerDetail: SentPassenger;
  otherPassengerDetailList?: readonly SentPassenger[];
}

type Owner = Pick<Person, 'userId'>;

/** The itineraries that people have begun, from the copy of a package until they are booked. */
export function createSavedItineraries(clock: Clock, ids: Ids, trips: Trips, travellers: Travellers) {
  const byOwner = createSampleDrafts();
  /** How often a costing answers that it is running. */
  let costingPolls = 2;

  const of = ({ userId }: Owner) => (byOwner[userId] ??= []);
  const find = (user: Owner, itineraryId: string | undefined) =>
    of(user).find((own) => own.itineraryId === itineraryId);
  const one = (user: Owner, itineraryId: string | undefined) => found(find(user, itineraryId), 'itinerary');
  const detailsOf = (draft: Draft) => composeDraft(draft, clock);

  const keep = (user: Owner, about: Pick<Draft, 'plan' | 'startsIn'> & Partial<Draft>) => {
    // Its last seven characters become the booking's number.
    const itineraryId = `itinerary-${4_820_000 + ids.nextNumber('itinerary')}`;
    const draft: Draft = { editedAgo: 0, surprises: {}, ...about, itineraryId };
    of(user).unshift(draft);
    return draft;
  };

  const show = (user: Person, itineraryId: string | undefined) => {
    const draft = find(user, itineraryId);
    return draft ? detailsOf(draft) : trips.detailsOf(trips.one(user, itineraryId));
  };

  return {
    find,
    /** Finds an itinerary of the user's own, or refuses the request. */
    one,
    oneOrBooked: (user: Person, itineraryId: string | undefined) =>
      find(user, itineraryId) ?? trips.one(user, itineraryId),
    detailsOf,
    /** The itinerary under this id, booked or not. */
    show,

    /** Adds an itinerary that isn't costed yet. */
    add: (user: Person, plan: Plan, startsIn: number) => keep(user, { plan, startsIn }),

    /** Adds a copy of a package, which isn't costed yet. */
    copyPackage(user: Person, slugOrId: string) {
      const original = found(findPackage(slugOrId), 'package');
      return keep(
        user,
        structuredClone({ ...toDraft(original), surprises: packageSurprises[original.slug] ?? {} }),
      );
    },

    /** Adds a stay in one hotel that begins on the day `checkIn` (00:00 UTC). It is costed at once. */
    addStay: (user: Person, checkIn: number, wishes: StayWishes) =>
      keep(user, {
        plan: planStay(wishes),
        startsIn: daysUntil(checkIn, clock),
        pricedUntil: freshPriceEnd(clock),
      }),

    /** What a guest has begun is still there after signing in. */
    takeOver(guest: Person, user: Person) {
      if (guest.isGuest && guest.token) of(user).unshift(...of(guest).splice(0));
    },

    /** A change that is refused halfway leaves nothing behind. Gives the whole changed itinerary. */
    change(user: Person, itineraryId: string | undefined, change: (plan: Plan) => void) {
      const draft = one(user, itineraryId);
      const plan = structuredClone(draft.plan);
      change(plan);
      draft.plan = plan;
      draft.editedAgo = 0;
      return detailsOf(draft);
    },

    setCostingPolls: (polls: number) => void (costingPolls = polls),

    startCosting(draft: Draft, recost: Recost) {
      draft.costing = { pollsLeft: costingPolls, wanted: readRecost(draft, recost, clock) };
    },

    pollCosting(draft: Draft) {
      const costing = found(draft.costing, 'costing');
      if (costing.pollsLeft > 0) {
        costing.pollsLeft -= 1;
        return 'RUNNING';
      }
      return (costing.outcome ??= finishCosting(draft, costing.wanted, clock));
    },

    /** A whole costing at once, for the itinerary's own day and guests. */
    costNow(draft: Draft) {
      const { guests, departureAirport, flight, tripType } = draft.plan;
      finishCosting(draft, { startsIn: draft.startsIn, guests, departureAirport, flight, tripType }, clock);
      return draft;
    },

    goStale: (draft: Draft) => void (draft.pricedUntil = 0),

    /** A booked trip's price is settled, and comes back as it is. */
    livePrice(user: Person, itineraryId: string | undefined) {
      const draft = find(user, itineraryId);
      if (draft) checkLivePrice(draft, clock);
      return show(user, itineraryId);
    },

    /** The passengers also become saved contacts of the user. Gives their ids, room by room. */
    savePassengers(user: Person, itineraryId: string | undefined, rooms: readonly RoomPassengers[]) {
      const draft = one(user, itineraryId);
      const parties = rooms.map((room) => [
        room.leadPassengerDetail,
        ...(room.otherPassengerDetailList ?? []),
      ]);
      if (parties.length !== draft.plan.guests.length || parties.flat().some((sent) => !sent?.firstName)) {
        throw new Refusal('ERROR', 'Tell us who sleeps in each room.');
      }
      draft.rooms = parties.map((party) => party.map((sent) => travellers.save(user, sent)));
      return draft.rooms.map(([leadPassengerId = '', ...otherPassengersId]) => ({
        leadPassengerId,
        otherPassengersId,
      }));
    },

    /** Makes it a trip under the same id, with nothing paid yet. */
    book(user: Owner, draft: Draft) {
      const trip: Trip = {
        ...paymentTermsOf(draft),
        plan: draft.plan,
        rooms: draft.rooms ?? [],
        isConfirmed: true,
      };
      byOwner[user.userId] = of(user).filter(({ itineraryId }) => itineraryId !== draft.itineraryId);
      trips.of(user).push(trip);
      return trip;
    },

    listFor: (user: Person): SavedItinerary[] =>
      of(user).map(({ itineraryId, plan, editedAgo }) => {
        const route = plan.stops.map(({ cityId }) => cityById(cityId));
        return {
          itineraryId,
          version: plan.version,
          title: plan.title,
          image: planPicture(plan),
          citiesArr: route.map(({ name }) => ({ cityName: name })),
          lastEdited: `Edited on ${toDayAndMonth(clock.day(-editedAgo))}`,
        };
      }),
  };
}

export type SavedItineraries = ReturnType<typeof createSavedItineraries>;
