import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

type Time = number | string;

/** "in 3 days", "2 days ago" */
export const fromNow = (time: Time) => dayjs(time).fromNow();

/** Whole days, cut toward zero. */
export const daysUntil = (time: Time) => dayjs(time).diff(dayjs(), 'day');

/** Empty for a payment without a date. */
export function describeDue(time: Time | undefined, dateFormat: string): string {
  if (!time) return '';
  const days = daysUntil(time);
  if (days > 7) return dayjs(time).format(dateFormat);
  return days === 0 ? 'Today' : fromNow(time);
}
