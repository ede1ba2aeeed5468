import { pluralize } from '#/features/shared/itinerary/pluralize';

const MINUTE_MS = 60_000;

const amount = (count: number, keyword: string) => `${count} ${pluralize({ keyword, count })}`;

/** Such as "1 hour 5 mins ago". Empty for what is no time. */
export function describeTimeSince(millis: string | undefined, now = Date.now()): string {
  const then = parseInt(millis ?? '', 10);
  if (Number.isNaN(then)) return '';

  const minutes = Math.max(0, Math.round((now - then) / MINUTE_MS));
  const hours = Math.floor(minutes / 60);
  if (hours === 0) return `${amount(minutes, 'min')} ago`;
  if (hours >= 24) return `${amount(Math.floor(hours / 24), 'day')} ago`;
  return minutes % 60 === 0
    ? `${amount(hours, 'hour')} ago`
    : `${amount(hours, 'hour')} ${amount(minutes % 60, 'min')} ago`;
}
