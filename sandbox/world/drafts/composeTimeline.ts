import type { TimelineEntry } from '#/features/explore/notificationDetails/requests';
import type { Clock } from '#sandbox/world/clock';

import type { Draft } from './Draft';

const HOUR_MS = 60 * 60 * 1000;

/** What has happened to a saved itinerary, the latest first. */
export function composeTimeline(draft: Draft, isStale: boolean, clock: Clock): TimelineEntry[] {
  const savedAt = clock.day(-draft.editedAgo - 1) + 6 * HOUR_MS;
  const entries = [
    { title: 'Your travel consultant has put this trip together for you.', creationTime: savedAt },
    { title: 'Flights and hotels have confirmed their prices.', creationTime: savedAt + HOUR_MS },
  ];
  const expired = { title: 'The price has expired.', creationTime: savedAt + 18 * HOUR_MS, negative: true };
  const renewed = { title: 'You have the latest price.', creationTime: clock.now() };
  if (isStale) return [...entries, expired].reverse();
  return [...entries, ...(draft.costing?.outcome === 'COMPLETE' ? [renewed] : [])].reverse();
}
