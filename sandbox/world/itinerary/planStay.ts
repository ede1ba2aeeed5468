import type { GuestRoom } from '#/stores/records/Hotel';
import { Refusal } from '#sandbox/frame/reply';
import { cityById } from '#sandbox/world/catalogue/cities';
import type { CatalogueHotel } from '#sandbox/world/catalogue/hotels';
import { offerOf } from '#sandbox/world/catalogue/hotels';

import { checkGuests, checkNights } from './changes/checks';
import { visaCountries } from './optionalItems';
import type { Plan } from './Plan';

export interface StayWishes {
  /** "OTA" for a stay, "SPEEDBOAT" for an island resort. */
  version: 'OTA' | 'SPEEDBOAT';
  hotel: CatalogueHotel;
  nights: number;
  guests: readonly GuestRoom[];
  /** One for each room. The simplest rooms without them. */
  roomIdentifiers?: readonly string[];
}

/** An itinerary of one hotel and nothing else. */
export function planStay({ version, hotel, nights, guests, roomIdentifiers = [] }: StayWishes): Plan {
  if (version === 'SPEEDBOAT' && !hotel.resort)
    throw new Refusal('ERROR', `${hotel.name} is no island resort`);
  checkNights(hotel, nights);
  const rooms = roomIdentifiers.map((identifier) => ({ offer: offerOf(hotel, identifier) }));
  const plan: Plan = {
    version,
    title: `${hotel.name}, ${cityById(hotel.cityId).name}`,
    tripType: 'COUPLE',
    guests: checkGuests(guests),
    departureAirport: '$$$',
    stops: [{ cityId: hotel.cityId, nights, hotel: hotel.slug, rooms, days: [] }],
  };
  return { ...plan, visas: visaCountries(plan) };
}
