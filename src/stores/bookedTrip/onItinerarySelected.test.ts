import { standInStores } from '#tests/standInStores';

import { onItinerarySelected } from './onItinerarySelected';

/**
 * In the order in which the loads are expected to start, since the first test compares the whole
 * list.
 */
const LOADS = [
  ['emergencyContactsStore', 'getEmergencyContacts'],
  ['passportDetailsStore', 'updatePassportDetails'],
  ['visaStore', 'getVisaHomeScreenDetails'],
  ['supportStore', 'loadFaqDetails'],
  ['tripFeedStore', 'generateUnlessLoading'],
  ['chatDetailsStore', 'getUserDetails'],
  ['soFeedbackStore', 'loadSODetails'],
];

function createStores({ hasVouchers = true } = {}) {
  const started: string[] = [];
  const itineraries = { selectedItineraryId: 'goa' };
  const stores = Object.fromEntries(
    LOADS.map(([store = '', load = '']) => {
      // Records the store before it throws, so a load that fails still counts as started.
      const start = () => {
        started.push(store);
        if (store === 'visaStore') throw new Error('One load fails at once');
      };
      return [store, { [load]: start }];
    }),
  );
  const voucherStore = { selectVoucher: async () => hasVouchers };
  standInStores({ ...stores, itineraries, voucherStore });
  return { started, itineraries };
}

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 5));

it('completes with the vouchers and then starts all other loads, each whether or not another fails', async () => {
  const { started } = createStores();

  expect(await onItinerarySelected({ itineraryId: 'goa', cities: [] })).toBe(true);
  expect(started).toEqual([]);
  await nextTurn();
  expect(started).toEqual(LOADS.map(([store]) => store));
});

it('starts nothing without the vouchers, nor for a trip that is no longer selected', async () => {
  const { started } = createStores({ hasVouchers: false });
  expect(await onItinerarySelected({ itineraryId: 'goa', cities: [] })).toBe(false);
  await nextTurn();
  expect(started).toEqual([]);

  const other = createStores();
  await onItinerarySelected({ itineraryId: 'goa', cities: [] });
  // Changed after the call has completed but before the deferred loads run, so their own check of
  // the selection has to stop them.
  other.itineraries.selectedItineraryId = 'paris';
  await nextTurn();
  expect(other.started).toEqual([]);
});
