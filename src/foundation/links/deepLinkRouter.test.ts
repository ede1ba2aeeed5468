/*
 * Tests how links and voucher targets end up as navigation, a login prompt, an opened address or a
 * toast. The stores and the navigation service are replaced by small fakes, and openUrl and the
 * toasts are mocked, so the outcome can be read from their calls. Some tests change the shared
 * user and voucher stores, which is why these are put back before each test.
 */
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateRouteRegistry } from '#/foundation/navigation/routeRegistry';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { toastBottom } from '#/foundation/utils/toasts';

import { deepLinkRouter } from './deepLinkRouter';
import { openLink } from './openLink';
import { openUrl } from './openUrl';

jest.mock('./openUrl');
jest.mock('#/foundation/utils/toasts');

/**
 * The options expected with each navigation, as its last argument.
 */
const ABOVE = { pop: false };
const navigate = jest.fn();
const askForLogin = jest.fn();
const userStore = { userDisplayDetails: {} };
const voucherStore = { areVouchersMissing: false };

const hotel = { name: 'Coral Bay', voucher: { booked: true } };
/**
 * One item for each state of a voucher. The failed one also has an address, which shows that the
 * error status outweighs it.
 */
const items: Record<string, object> = {
  booked: hotel,
  unbooked: { voucher: {} },
  free: { free: true, voucher: {} },
  failed: { status: 'ERROR', voucher: { skipVoucher: true, voucherUrl: 'https://vouchers.example/1' } },
  elsewhere: { voucher: { skipVoucher: true, voucherUrl: 'https://vouchers.example/1' } },
  nowhere: { voucher: { skipVoucher: true } },
};
/**
 * An unknown id yields an empty object, not undefined, so it is treated like an item whose voucher
 * isn't booked yet.
 */
const findItem = (id: string) => items[id] ?? {};

// Registering the screen as a modal is what sends its link through ModalStack in the first table
// below.
updateRouteRegistry({ modal: { PDFViewerScreen: { component: () => null } } });

beforeEach(() => {
  jest.clearAllMocks();
  // Without a userId the user is a guest.
  userStore.userDisplayDetails = {};
  voucherStore.areVouchersMissing = false;
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  updateStoreService({
    userStore,
    appOverlayStore: { onLoginIndentModalOpen: askForLogin },
    voucherStore,
    itineraries: {
      selectedItinerary: { itinerary: { openDate: false, orderId: 'Q1' } },
      getHotelById: findItem,
      getFerryById: findItem,
    },
  } as never);
});

test.each([
  ['Weather', false, ['Weather', {}]],
  ['NotificationDetails', { itineraryId: '1' }, ['NotificationDetails', { itineraryId: '1' }]],
  [
    'PDFViewerScreen',
    { pdfUri: '1' },
    ['ModalStack', { screen: 'PDFViewerScreen', params: { pdfUri: '1' } }],
  ],
] as const)('the link %s opens its screen', (link, params, expected) => {
  deepLinkRouter(link, params);
  expect(navigate).toHaveBeenCalledWith(...expected, ABOVE);
});

test('an address opens wherever it stands in the link', () => {
  deepLinkRouter('see https://www.quilmora.example/offers', { authenticatedScreen: true });
  // The whole text is passed on, including the words before the address. Addresses are recognised
  // before the login is considered, so the flag has no effect on this guest.
  expect(openUrl).toHaveBeenCalledWith('see https://www.quilmora.example/offers');
});

test('a screen for travellers asks guests to log in first', () => {
  // The flag is the text 'false', which is truthy and therefore still demands a login.
  const params = { authenticatedScreen: 'false', loginMessage: 'Log in to see it' };
  deepLinkRouter('Visa', params);
  // Nothing is left once the flag and the message are taken out, so null is passed in place of an
  // empty object.
  expect(askForLogin).toHaveBeenLastCalledWith('Log in to see it', 'Visa', null);
  deepLinkRouter('Visa', { authenticatedScreen: true, visaId: '7' });
  expect(askForLogin).toHaveBeenLastCalledWith('Please login to access this screen', 'Visa', { visaId: '7' });
  expect(navigate).not.toHaveBeenCalled();

  userStore.userDisplayDetails = { userId: 'meera' };
  deepLinkRouter('Visa', params);
  // For a logged-in user the parameters arrive whole, with the flag and the message still among
  // them.
  expect(navigate).toHaveBeenCalledWith('Visa', params, ABOVE);
});

const IN_PROGRESS = 'Your booking is in progress.';

// A screen may open and a toast appear together, as for the unbooked hotel. A balloon has no
// voucher screen, so even a booked one gets just the toast.
test.each([
  { kind: 'hotel', id: 'booked', opens: true, says: undefined },
  { kind: 'hotel', id: 'free', opens: true, says: undefined },
  { kind: 'hotel', id: 'unbooked', opens: true, says: IN_PROGRESS },
  { kind: 'hotel', id: 'unknown', opens: true, says: IN_PROGRESS },
  { kind: 'hotel', id: 'failed', opens: false, says: 'No Voucher available' },
  { kind: 'hotel', id: 'nowhere', opens: false, says: 'Voucher currently unavailable' },
  { kind: 'hotel', id: 'elsewhere', opens: false, says: undefined },
  { kind: 'balloon', id: 'booked', opens: false, says: IN_PROGRESS },
])('the voucher of a $kind that is $id', ({ kind, id, opens, says }) => {
  // The contact number is there to show that a voucher takes precedence: the dialer is tried only
  // when there is neither a voucher nor a place.
  openLink({ voucherType: kind, costingIdentifier: id, contactNumber: '123' });
  expect(navigate).toHaveBeenCalledTimes(opens ? 1 : 0);
  expect(openUrl).toHaveBeenCalledTimes(id === 'elsewhere' ? 1 : 0);
  // Flattening the calls gives the text of the first toast, or undefined when there was none.
  expect(jest.mocked(toastBottom).mock.calls.flat()[0]).toBe(says);
});

test('vouchers come with what their screens need', () => {
  openLink({ voucherType: 'hotel', costingIdentifier: 'booked' });
  // The open date and the order id come from the selected itinerary, not from the hotel.
  const hotelParams = { hotel, openDate: false, orderId: 'Q1' };
  expect(navigate).toHaveBeenLastCalledWith('HotelVoucher', hotelParams, ABOVE);

  openLink({ voucherType: 'ferry', costingIdentifier: 'booked' });
  // A ferry shares the transfer screen, so the item is passed as a transfer with its vehicle
  // added.
  const transfer = { ...hotel, vehicle: 'ferry' };
  expect(navigate).toHaveBeenLastCalledWith('TransferVoucher', { transfer }, ABOVE);
});

test('a link that cannot be followed does no harm', () => {
  // With no itinerary selected there is nowhere to look up the hotel.
  updateStoreService({ itineraries: { selectedItinerary: null } } as never);
  expect(() => openLink({ voucherType: 'HOTEL', costingIdentifier: '1' })).not.toThrow();
  expect(() => openLink({})).not.toThrow();
  expect(navigate).not.toHaveBeenCalled();
});

test('a hotel is not said to be in progress when its voucher could not be loaded', () => {
  voucherStore.areVouchersMissing = true;
  openLink({ voucherType: 'HOTEL', costingIdentifier: 'unbooked' });
  // Comparing the full list of calls proves that the usual progress message for an unbooked hotel
  // isn't shown as well.
  expect(jest.mocked(toastBottom).mock.calls).toEqual([
    [expect.stringContaining('couldn’t load your vouchers')],
  ]);
});
