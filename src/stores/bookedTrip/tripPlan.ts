/*
 * Reads a booked trip's records, which are tables by key joined through lists of keys, and gives
 * the screens its days, stays, slots and transfers in order. Days are sorted by `dayNum`, while
 * cities and slots follow their key lists. Callers count days from 0 but `dayNum` counts from 1,
 * so each lookup by `dayIndex` adds one. Nothing here changes the trip. Keys that must lead to an
 * entry go through `known`, which throws when there is none.
 */
import { DAY_MS, getJsDateFromItineraryDateObject } from '#/foundation/utils/tripDays';
import { readEach } from '#/stores/machinery/readEach';
import type { Activity } from '#/stores/records/Activity';
import type { City, CityStay, ItineraryDay, ItineraryDetail, Slot } from '#/stores/records/Itinerary';

/** One stay along the route. */
export interface TripCity {
  readonly city: string;
  readonly cityName: string;
  readonly image?: string;
  readonly cityObject: City;
  readonly startDay: Date;
  readonly endDay: Date;
}

export type DatedCity = City & Pick<TripCity, 'startDay' | 'endDay'>;

/** A slot with an activity tells what the catalogue knows of it. */
export type PlannedSlot = Omit<Slot, 'activitySlotDetail'> & {
  readonly activitySlotDetail?: Slot['activitySlotDetail'] & Partial<Activity>;
};

export interface CalendarFrame {
  readonly startDate: Date;
  readonly lastDate: Date;
  /** The Sunday on or before the first day, and the Saturday on or after the last one. */
  readonly calendarStartDate: Date;
  readonly calendarLastDate: Date;
  /**
   * Counts both ends, so it is a multiple of 7.
   */
  readonly numberOfDays: number;
}

export interface DayTransfer {
  readonly mode?: string;
  /** The type of the slot that it comes from. */
  readonly type: string;
}

/**
 * The table's own order means nothing. Empty entries go first, as the sorting reads `dayNum` of
 * each; it sorts a new array, not the record.
 */
export function sortedDaysOf({ iterDayByKey }: ItineraryDetail): ItineraryDay[] {
  return Object.values(iterDayByKey)
    .filter(Boolean)
    .sort((a, b) => a.dayNum - b.dayNum);
}

export function datesOf(trip: ItineraryDetail): Date[] {
  return sortedDaysOf(trip).map(getJsDateFromItineraryDateObject);
}

export function calendarFrameOf(trip: ItineraryDetail): CalendarFrame {
  const dates = datesOf(trip);
  const startDate = dates[0];
  const lastDate = dates.at(-1);
  if (!startDate || !lastDate) throw new Error('The trip has no days');
  // `getUTCDay` is 0 on Sunday and 6 on Saturday. A trip of a single Sunday thus starts its
  // calendar that day and ends it six days later: 6 + 1 = 7 days.
  const start = startDate.getTime() - startDate.getUTCDay() * DAY_MS;
  const end = lastDate.getTime() + (6 - lastDate.getUTCDay()) * DAY_MS;
  return {
    startDate,
    lastDate,
    calendarStartDate: new Date(start),
    calendarLastDate: new Date(end),
    numberOfDays: (end - start) / DAY_MS + 1,
  };
}

/** The slots of each day. */
export function slotsOf(trip: ItineraryDetail): PlannedSlot[][] {
  return sortedDaysOf(trip).map((day) => slotsOfDay(trip, day).map((slot) => withActivity(trip, slot)));
}

/**
 * The catalogue's fields are spread last and win over the slot's own. An activity that the
 * catalogue lacks adds nothing, and slots of other types are returned as they are.
 */
function withActivity({ activityById }: ItineraryDetail, slot: Slot): PlannedSlot {
  const detail = slot.activitySlotDetail;
  if (slot.type !== 'ACTIVITY' || !detail) return slot;
  return { ...slot, activitySlotDetail: { ...detail, ...activityById?.[detail.activityId] } };
}

export function citiesOf(trip: ItineraryDetail): TripCity[] {
  return readEach(trip.itinerary.allCityKeys, (key) => {
    const stay = known(trip.iterCityByKey[key], key);
    const cityObject = known(trip.cityById[stay.cityId], stay.cityId);
    const { cityName, image } = cityObject;
    // Takes 0 for the first day and -1 for the last, so `allDayKeys` has to be in the order of the
    // days.
    const dateAt = (index: number) => {
      const dayKey = stay.allDayKeys?.at(index) ?? '';
      return getJsDateFromItineraryDateObject(known(trip.iterDayByKey[dayKey], dayKey));
    };
    return { city: cityName, cityName, image, cityObject, startDay: dateAt(0), endDay: dateAt(-1) };
  });
}

/** With the dates of its first stay. Empty when it isn't on the route. */
export function cityWithDates(stays: readonly TripCity[], cityId: number): Partial<DatedCity> {
  const stay = stays.find(({ cityObject }) => cityObject.cityId === cityId);
  return stay ? { ...stay.cityObject, startDay: stay.startDay, endDay: stay.endDay } : {};
}

/** How the calendar marks a day: 0 at both ends of a city's stay, 1 within it. */
export function selectionMarksOf(trip: ItineraryDetail, dayIndex: number): number[] | undefined {
  // Searched by number, because the position of a key in the table doesn't tell which day it is.
  const dayKey = Object.keys(trip.iterDayByKey).find(
    (key) => trip.iterDayByKey[key]?.dayNum === dayIndex + 1,
  );
  const isThere = (stay?: CityStay) => dayKey !== undefined && stay?.allDayKeys?.includes(dayKey);
  const days = Object.values(trip.iterCityByKey).find(isThere)?.allDayKeys;
  // A stay of three days gives [0, 1, 1], [1, 1, 1] and [1, 1, 0]. A day that doesn't exist or
  // belongs to no stay gives undefined.
  return days && [days[0] === dayKey ? 0 : 1, 1, days.at(-1) === dayKey ? 0 : 1];
}

/**
 * A slot of type ACTIVITY_WITH_TRANSFER doesn't count, and a day that doesn't exist has 0.
 */
export function activityCountOf(trip: ItineraryDetail, dayIndex: number): number {
  return slotsAt(trip, dayIndex).filter((slot) => slot.type === 'ACTIVITY').length;
}

/** How the traveller leaves or reaches a place on that day. */
export function transferOf(trip: ItineraryDetail, dayIndex: number): DayTransfer | undefined {
  // The first slot with a transfer decides, even if its mode is unknown; later ones aren't looked
  // at.
  for (const { type, intercityTransferSlotDetailVO: detail } of slotsAt(trip, dayIndex)) {
    const directMode = detail?.directTransferDetail?.transferMode;
    if (type === 'ACTIVITY_WITH_TRANSFER') {
      const isDirect = detail?.transferType.toUpperCase() === 'DIRECT';
      return {
        mode: isDirect ? directMode : detail?.transitTransferDetail?.arriveTransit.transitMode,
        type,
      };
    }
    switch (type.toUpperCase()) {
      case 'INTERCITY_TRANSFER':
        return { mode: directMode, type };
      case 'INTERNATIONAL_ARRIVE':
      // Arriving and departing count as flights without a look at the slot's details.
      case 'INTERNATIONAL_DEPART':
        return { mode: 'FLIGHT', type };
    }
  }
  return undefined;
}

/**
 * Gives an empty list for a day outside the trip, so the functions above need no check of their
 * own.
 */
function slotsAt(trip: ItineraryDetail, dayIndex: number): Slot[] {
  const day = sortedDaysOf(trip).find(({ dayNum }) => dayNum === dayIndex + 1);
  return day ? slotsOfDay(trip, day) : [];
}

function slotsOfDay({ iterSlotByKey }: ItineraryDetail, { allSlotKeys }: ItineraryDay): Slot[] {
  return readEach(allSlotKeys, (key) => known(iterSlotByKey[key], key));
}

/**
 * The key goes into the message, as it is the only hint to which link between the tables is
 * broken.
 */
function known<Entry>(entry: Entry | undefined | null, key: string | number): Entry {
  if (!entry) throw new Error(`The itinerary lacks its entry ${key}`);
  return entry;
}
