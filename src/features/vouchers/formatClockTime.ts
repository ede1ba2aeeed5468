import { twoDigits } from '#/foundation/utils/twoDigits';

/** "14:05", "1405" or "14:05:00" becomes "02:05 pm". A clock is that of the place, so no time zone comes in. */
export function formatClockTime(time: string | undefined): string {
  const [, hours, minutes] = /^(\d\d):?(\d\d)/.exec(time ?? '') ?? [];
  if (!hours) return '';
  const hour = Number(hours) % 12 || 12;
  return `${twoDigits(hour)}:${minutes} ${Number(hours) < 12 ? 'am' : 'pm'}`;
}
