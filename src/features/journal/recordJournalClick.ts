/*
 * Records clicks in the journal as one analytics event, with the kind of click and, for shares,
 * the target as its properties.
 */
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

const { event, click: clicks, share: shares } = analyticsEvents.Journal;

/**
 * Taken from the keys of the analytics table, so callers can pass only names that have an entry
 * there.
 */
export type JournalClick = keyof typeof clicks;
export type ShareTarget = keyof typeof shares;

export function recordJournalClick(click: JournalClick, target?: ShareTarget): void {
  // Without a target the spread adds nothing, so the event has no `share` key at all instead of an
  // undefined one.
  recordEvent(event, { click: clicks[click], ...(target && { share: shares[target] }) });
}
