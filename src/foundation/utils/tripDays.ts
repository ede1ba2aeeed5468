import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

// The days of a trip are UTC days: its 5 March is 00:00 UTC of that day, wherever the traveller is.
// Every other time in the app is the device's.

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export const DAY_MS = 24 * 60 * 60 * 1000;

/** A day as itineraries name it: 5 and "Mar". Only the time stamp knows the year. */
interface ItineraryDateObject {
  readonly day: number;
  readonly mon: string;
  readonly dayTs?: number;
}

export function toTripDay(day: number, month: string, year: number): Date {
  return new Date(Date.UTC(year, MONTHS.indexOf(month), day));
}

export function getYearFromItineraryDateObject({ dayTs }: ItineraryDateObject): number {
  return dayTs === undefined ? new Date().getFullYear() : new Date(dayTs).getUTCFullYear();
}

export function getJsDateFromItineraryDateObject(date: ItineraryDateObject): Date {
  return toTripDay(date.day, date.mon, getYearFromItineraryDateObject(date));
}

/** The day on the phone's calendar as a day of the trip. */
export function todayAsTripDay(): Date {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
}

/** Empty for a day that isn't known. */
export function formatTripDay(day: Date | number | undefined, format: string): string {
  const date = dayjs.utc(day ?? null);
  return date.isValid() ? date.format(format) : '';
}
