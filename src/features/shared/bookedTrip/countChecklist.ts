/*
 * Counts the done and pending items of a checklist by category, then adds the categories up to a
 * total and a percentage. The totals come from the parts that remain, so an item outside them
 * counts nowhere.
 */
import { readRecords } from '#/foundation/utils/readRecords';
import type { ChecklistItem, TripChecklist } from '#/stores/records/Checklist';

import { showOnTripChecklist } from './showOnTripChecklist';

/**
 * The order here is the order of the parts in the result. A type that isn't listed, such as VISA,
 * is left out of all counts.
 */
const categories: readonly { label: string; types: readonly ChecklistItem['type'][] }[] = [
  { label: 'Documents', types: ['TICKETS', 'PASSPORT', 'PANCARD'] },
  { label: 'Payments', types: ['PAYMENT'] },
  { label: 'Pretrip', types: ['PRE_TRIP'] },
  { label: 'Ontrip', types: ['ON_TRIP'] },
];

/** How much of a checklist is done, in each of its parts and in all. */
export function countChecklist({ pending, completed }: Partial<TripChecklist>) {
  const isOnTrip = showOnTripChecklist();
  const parts = categories
    .map(({ label, types }) => {
      const count = (items?: readonly ChecklistItem[]) =>
        readRecords(items).filter(({ type }) => types.includes(type) && (type !== 'ON_TRIP' || isOnTrip))
          .length;
      const done = count(completed);
      // A part without items is dropped below, as "Ontrip" is before the first day.
      return { label, done, total: done + count(pending) };
    })
    .filter(({ total }) => total > 0);

  const totalCompleted = parts.reduce((sum, { done }) => sum + done, 0);
  const totalItems = parts.reduce((sum, { total }) => sum + total, 0);
  // Without items this stays 0 instead of becoming NaN from 0 / 0.
  const percentageCompleted = totalItems && Math.round((totalCompleted / totalItems) * 100);
  return { parts, totalCompleted, totalItems, percentageCompleted };
}
