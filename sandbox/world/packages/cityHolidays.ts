import { cities } from '#sandbox/world/catalogue/cities';
import { hotels } from '#sandbox/world/catalogue/hotels';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { planTrip } from '#sandbox/world/planner/planTrip';
import { islandDays } from '#sandbox/world/trips/plans';

import type { Theme } from './packages';

interface Kind {
  adjective: string;
  nights: number;
  /** The index of the hotel among the city's. */
  hotel: number;
  tripType: Plan['tripType'];
  theme: Theme;
}

const kinds: readonly Kind[] = [
  { adjective: 'short', nights: 2, hotel: 2, tripType: 'FRIENDS', theme: 'adventure' },
  { adjective: 'grand', nights: 5, hotel: 3, tripType: 'COUPLE', theme: 'honeymoon' },
  { adjective: 'family', nights: 4, hotel: 1, tripType: 'FAMILY', theme: 'family' },
  { adjective: 'slow', nights: 8, hotel: 0, tripType: 'COUPLE', theme: 'honeymoon' },
];

const MALDIVES = 49;
const BY_THE_SEA = [31, 40, MALDIVES];

/** Every city in four ways, so that each filter finds something and "holiday" finds more than a page. */
export const cityHolidays = kinds.flatMap(({ adjective, nights, hotel: place, tripType, theme }) =>
  cities.map(({ cityId, name }) => {
    const usual = cityId === MALDIVES ? islandDays() : planTrip([cityId], [nights]);
    const hotel = hotels.filter((one) => one.cityId === cityId)[place]?.slug ?? '';
    const plan: Plan = {
      ...usual,
      title: `A ${adjective} holiday in ${cityId === MALDIVES ? 'the ' : ''}${name}`,
      tripType,
      stops: usual.stops.map(({ days }) => ({ cityId, nights, hotel, days })),
    };
    const themes: Theme[] = BY_THE_SEA.includes(cityId) ? [theme, 'beach'] : [theme];
    return { slug: `${adjective}-holiday-in-${name.toLowerCase()}`, plan, themes };
  }),
);
