import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

export const MINUTE_MS = 60 * 1000;
export const DAY_MS = 24 * 60 * MINUTE_MS;

const format = (pattern: string) => (time: number) => dayjs.utc(time).format(pattern);

/** "2024-03-05" */
export const toYmd = format('YYYY-MM-DD');
/** "05/Mar/2024" */
export const toDmy = format('DD/MMM/YYYY');
/** "12-03-2026" */
export const toDashedDmy = format('DD-MM-YYYY');
/** "09:35" */
export const toClock = format('HH:mm');
/** "09:35:00" */
export const toClockWithSeconds = format('HH:mm:ss');
/** "09:35 am" */
export const toClockText = format('hh:mm a');
/** "05 Mar" */
export const toDayAndMonth = format('DD MMM');
/** "05 Mar 2024" */
export const toDayMonthYear = format('DD MMM YYYY');
/** "Tue, 05 Mar" */
export const toLongDay = format('ddd, DD MMM');
const toDayOfWeek = format('ddd');
export const toMonth = format('MMM');
export const toDayOfMonth = format('DD');

/** "05/Mar/2024", as the app sends days. */
export const fromDmy = (day: string) => Date.parse(`${day.replaceAll('/', ' ')} UTC`);

export const startOfDay = (time: number) => Math.floor(time / DAY_MS) * DAY_MS;

/** A day as a costed item spells it out. */
export const spellOutDay = (time: number) => ({
  dateMillis: startOfDay(time),
  day: dayjs.utc(time).date(),
  mon: toMonth(time),
  dayOfWeek: toDayOfWeek(time),
  year: dayjs.utc(time).year(),
});

/** "2h 05m", "45m", "3h" */
export const toDuration = (minutes: number) => {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (!hours && rest) return `${rest}m`;
  return rest ? `${hours}h ${String(rest).padStart(2, '0')}m` : `${hours}h`;
};
