/*
 * Runs the trip and voucher stores of `rootStore` against a sandbox that records requests and can
 * be told to fail the next one. Trips are selected, reloaded, reset and restored, and the checks
 * cover what each selection completes with and what the stores hold afterwards. The stores are
 * shared by the tests, so each test starts by emptying them and the sandbox.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { ItinerariesStore } from './ItinerariesStore';
import { hydrate } from './machinery/hydrate';
import { whenSaved } from './machinery/save';
import { rootStore } from './rootStore';
import { VoucherStore } from './VoucherStore';

const { itineraries, voucherStore } = rootStore;

beforeAll(() => registerTokenV2(sandbox.world.people.meera.token));

beforeEach(() => {
  // The restart test puts other stores into the registry, and trips find their vouchers through
  // it.
  updateStoreService(rootStore);
  sandbox.reset();
  itineraries.reset();
  voucherStore.reset();
});

/**
 * Keeps only the requests for trips and vouchers, so that others made on selection don't disturb
 * the count.
 */
const asked = () => sandbox.requests.map(({ path }) => path).filter((path) => /Details|voucher/.test(path));

it('selects a trip with its vouchers, and from then on without asking for them', async () => {
  // The trip has to be picked before the callback runs. A failed check in here rejects the
  // selection, and with it the test.
  const onSelected = jest.fn(() => expect(itineraries.selectedItineraryId).toBe('meera-europe'));

  expect(await itineraries.selectItinerary('meera-europe', onSelected)).toBe('meera-europe');
  expect(itineraries.hotels[0]?.voucher.title).toBeTruthy();
  await itineraries.selectItinerary('meera-goa');
  expect(await itineraries.selectItinerary('meera-europe', onSelected)).toBe('meera-europe');

  expect(onSelected).toHaveBeenCalledTimes(2);
  // Three selections make two pairs of requests: the third finds its trip and vouchers on the
  // device.
  expect(asked()).toEqual([
    'mobile/itineraryDetails',
    'mobile/voucher',
    'mobile/itineraryDetails',
    'mobile/voucher',
  ]);
});

// A trip is picked only once it has arrived, so a failed download leaves "meera-goa" selected.
// Vouchers are asked for after the pick, so their failure leaves "meera-europe" selected and no
// error on this store.
it.each([
  ['the trip', 'mobile/itineraryDetails', { selectedItineraryId: 'meera-goa', hasError: true }],
  ['its vouchers', 'mobile/voucher', { selectedItineraryId: 'meera-europe', hasError: false }],
])('completes with nothing when %s cannot be loaded', async (_, path, state) => {
  await itineraries.selectItinerary('meera-goa');
  sandbox.nextAnswer(path, 'fail');

  expect(await itineraries.selectItinerary('meera-europe')).toBeUndefined();
  expect(itineraries).toMatchObject(state);
});

it.each([
  ['loaded', () => undefined],
  ['held', () => itineraries.selectItinerary('meera-europe')],
])('ends the selection of a trip that is %s at logout, and keeps nothing of it', async (_, prepare) => {
  await prepare();
  const selection = itineraries.selectItinerary('meera-europe');
  // Nothing is awaited before this, so the reset meets a download under way in the first case, and
  // in the second a trip that is already picked but still waiting for its vouchers.
  itineraries.reset();

  expect(await selection).toBeUndefined();
  expect(itineraries).toMatchObject({ itineraries: [], selectedItineraryId: '', isLoading: false });
});

it('replaces a trip that is loaded again', async () => {
  await itineraries.selectItinerary('meera-europe');
  await itineraries.selectItinerary('meera-goa');
  await Promise.all([
    itineraries.updateItineraryDetails('meera-goa'),
    voucherStore.updateVoucher('meera-goa'),
  ]);

  // The new copy goes to the end after the old one is taken out, so "meera-goa" appears once and
  // stays last.
  expect(itineraries.itineraries.map(({ itinerary }) => itinerary.itineraryId)).toEqual([
    'meera-europe',
    'meera-goa',
  ]);
  expect(voucherStore.vouchers.map(({ itineraryId }) => itineraryId)).toEqual(['meera-europe', 'meera-goa']);
});

it('shows the trip and its vouchers as they last were when the app is started without a network', async () => {
  await itineraries.selectItinerary('meera-europe');
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  sandbox.nextAnswer('mobile/voucher', 'fail');

  // A new store can only read what has been written, so saving must finish first.
  await whenSaved();
  const restarted = { itineraries: new ItinerariesStore(), voucherStore: new VoucherStore() };
  // The restarted trips read their vouchers through the registry, so the new voucher store must be
  // there before they are compared.
  updateStoreService(restarted);
  await Promise.all(Object.values(restarted).map(hydrate));

  const { hotels, tickets, cities } = itineraries;
  expect(restarted.itineraries).toMatchObject({ hotels, tickets, cities });
  expect(await restarted.itineraries.selectItinerary('meera-europe')).toBe('meera-europe');
});

it('takes a reply without an itinerary for a failed load', async () => {
  const withoutHeader = { status: 'SUCCESS', data: { cityById: {} } } as const;
  sandbox.nextAnswer('mobile/itineraryDetails', withoutHeader);
  expect(await itineraries.selectItinerary('meera-goa')).toBeUndefined();
  expect(itineraries).toMatchObject({ hasError: true, itineraries: [] });

  await itineraries.selectItinerary('meera-goa');
  sandbox.nextAnswer('mobile/itineraryDetails', withoutHeader);
  // The reply is refused before it is kept or shown, so the trip on the device stays selected.
  expect(await itineraries.updateItineraryDetails('meera-goa')).toBe(false);
  expect(itineraries.selectedItineraryId).toBe('meera-goa');
});

it('gets over a saved record without an itinerary', async () => {
  // Neither record has an id: both are passed over in the search, and dropped when the download is
  // kept, which leaves one trip.
  Object.assign(itineraries, { itineraries: [{ cityById: {} }, null], selectedItinerary: { cityById: {} } });

  expect(await itineraries.selectItinerary('meera-goa')).toBe('meera-goa');
  expect(itineraries.itineraries).toHaveLength(1);
});

it.each([
  ['flights', 'flightVouchers', 'getFlightById'],
  ['transfers', 'transferVouchers', 'getTransferById'],
  ['trains', 'trainVouchers', 'getTrainById'],
  ['ferries', 'ferryVouchers', 'getFerryById'],
] as const)('finds the vouchers of %s by their configKey alone', async (list, vouchers, lookUp) => {
  await itineraries.selectItinerary('meera-europe');
  const { configKey } = itineraries[list][0] as { configKey: string };
  // This is the only voucher left, and it carries nothing but the reference, so no other field can
  // make the match.
  Object.assign(voucherStore, { selectedVoucher: { [vouchers]: [{ identifier: configKey, booked: true }] } });

  expect(itineraries[lookUp](configKey).voucher?.booked).toBe(true);
  expect(itineraries[list][0]?.voucher.booked).toBe(true);
});
