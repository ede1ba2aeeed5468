/*
 * Builds the hotels that a game city offers for one night from the check-in day, with scores for
 * their rooms. Templates become catalogue entries, which go through `toHotel` and `roomOffers`
 * with the same stay, so that hotel and rooms describe the same night and guests. Scores are
 * joined to the hotels by computed id.
 */
import type { HotelOptions } from '#/features/itineraryGame/GameOptions';
import { roomOffers, toHotel, type CatalogueHotel } from '#sandbox/world/catalogue/hotels';

import type { GameCity } from './australia';

const GUESTS = { adultCount: 2, childAges: [] };

/** Each city has one hotel of each kind. The hostel has no scores of its own. */
const kinds = [
  {
    name: 'Harbour House',
    stars: 5,
    rating: 4.7,
    provider: 'EXPEDIA',
    worth: 2,
    amenities: ['wifi', 'pool', 'spa', 'restaurant'],
  },
  {
    name: 'Wattle Lodge',
    stars: 4,
    rating: 4.3,
    provider: 'AGODA',
    worth: 2.6,
    amenities: ['wifi', 'gym', 'parking'],
  },
  {
    name: 'Old Wool Store',
    stars: 4,
    rating: 4.6,
    provider: 'EXPEDIA',
    worth: 1.6,
    amenities: ['wifi', 'restaurant', 'elevator'],
  },
  {
    name: 'Swag and Billy Hostel',
    stars: 3,
    rating: 3.9,
    provider: 'EXPEDIA',
    worth: 0,
    amenities: ['wifi', 'kitchen', 'laundry'],
  },
] as const;

export function gameHotels(city: GameCity, checkIn: number): HotelOptions {
  const stay = { checkIn, nights: 1, guests: [GUESTS] };
  // City 3 gets 301 to 304. The position in `kinds` decides the id, here and in the scores below.
  const idAt = (index: number) => city.id * 100 + index + 1;

  const hotels = kinds.map(({ worth, ...kind }, index) => {
    const name = `${kind.name} ${city.name}`;
    const entry: CatalogueHotel = {
      ...kind,
      name,
      slug: name.toLowerCase().replaceAll(' ', '-'),
      planningToolId: idAt(index),
      cityId: city.id,
      nightly: kind.stars * 4000,
      address: city.quarter,
      latitude: city.latitude,
      longitude: city.longitude,
      about: city.text,
    };
    const hotel = toHotel(entry, stay, city);
    // The main picture goes first among the others, and a missing one adds nothing because `flat`
    // drops the empty list. Rooms that can't be refunded are left out.
    return {
      ...hotel,
      otherImages: [hotel.imageURL ?? [], hotel.otherImages ?? []].flat(),
      amenitiesList: hotel.amenityDisplayList?.map(({ amenityName }) => amenityName),
      roomsInHotel: roomOffers(entry, stay).filter(({ refundable }) => refundable),
    };
  });

  // A `worth` of 0 yields no entry at all, rather than a score of 0. Harbour House, with 2, gets
  // classic 2, view 3 and suite 2.5.
  const roomScores = kinds.flatMap(({ worth }, index) =>
    worth ? [[idAt(index), { classic: worth, view: worth + 1, suite: worth + 0.5 }] as const] : [],
  );
  return { hotels, hotelRoomScores: Object.fromEntries(roomScores), defaultHotelScore: 1 };
}
