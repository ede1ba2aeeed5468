/*
 * Holds the booked trips of each user in memory and hands them out by owner. The starting set is
 * written relative to today, so it has trips that are over, under way and still to come whatever
 * the date. Looking up a single trip goes through the owner's list, and a miss is raised as a
 * refusal instead of being returned.
 */
import { Refusal } from '#sandbox/frame/reply';
import type { Person } from './people';

/** What all the rest of a booked trip (its days, vouchers, payments, feed …) is made from. */
export interface Trip {
  itineraryId: string;
  title: string;
  regionCode: string;
  /** Days from today to the departure; negative when it has begun. */
  startsIn: number;
  /**
   * Together with startsIn this tells where a trip stands: -2 and 7 nights means five more nights,
   * while -7 and 6 nights means that it is over.
   */
  nights: number;
  isCancelled?: boolean;
}

/**
 * A function and not a constant, so every call of createTrips starts with its own fresh trips.
 */
const createTripsByOwner = (): Record<string, Trip[]> => ({
  meera: [
    { itineraryId: 'meera-europe', title: 'Paris to Rome', regionCode: 'eur', startsIn: -2, nights: 7 },
    { itineraryId: 'meera-bangkok', title: 'Bangkok and Krabi', regionCode: 'tha', startsIn: 20, nights: 6 },
    { itineraryId: 'meera-alps', title: 'Lakes and peaks', regionCode: 'eur', startsIn: 3, nights: 5 },
    { itineraryId: 'meera-maldives', title: 'Island days', regionCode: 'mle', startsIn: 12, nights: 4 },
    { itineraryId: 'meera-goa', title: 'Weekend in Goa', regionCode: 'ind', startsIn: 6, nights: 2 },
    { itineraryId: 'meera-dubai', title: 'Stay in Dubai', regionCode: 'dxb', startsIn: 9, nights: 3 },
    { itineraryId: 'meera-phuket', title: 'Phuket, some day', regionCode: 'tha', startsIn: 90, nights: 5 },
    { itineraryId: 'meera-italy', title: 'Italian summer', regionCode: 'eur', startsIn: -7, nights: 6 },
    { itineraryId: 'meera-krabi', title: 'Krabi by boat', regionCode: 'tha', startsIn: -66, nights: 6 },
    {
      itineraryId: 'meera-paris',
      title: 'Paris for two',
      regionCode: 'eur',
      startsIn: 35,
      nights: 4,
      isCancelled: true,
    },
  ],
  kabir: [
    { itineraryId: 'kabir-alps', title: 'Lakes and peaks', regionCode: 'eur', startsIn: 21, nights: 6 },
  ],
  nisha: [
    { itineraryId: 'nisha-bangkok', title: 'Bangkok and Krabi', regionCode: 'tha', startsIn: -2, nights: 7 },
  ],
  rohan: [
    { itineraryId: 'rohan-dubai', title: 'Long weekend', regionCode: 'dxb', startsIn: -30, nights: 4 },
    {
      itineraryId: 'rohan-paris',
      title: 'Paris for two',
      regionCode: 'eur',
      startsIn: 40,
      nights: 4,
      isCancelled: true,
    },
  ],
  tara: [{ itineraryId: 'tara-maldives', title: 'Island days', regionCode: 'mle', startsIn: 12, nights: 4 }],
  dev: [{ itineraryId: 'dev-goa', title: 'Weekend in Goa', regionCode: 'ind', startsIn: 6, nights: 2 }],
});

export function createTrips() {
  const byOwner = createTripsByOwner();
  // A user without trips gets an empty list that is also stored, so later calls return the same
  // array.
  const of = (user: Person) => (byOwner[user.userId] ??= []);

  return {
    of,
    /** The trip under this id, if it is the user's own. */
    one(user: Person, itineraryId: string | undefined) {
      // Searches only the user's own list. A missing id, an unknown one and the id of somebody
      // else's trip therefore all end in the same refusal, and callers needn't check for
      // undefined.
      const trip = of(user).find((own) => own.itineraryId === itineraryId);
      if (!trip) throw new Refusal('ERROR', 'There is no such trip');
      return trip;
    },
  };
}
