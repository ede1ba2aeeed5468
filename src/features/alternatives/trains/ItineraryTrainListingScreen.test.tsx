/*
 * Drives the list of alternative trains the way a traveller reaches it, from the itinerary through
 * the train's detail screen, with answers from a sandbox. One test turns a page under a filter,
 * the other has a change refused and then accepted. Both compare the screen with the saved
 * itinerary.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { openItinerary, savedItinerary } from '#tests/openItinerary';
import { currentRoute, goTo } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

// Replaced by a mock so that the second test can check the event that a change records.
jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

const configKey = 'train_11_2';
/**
 * A function, because the second test reads the train both before and after it is replaced.
 */
const presentTrain = () => savedItinerary().trainCostings!.costingById[configKey]!;

async function openListing() {
  await openItinerary();
  await goTo('ItineraryTrainDetail', { configKey, trainInfo: presentTrain() });
  await press('Change Train');
  await screen.findByText('4 trains');
}

test('later trains replace the page, are filtered like it, and have none after them', async () => {
  await openListing();
  await press('All filters');
  await press('Departure time');
  await press('Night');
  await press('View results');
  // The filter hides all four trains, yet its button stays, since it depends on the loaded page
  // and not on the trains shown.
  await screen.findByText('No Data');

  await press('All filters');
  await press('Later');
  await screen.findByText('1 train');
  const { day, mon } = presentTrain();
  // The day of departure shows only once, because the train arrives after midnight.
  expect(screen.getAllByText(`${day} ${mon}`)).toHaveLength(1);

  await press('All filters');
  expect(screen.getByRole('button', { name: 'Later' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Earlier' })).toBeEnabled();
});

test('a refused change keeps the screen and says so, and the next try takes the train', async () => {
  await openListing();
  // Read before the change, as `presentTrain` gives the new train afterwards.
  const { trainId } = presentTrain();
  await press('06:04');

  // Holds for one answer, so the second press below gets through.
  sandbox.nextAnswer('train/:itineraryId/:configKey', { status: 'ERROR' });
  await press('Add to trip');
  await waitFor(() => expect(shownToasts).toEqual(['Unable to update train']));
  await screen.findByText('Add to trip');
  expect(currentRoute().name).toBe('ItineraryTrainDetail');

  await press('Add to trip');
  await waitFor(() => expect(currentRoute().name).toBe('Itinerary'));
  expect(presentTrain().departureTime).toBe('06:04');
  expect(recordEvent).toHaveBeenCalledWith('App_Train_Changed', {
    originalTrain: trainId,
    changedTrain: presentTrain().trainId,
  });
});
