import type { CatalogueActivity } from '#sandbox/world/catalogue/activities';
import { activityBySlug } from '#sandbox/world/catalogue/activities';
import type { CityEntry } from '#sandbox/world/catalogue/cities';
import { cityById } from '#sandbox/world/catalogue/cities';
import type { HotelStay } from '#sandbox/world/catalogue/hotels';
import { DAY_MS } from '#sandbox/world/dates';

import type { Plan, Stop } from './Plan';

export interface PlacedDay {
  /** Begins with the key of its stop. */
  key: string;
  /** The number of the day in the trip, from 1. */
  number: number;
  /** 00:00 UTC. */
  time: number;
  plans: readonly (CatalogueActivity | { leisure: string })[];
}

/** A stop with its place in the trip. */
export interface PlacedStop {
  stop: Stop;
  city: CityEntry;
  /** "‹city id›_‹n›", with n from 1 along the route. */
  key: string;
  previous?: PlacedStop;
  days: readonly PlacedDay[];
}

const FREE_DAY = { leisure: 'The day is yours. Ask us for ideas, or simply sleep in.' };

export function placeStops({ stops }: Plan, firstDay: number): readonly PlacedStop[] {
  const placed: PlacedStop[] = [];
  let number = 0;
  stops.forEach((stop, index) => {
    const key = `${stop.cityId}_${index + 1}`;
    const dayCount = stop.nights + (index === stops.length - 1 ? 1 : 0);
    const days = Array.from({ length: dayCount }, (_, day): PlacedDay => {
      const items = stop.days[day] ?? [];
      const time = firstDay + number * DAY_MS;
      number += 1;
      return {
        key: `${key}_${number}`,
        number,
        time,
        plans: items.map((item) => (typeof item === 'string' ? activityBySlug(item) : item)),
      };
    });
    placed.push({ stop, city: cityById(stop.cityId), key, previous: placed[index - 1], days });
  });
  return placed.map((one) => ({
    ...one,
    days: one.days.map((day) => ({ ...day, plans: orFree(day, one) })),
  }));
}

/** A day on which nothing is planned and nobody travels is free. */
const orFree = (day: PlacedDay, { days, previous }: PlacedStop) =>
  day.plans.length || (day === days[0] && previous) ? day.plans : [FREE_DAY];

export const nightsOf = ({ stops }: Plan) => stops.reduce((sum, { nights }) => sum + nights, 0);

export const stayAt = ({ stop, days }: PlacedStop, { guests }: Plan): HotelStay => ({
  checkIn: days[0]?.time ?? 0,
  nights: stop.nights,
  guests,
  rooms: stop.rooms,
});

export const FLIGHT_KEY = 'flight_1';
export const INSURANCE_KEY = 'insurance_1';
export const visaKey = (countryId: number) => `visa_${countryId}`;
export const hotelKey = ({ key }: PlacedStop) => `hotel_${key}`;
export const pickupKey = ({ key }: PlacedStop) => `pickup_${key}`;
export const dropKey = ({ key }: PlacedStop) => `drop_${key}`;
export const activityKey = (day: number, { planningToolId }: CatalogueActivity) =>
  `activity_${day}_${planningToolId}`;

/** Reference of the way to the stop. Rental cars are found by the stops between which they are driven. */
export const arrivalKey = ({ key, stop, previous }: PlacedStop) =>
  stop.reachedBy?.mode === 'RENTALCAR'
    ? `${previous?.key}#${key}`
    : `${stop.reachedBy?.mode.toLowerCase()}_${key}`;
