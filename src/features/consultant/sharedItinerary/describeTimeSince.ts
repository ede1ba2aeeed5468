/*
 * Words the age of a timestamp in days, in hours and minutes, or in minutes alone.
 */
import { countOf } from '#/foundation/utils/countOf';

const MINUTE_MS = 60_000;

/** Such as "1 hour 5 mins ago". Empty for what is no time. */
export function describeTimeSince(millis: string | undefined, now = Date.now()): string {
  const then = parseInt(millis ?? '', 10);
  if (Number.isNaN(then)) return '';

  // A time still ahead, as when two clocks differ, counts as 0 minutes.
  const minutes = Math.max(0, Math.round((now - then) / MINUTE_MS));
  const hours = Math.floor(minutes / 60);
  if (hours === 0) return `${countOf(minutes, 'min')} ago`;
  // From a day on, the hours left over are dropped: 1,500 minutes are 25 hours and give 1 day.
  if (hours >= 24) return `${countOf(Math.floor(hours / 24), 'day')} ago`;
  return minutes % 60 === 0
    ? `${countOf(hours, 'hour')} ago`
    : `${countOf(hours, 'hour')} ${countOf(minutes % 60, 'min')} ago`;
}
