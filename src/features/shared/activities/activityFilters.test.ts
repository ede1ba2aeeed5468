/*
 * Checks which of three sample activities survive each set of filters. The filters are laid over
 * the neutral state, so a row names just what it changes.
 */
import type { Activity } from '#/stores/records/Activity';

import { filterActivities, noActivityFilters, type ActivityFilterState } from './activityFilters';

/**
 * The records are partial on purpose. Show has no tour grade and no flags, so it counts as shared
 * and without transfer.
 */
const activities = [
  {
    title: 'Boat',
    privateTour: true,
    kidFriendly: true,
    selectedTourGrade: { startSlot: 'NOON', durationType: 'HALF' },
  },
  {
    title: 'Walk',
    transferIncluded: true,
    fastSelling: true,
    selectedTourGrade: { startSlot: 'MORNING', durationType: 'HALF' },
  },
  { title: 'Show', recommended: true },
] as Activity[];

// In the second row Show passes as shared but fails on duration, which proves that the filters are
// combined.
test.each<[Partial<ActivityFilterState>, string]>([
  [{ timeSlot: ['noon', 'evening'] }, 'Boat'],
  [{ durationType: ['half'], groupType: ['0'] }, 'Walk'],
  [{ transfer: ['0'] }, 'Boat Show'],
  [{ transfer: ['0', '1'] }, 'Boat Walk Show'],
  [{ otherFilters: ['kidFriendly', 'fastSelling'] }, 'Boat Walk'],
  [{ recommended: true }, 'Show'],
])('%j keeps %s', (filters, kept) => {
  const titles = filterActivities(activities, { ...noActivityFilters, ...filters }).map(({ title }) => title);
  expect(titles.join(' ')).toBe(kept);
});
