import { joinKnown } from '#/foundation/utils/joinKnown';
import { DAY_MS, formatTripDay } from '#/foundation/utils/tripDays';
import type { CostedTrain } from '#/stores/records/Transfer';

const MINUTES_A_DAY = 24 * 60;

/** The minutes from midnight to a time such as "09:35". NaN without a time. */
export function minutesOf(time: string | undefined): number {
  const [hours = NaN, minutes = NaN] = String(time).split(':').map(Number);
  return hours * 60 + minutes;
}

/** The minutes between two clock times, the second of which may be on the next day. */
const minutesBetween = ({ departureTime, arrivalTime }: CostedTrain) =>
  (minutesOf(arrivalTime) - minutesOf(departureTime) + MINUTES_A_DAY) % MINUTES_A_DAY;

/**
 * Read from a text such as "25h 05m", since clock times don't tell a journey of 25 hours from one of an hour.
 */
export function getJourneyMinutes(train: CostedTrain): number {
  const [, hours, minutes = 0] = /(\d+)\s*h\D*(\d+)?/i.exec(train.duration ?? '') ?? [];
  return hours ? Number(hours) * 60 + Number(minutes) : minutesBetween(train);
}

/** The days of departure and arrival, such as "5 Mar". */
export function getTrainDates(train: CostedTrain) {
  const departureDate = joinKnown([train.day, train.mon]);
  const wholeDays = Math.round((getJourneyMinutes(train) - minutesBetween(train)) / MINUTES_A_DAY);
  const daysLater = wholeDays + (minutesOf(train.arrivalTime) < minutesOf(train.departureTime) ? 1 : 0);
  const arrivalDate = daysLater
    ? formatTripDay(train.dateMillis + daysLater * DAY_MS, 'D MMM')
    : departureDate;
  return { departureDate, arrivalDate };
}
