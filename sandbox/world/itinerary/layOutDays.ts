import type { CityStay, ItineraryDay, Slot, TransferMode } from '#/stores/records/Itinerary';
import type { CatalogueActivity } from '#sandbox/world/catalogue/activities';
import { activityBySlug } from '#sandbox/world/catalogue/activities';
import { airportByCode } from '#sandbox/world/catalogue/cities';
import { spellOutDay } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

import type { Plan } from './Plan';
import type { PlacedDay, PlacedStop } from './route';
import { activityKey, arrivalKey, FLIGHT_KEY } from './route';

const parts = {
  MORNING: { name: 'Morning', start: 1 },
  NOON: { name: 'Afternoon', start: 2 },
  EVENING: { name: 'Evening', start: 3 },
};

const modeNames: Record<TransferMode, string> = {
  FLIGHT: 'flight',
  TRAIN: 'train',
  FERRY: 'ferry',
  RENTALCAR: 'rental car',
  BUS: 'coach',
  CAR: 'car',
};

const activityDetail = (day: number, activity: CatalogueActivity) => ({
  activityId: String(activity.planningToolId),
  activityCostingIdentifier: activityKey(day, activity),
  title: activity.title,
  mainPhoto: picture(activity.photo, activity.slug),
});

const toSlot = (day: PlacedDay, plan: PlacedDay['plans'][number]): Slot => {
  if ('leisure' in plan) {
    return {
      type: 'LEISURE',
      name: 'At leisure',
      span: 1,
      start: 2,
      leisureSlotDetail: { text: plan.leisure },
    };
  }
  return {
    type: 'ACTIVITY',
    ...parts[plan.part],
    span: plan.hours > 5 ? 2 : 1,
    activitySlotDetail: activityDetail(day.number, plan),
  };
};

/** On the first day in a city one arrives, if the trip has the way there. */
function toArrival(plan: Plan, placed: PlacedStop): Slot | undefined {
  const { stop, city, previous, days } = placed;
  if (!previous) {
    if (!plan.flight) return undefined;
    const from = airportByCode(plan.departureAirport).city;
    return {
      type: 'INTERNATIONAL_ARRIVE',
      name: `Arrive in ${city.name}`,
      span: 1,
      start: 1,
      arrivalSlotDetail: {
        flightCostingKey: FLIGHT_KEY,
        slotText: `${from} to ${city.airport.city}`,
        transferIndicatorText: `By flight from ${from}`,
        transferMode: 'FLIGHT',
      },
    };
  }

  const mode = stop.reachedBy?.mode ?? 'CAR';
  const way = `${previous.city.name} to ${city.name}`;
  const onTheWay = stop.reachedBy?.onTheWay;
  const indicator = `By ${modeNames[mode]} from ${previous.city.name}`;
  return {
    type: onTheWay ? 'ACTIVITY_WITH_TRANSFER' : 'INTERCITY_TRANSFER',
    name: way,
    span: 1,
    start: 1,
    prevCity: previous.city.cityId,
    ...(onTheWay && { activitySlotDetail: activityDetail(days[0]?.number ?? 1, activityBySlug(onTheWay)) }),
    intercityTransferSlotDetailVO: {
      fromCity: previous.city.cityId,
      toCity: city.cityId,
      transferType: 'DIRECT',
      alternateModesAvailable: true,
      directTransferDetail: {
        transferMode: mode,
        transferCostingIdenfier: arrivalKey(placed),
        slotText: way,
        transferIndicatorText: indicator,
      },
    },
  };
}

function toDeparture({ flight, departureAirport }: Plan, { city }: PlacedStop): Slot | undefined {
  if (!flight) return undefined;
  const home = airportByCode(departureAirport).city;
  return {
    type: 'INTERNATIONAL_DEPART',
    name: `Depart from ${city.name}`,
    span: 1,
    start: 3,
    departureSlotDetail: {
      slotText: `${city.airport.city} to ${home}`,
      transferIndicatorText: `By flight to ${home}`,
      transferMode: 'FLIGHT',
    },
  };
}

/** Stays, days and slots by their keys. */
export function layOutDays(plan: Plan, route: readonly PlacedStop[]) {
  const iterCityByKey: Record<string, CityStay> = {};
  const iterDayByKey: Record<string, ItineraryDay> = {};
  const iterSlotByKey: Record<string, Slot> = {};

  for (const placed of route) {
    const { city, key, stop, days } = placed;
    const isLastStop = placed === route.at(-1);
    const arrival = toArrival(plan, placed);

    for (const day of days) {
      const slots = [
        day === days[0] ? arrival : undefined,
        ...day.plans.map((one) => toSlot(day, one)),
        isLastStop && day === days.at(-1) ? toDeparture(plan, placed) : undefined,
      ].filter((slot) => slot !== undefined);

      const slotKeys = slots.map((_, index) => `${day.key}_slot${index + 1}`);
      slots.forEach((slot, index) => (iterSlotByKey[slotKeys[index] ?? ''] = slot));
      const { day: dayOfMonth, mon } = spellOutDay(day.time);
      iterDayByKey[day.key] = {
        dayNum: day.number,
        day: dayOfMonth,
        mon,
        dayTs: day.time,
        allSlotKeys: slotKeys,
        rcAvailable: false,
      };
    }

    iterCityByKey[key] = {
      cityId: city.cityId,
      allDayKeys: days.map((day) => day.key),
      ...(arrival && { transferSlot: `${days[0]?.key}_slot1` }),
      nights: stop.nights,
    };
  }
  return { iterCityByKey, iterDayByKey, iterSlotByKey };
}
