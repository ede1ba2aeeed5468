/*
 * Keeps the saved packages and hotels of each user in memory, and turns them into the wish list
 * that the app shows. Only ids and the hotels' prices at saving are stored; the rest is looked up
 * whenever a list is read. `add` and `remove` change the same stored object that `listFor` reads.
 */
import type { WishList } from '#/stores/records/WishList';

import { hotels as allHotels, toHotel } from './catalogue/hotels';
import type { Clock } from './clock';
import { packages, toCard } from './packages/packages';
import type { Person } from './people';

export interface Wishes {
  /** The `campaignItineraryId` of each package and deal. */
  campaignItineraries?: string[];
  /** What each hotel cost when it was saved, keyed by `planningToolId`. */
  hotels?: Record<string, number | null>;
}

/** The prices are for one night and two people. */
const STAY = { nights: 1, guests: [{ adultCount: 2, childAges: [] }] };

export const toWishList = ({ campaignItineraries, hotels }: Required<Wishes>, clock: Clock): WishList => ({
  campaignItineraries: campaignItineraries.flatMap((id) => {
    const found = packages.find(({ campaignItineraryId }) => campaignItineraryId === id);
    return found ? [toCard(found, clock)] : [];
  }),
  hotels: Object.entries(hotels).flatMap(([id, cost]) => {
    // Object keys are strings, so `'1004'` becomes 1004 before the comparison. An id that the
    // catalogue doesn't have is left out.
    const hotel = allHotels.find(({ planningToolId }) => planningToolId === Number(id));
    return hotel ? [{ cost, hotelVO: toHotel(hotel, { ...STAY, checkIn: clock.day(30) }) }] : [];
  }),
});

export function createWishLists(clock: Clock) {
  const byOwner: Record<string, Required<Wishes>> = {
    meera: {
      campaignItineraries: ['package-lakes-peaks-and-a-desert', 'package-weekend-at-cavelossim-bay'],
      hotels: { 1004: 34500 },
    },
  };
  // Stores the empty list that it creates for a new user, so that later changes to the returned
  // object last.
  const of = ({ userId }: Person) => (byOwner[userId] ??= { campaignItineraries: [], hotels: {} });

  // Of the hotels only the keys count here; their prices are ignored.
  const remove = (user: Person, { campaignItineraries = [], hotels = {} }: Wishes) => {
    const list = of(user);
    list.campaignItineraries = list.campaignItineraries.filter((id) => !campaignItineraries.includes(id));
    for (const id of Object.keys(hotels)) delete list.hotels[id];
  };

  return {
    remove,
    add(user: Person, wishes: Wishes) {
      // A package that is saved again moves to the end instead of appearing twice.
      remove(user, wishes);
      const list = of(user);
      list.campaignItineraries.push(...(wishes.campaignItineraries ?? []));
      Object.assign(list.hotels, wishes.hotels);
    },
    listFor: (user: Person) => toWishList(of(user), clock),
  };
}
