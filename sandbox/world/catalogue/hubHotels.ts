import type { HotelEntry } from './hotelEntries';

const inTown = (
  name: string,
  [stars, nightly, rating]: readonly [number, number, number],
  [address, latitude, longitude]: readonly [string, number, number],
): HotelEntry => ({
  slug: name.toLowerCase().replaceAll(' ', '-'),
  name,
  stars,
  nightly,
  rating,
  address,
  latitude,
  longitude,
  amenities: ['wifi', ...(stars > 3 ? (['restaurant', 'elevator', 'laundry'] as const) : [])],
  about: `Quiet rooms in ${address}, within a walk of cafés and shops. The desk is open all night and calls you a taxi to the airport.`,
  provider: stars === 5 ? 'DATABASE' : 'EXPEDIA',
});

/** The hotels of cities that the search for a stay suggests, but to which no holiday goes. */
export const hubHotels: Readonly<Record<number, readonly HotelEntry[]>> = {
  100: [
    inTown('Harbour Light Palace', [5, 16500, 4.7], ['Colaba', 18.9186, 72.8302]),
    inTown('The Banyan Porch', [4, 8400, 4.4], ['Bandra West', 19.0596, 72.8295]),
    inTown('Seawall Inn', [3, 4200, 4], ['Juhu', 19.1075, 72.8263]),
  ],
  101: [
    inTown('Neem Court Palace', [5, 14800, 4.6], ['Chanakyapuri', 28.5961, 77.1885]),
    inTown('Stepwell House', [4, 7200, 4.3], ['Hauz Khas', 28.5494, 77.2001]),
    inTown('Bazaar Lane Inn', [3, 3400, 3.9], ['Karol Bagh', 28.6519, 77.1909]),
  ],
  102: [
    inTown('Rain Tree Palace', [5, 13200, 4.6], ['Vasanth Nagar', 12.9911, 77.592]),
    inTown('Jacaranda House', [4, 6600, 4.4], ['Indiranagar', 12.9784, 77.6408]),
    inTown('Filter Coffee Inn', [3, 3100, 4.1], ['Malleshwaram', 13.0031, 77.5643]),
  ],
};
