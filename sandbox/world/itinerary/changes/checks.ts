import type { GuestRoom } from '#/stores/records/Hotel';
import { Refusal } from '#sandbox/frame/reply';
import type { CatalogueHotel } from '#sandbox/world/catalogue/hotels';
import type { Plan } from '#sandbox/world/itinerary/Plan';

const LONGEST_RESORT_STAY = 9;

export function checkNights(hotel: CatalogueHotel, nights: number) {
  if (!Number.isInteger(nights) || nights < 1) throw new Refusal('ERROR', 'Stay for one night at least.');
  if (hotel.resort && nights > LONGEST_RESORT_STAY) {
    throw new Refusal('ERROR', `${hotel.name} has no villa for more than ${LONGEST_RESORT_STAY} nights.`);
  }
}

/** The rooms as the sandbox keeps them: the app may leave out the ages where there are no children. */
export function checkGuests(guests: readonly Partial<GuestRoom>[] = []): GuestRoom[] {
  if (!guests.length || guests.some(({ adultCount }) => !adultCount)) {
    throw new Refusal('ERROR', 'Every room needs an adult.');
  }
  return guests.map(({ adultCount = 0, childAges }) => ({ adultCount, childAges: childAges ?? [] }));
}

export function found<Value>(value: Value | undefined, what: string): Value {
  if (value === undefined) throw new Refusal('ERROR', `There is no such ${what}`);
  return value;
}

/** Forgets what the supplier has said of an item, because another one takes its place. */
export function forgetQuote(plan: Plan, configKey: string) {
  delete plan.statuses?.[configKey];
  delete plan.priceChanges?.[configKey];
}
