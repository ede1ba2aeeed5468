import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import type { RootStore } from '#/stores/rootStore';

import { onItinerarySelected } from './onItinerarySelected';

const LOADS = [
  ['emergencyContactsStore', 'getEmergencyContacts'],
  ['passportDetailsStore', 'updatePassportDetails'],
  ['visaStore', 'getVisaHomeScreenDetails'],
  ['supportStore', 'loadFaqDetails'],
  ['tripFeedStore', 'generateTripFeed'],
  ['chatDetailsStore', 'getUserDetails'],
  ['soFeedbackStore', 'loadSODetails'],
];

function createStores({ hasVouchers = true } = {}) {
  const started: string[] = [];
  const itineraries = { selectedItineraryId: 'goa' };
  const stores = Object.fromEntries(
    LOADS.map(([store = '', load = '']) => {
      const start = () => {
        started.push(store);
        if (store === 'visaStore') throw new Error('One load fails at once');
      };
      return [store, { [load]: start }];
    }),
  );
  const voucherStore = { selectVoucher: async () => hasVouchers };
  updateStoreService({ ...stores, itineraries, voucherStore } as unknown as RootStore);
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
  other.itineraries.selectedItineraryId = 'paris';
  await nextTurn();
  expect(other.started).toEqual([]);
});
