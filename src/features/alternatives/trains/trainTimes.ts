import { joinKnown } from '#/foundation/utils/joinKnown';
import { DAY_MS, formatTripDay } from '#/foundation/utils/tripDays';
import type { CostedTrain } from '#/stores/records/Transfer';

const MINUTES_A_DAY = 24 * 60;

/** Since midnight, of a time such as "09:35". NaN without one. */
export function minutesOf(time: string | undefined): number {
  const [hours = NaN, minutes = NaN] = String(time).split(':').map(Number);
  return hours * 60 + minutes;
}

const isOvernight = ({ departureTime, arrivalTime }: CostedTrain) =>
  minutesOf(arrivalTime) < minutesOf(departureTime);

export const getJourneyMinutes = (train: CostedTrain) =>
  minutesOf(train.arrivalTime) - minutesOf(train.departureTime) + (isOvernight(train) ? MINUTES_A_DAY : 0);

/** Such as "5 Mar". */
export function getTrainDates(train: CostedTrain) {
  const departureDate = joinKnown([train.day, train.mon]);
  const arrivalDate = isOvernight(train) ? formatTripDay(train.dateMillis + DAY_MS, 'D MMM') : departureDate;
  return { departureDate, arrivalDate };
}
