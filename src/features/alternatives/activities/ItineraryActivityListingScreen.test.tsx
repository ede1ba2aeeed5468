/*
 * Tests how an activity is found, taken, filtered, removed and changed, mostly by pressing through
 * the rendered screens against a sandboxed back end. findActivitySlot is also called directly,
 * with a saved itinerary and the route parameters. Outcomes are read from three places: the
 * sandbox's saved record, the current route and the recorded analytics event. The saved record has
 * to be read again after an update, which is why small functions fetch it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { openItinerary, savedItinerary } from '#tests/openItinerary';
import { currentRoute, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { findActivitySlot } from './findActivitySlot';

// Jest hoists this call above the imports, so the recordEvent imported here and the one the
// screens use are the same mock.
jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

const FREE_SLOT = '10_1_3_slot2';
const LOUVRE_SLOT = '10_1_2_slot1';
/**
 * Gives undefined once the slot holds no activity, which is what the removal test relies on.
 */
const activityIn = (slotKey: string) => savedItinerary().iterSlotByKey[slotKey]?.activitySlotDetail?.title;
const isBackAtItinerary = () => waitFor(() => expect(currentRoute().name).toBe('Itinerary'));

// The four cases are a planned activity found by a numeric id, a free slot, a slot on the way
// between cities, and an activity within such a slot. In the last one the activity exists, yet
// currentActivityId stays empty because its slot holds a transfer as well.
test.each([
  [
    { activityId: 10001 },
    {
      cityId: 10,
      dayNum: 2,
      currentActivityId: '10001',
      activityCostingKey: 'activity_2_10001',
      showOtherSlots: false,
    },
  ],
  [
    { slotKey: FREE_SLOT },
    { dropCityId: 10, currentActivityId: '', activityCostingKey: '', showOtherSlots: true },
  ],
  [{ slotKey: '11_2_4_slot1' }, { cityId: 10, dropCityId: 10, showActivitiesWithTransferOnly: true }],
  [{ activityId: '12006' }, { cityId: 11, currentActivityId: '', showActivitiesWithTransferOnly: true }],
])('the search for %j', (params, search) => {
  // toMatchObject compares just the listed fields, so each case names what sets it apart.
  expect(findActivitySlot(savedItinerary(), params)?.search).toMatchObject(search);
});

// Without an activityId the free slot is filled and the event says ADD. With 10001 the slot of
// that activity is reused, and the event also carries the original id.
test.each([
  [{ slotKey: FREE_SLOT }, FREE_SLOT, 'Activity added', { type: 'ADD' }],
  [
    { activityId: '10001' },
    LOUVRE_SLOT,
    'Activity is replaced',
    { type: 'CHANGE', originalActivity: '10001' },
  ],
])('an activity is taken for %j', async (params, slotKey, toast, event) => {
  await openItinerary();
  await goTo('ItineraryActivityListing', params);
  await press('A day in Versailles');
  await screen.findByText('Palace and gardens');
  await press('Add to trip');

  await isBackAtItinerary();
  expect(shownToasts.at(-1)).toBe(toast);
  expect(activityIn(slotKey)).toBe('A day in Versailles');
  expect(recordEvent).toHaveBeenCalledWith('App_Activity_Changed', { changedActivity: 10003, ...event });
});

// The first answer fails on purpose, so the list of 13 comes from the retry. Shared is ticked but
// left with Back, and so must not count later on.
test('neither a cleared search text nor a choice that was given up narrows the list', async () => {
  await openItinerary();
  sandbox.nextAnswer('activity/alternates', 'fail');
  await goTo('ItineraryActivityListing', { activityId: '10001' });
  await press('Try again');
  await screen.findByText('13 activities');

  await press('All filters');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Shared' }));
  // Several Back buttons are on screen while the filters are open, and the last one belongs to the
  // filters.
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);

  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'SEINE');
  await press('All filters');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Private' }));
  await press('View results');
  expect(screen.getAllByText(/\(private\)$/)).toHaveLength(1);

  // Clearing the text widens the list from one private match to 4 activities and not to 13,
  // because the applied Private filter remains.
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await screen.findByText('4 activities');

  await press('Sort by');
  await press('Low to High');
  expect(screen.getAllByText(/\(private\)$/)[0]).toHaveTextContent(/Seine/);
});

describe('a planned activity', () => {
  // Opens the first slot of type ACTIVITY without alternateFlow, so the screen treats it as
  // planned. Returns the slot key for later checks.
  async function openFirstActivity(record: ReturnType<typeof savedItinerary>) {
    const [activitySlotKey, slot] = Object.entries(record.iterSlotByKey).find(
      ([, { type }]) => type === 'ACTIVITY',
    )!;
    const activityData = record.activityById![slot.activitySlotDetail!.activityId]!;
    await goTo('ActivityDetail', { activityData, activitySlotKey });
    return activitySlotKey;
  }

  test('is removed', async () => {
    const slotKey = await openFirstActivity(await openItinerary());
    await press('Remove Activity');
    await isBackAtItinerary();
    expect(activityIn(slotKey)).toBeUndefined();
  });

  test('of a stale itinerary is changed once that is recosted', async () => {
    sandbox.world.savedItineraries.setCostingPolls(0);
    await openFirstActivity(await openItinerary('kabir-saved-stale'));
    await press('Change Activity');
    await waitFor(() => expect(savedItinerary('kabir-saved-stale').itinerary.staleCost).toBeFalsy());
    // The first press only recosts, so the detail screen must still be the current one.
    expect(currentRoute().name).toBe('ActivityDetail');

    // The press is repeated inside waitFor, because the saved record can be recosted before the
    // screen's own state is. Until then a press asks for another recost instead of opening the
    // listing.
    await waitFor(
      async () => {
        await press('Change Activity');
        expect(currentRoute().name).toBe('ItineraryActivityListing');
      },
      { timeout: 20_000 },
    );
  });

  test('of a package cannot be removed, and changing it leads to the wizard', async () => {
    await openRoute('Itinerary', { params: { slug: 'paris-for-two' } });
    await screen.findByText('Day wise plan');
    await openFirstActivity(savedItinerary());
    await screen.findByText('Back to itinerary');
    await press('Change Activity');
    // Looks at the last navigation requested, not at the route that is current.
    await waitFor(() => expect(lastNavigation().name).toBe('GCM'));
  });
});
