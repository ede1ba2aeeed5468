/*
 * Counts one fixed checklist against a sandbox trip, with the clock set just before and right at
 * its first day, since on-trip items count from that day on.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import type { ChecklistItem } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { countChecklist } from './countChecklist';

/**
 * Counting reads just the type, so the cast spares the other fields.
 */
const items = (...types: string[]) => types.map((type) => ({ type })) as ChecklistItem[];
/**
 * VISA belongs to no category, so it must not show up in any total.
 */
const data = {
  pending: items('PASSPORT', 'PAYMENT', 'ON_TRIP', 'VISA'),
  completed: items('TICKETS', 'PRE_TRIP'),
};

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
  await rootStore.itineraries.selectItinerary('meera-goa');
});

// Before the trip 2 of 4 items are done, which is 50%. On its first day the pending ON_TRIP item
// joins in, and 2 of 5 make 40%.
test.each([
  ['the evening before', -1, ['Documents 1/2', 'Payments 0/1', 'Pretrip 1/1'], 50],
  ['the first day', 0, ['Documents 1/2', 'Payments 0/1', 'Pretrip 1/1', 'Ontrip 0/1'], 40],
])('on %s of a trip', (_, minutes, expected, percentage) => {
  const day = rootStore.itineraries.startEndDates.startDate!;
  // The UTC parts name the calendar day, which is rebuilt here in local time. Minute -1 rolls back
  // to 23:59 on the day before.
  const now = new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate(), 0, minutes);
  jest.useFakeTimers({ now });
  const { parts, percentageCompleted } = countChecklist(data);
  expect(parts.map(({ label, done, total }) => `${label} ${done}/${total}`)).toEqual(expected);
  expect(percentageCompleted).toBe(percentage);
});
