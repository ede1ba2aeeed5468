/*
 * Drives the bookings tab and the voucher screens through real routes and the shared root store,
 * while a sandbox answers the requests and fakes stand in for files, toasts, dialogs and the
 * phone's viewer. The tests follow single vouchers, refreshes after a return to the app, and the
 * one file with all vouchers, including kept copies and failed downloads. Answers are queued on
 * the sandbox before the step that asks for them, so the order of lines within a test matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startActivityAsync } from 'expo-intent-launcher';
import { runInAction } from 'mobx';
import { Linking, PermissionsAndroid } from 'react-native';

import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { wait } from '#/foundation/utils/wait';
import { buildSettings } from '#/platform/buildSettings';
import { PdfPages } from '#/platform/media/PdfPages';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { shownDialogs } from '#tests/device/dialog';
import { storedFiles } from '#tests/device/fileSystem';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

// Native code draws the pages.
jest.mock('#/platform/media/PdfPages', () => ({ PdfPages: () => null }));

const { itineraries, infoStore } = rootStore;
/**
 * jest.mocked changes only the type. The function must already be a Jest mock, or mockReset below
 * would not exist on it.
 */
const viewer = jest.mocked(startActivityAsync);

/**
 * Waits for the button at the end of the list as a sign that the screen is drawn. A cancelled trip
 * labels that button 'Raise a support ticket', so this helper can't be used for one.
 */
async function openVouchers(trip: string) {
  await openRoute('Bookings', { as: 'meera', trip });
  await screen.findByText('Cancel/Reschedule');
}

// Files kept by one test would change what the next one finds, so storage starts empty. mockReset
// also drops implementations that a test has left behind, such as a rejection or a pending
// promise, which is why the normal result has to be set again.
beforeEach(() => {
  storedFiles.clear();
  viewer.mockReset().mockResolvedValue({ resultCode: 0 });
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
});

test('the road to a hotel: its kind, its voucher with rooms and guests, a call, the way there, and back', async () => {
  // Both Linking calls are stubbed, so the addresses can be read from the spy without anything
  // being opened.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await openVouchers('meera-europe');

  await press('Hotels');
  await press('Maison Rivoli');
  expect(await screen.findByText('Booked for 2 adults')).toBeOnTheScreen();
  expect(screen.getByText('Mr. Vikram Nair')).toBeOnTheScreen();

  await press('Contact');
  await press('Directions');
  // The links open asynchronously, so the test waits for both calls before it compares them. The
  // comparison also fixes their order: the phone number first, then the map.
  await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  expect(open.mock.calls.map(([address]) => address)).toEqual([
    expect.stringMatching(/^tel:/),
    expect.stringContaining('/maps/dir/?api=1&destination=48.'),
  ]);

  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(currentRoute().name).toBe('Bookings'));
});

// The columns are the case, the list to unfold, the item to open, the pattern to replace and its
// new text. The lookbehind in the booking row leaves the key alone: "bookingId":"OLD" becomes
// "bookingId":"NEW1".
test.each([
  ['where the driver waits now', 'Transfers', 'Airport to Maison Rivoli', /exit B/g, 'exit D'],
  ['the hotel that took the place of another', 'Hotels', 'Maison Rivoli', /Maison Rivoli/g, 'Hotel Parvis'],
  [
    'the new number of a tour from the agent',
    'Activities',
    'Photo Walk At Sunrise',
    /(?<="bookingId":")\w+/g,
    'NEW1',
  ],
])('a voucher that was left open overnight tells in the morning %s', async (_, kind, item, before, now) => {
  await openVouchers('meera-europe');
  await press(kind);
  await press(item);
  await screen.findByLabelText('Close');

  // Makes a back end answer from what the store holds now, so it has to run after the trip has
  // loaded. The replacement works on the JSON text, and the g flag changes each occurrence,
  // however deeply it is nested.
  const renew = (record: object) => ({
    status: 'SUCCESS',
    data: JSON.parse(JSON.stringify(record).replace(before, now)),
  });
  sandbox.nextAnswer('mobile/itineraryDetails', renew(itineraries.selectedItinerary));
  sandbox.nextAnswer('mobile/voucher', renew(rootStore.voucherStore.selectedVoucher));
  // The new answers are queued before the app leaves and returns, because the return sets off the
  // requests that should receive them. The voucher screen stays open throughout, so the new text
  // must reach a screen that is already mounted.
  await leaveApp();
  await returnToApp();
  // findAllByText accepts several matches, as the new text may stand in more than one place.
  await screen.findAllByText(new RegExp(now));
});

test('a pass, which has no voucher of its own, shows what it includes', async () => {
  await openVouchers('meera-europe');
  await press('Passes');
  // Checked before the press as well, so that the later match proves that the press has unfolded
  // the text.
  expect(screen.queryByText(/^Free entry/)).toBeNull();
  await press('Swiss Travel Pass');
  expect(screen.getByText(/^Free entry/)).toBeOnTheScreen();
});

test('nothing of a cancelled trip is said to be on its way', async () => {
  // Opens the route directly, since openVouchers waits for a button text that a cancelled trip
  // doesn't show.
  await openRoute('Bookings', { as: 'meera', trip: 'meera-paris' });
  await press('Hotels');
  expect(screen.queryAllByLabelText('In progress')).toHaveLength(0);

  // The store has the name as the back end wrote it, while the list shows it in display case, so
  // the test converts it before the search.
  await press(toDisplayCase((itineraries.hotels[0] as { name: string }).name));
  await screen.findByLabelText('Close');
  expect(shownToasts).toEqual(['Your vacation has been cancelled.']);
  expect(screen.queryByText('Your vouchers are on the way')).toBeNull();
});

const FILE = 'Quilmora_voucher_QLM-EUROPE.pdf';
/**
 * The file is expected in two places: a copy among the app's own documents and one in the public
 * Download folder.
 */
const OWN_COPY = `file:///documents/documents/${FILE}`;
const PUBLIC_COPY = `file:///sdcard/Download/${FILE}`;

// Goes through three starts: a first download, a start on which the address of the file can't be
// fetched, and one after the store has forgotten the download.
test('all vouchers are fetched as one file, which is opened, kept and offered from then on', async () => {
  await openVouchers('meera-europe');
  await press('Download all vouchers');
  await screen.findByText('View voucher');
  // toEqual compares the order as well, so the app's own copy must be listed before the public
  // one.
  expect([...storedFiles.keys()]).toEqual([OWN_COPY, PUBLIC_COPY]);
  expect(viewer).toHaveBeenCalledTimes(1);

  // The next start, without a network
  screen.unmount();
  // With this request failing, a second opening can succeed only from the copy that was kept. The
  // viewer's count reaches 2 because it isn't cleared in between.
  sandbox.nextAnswer('mobile/:itineraryId/getFinalVoucherUrl', 'fail');
  await openVouchers('meera-europe');
  await press('View voucher');
  await waitFor(() => expect(viewer).toHaveBeenCalledTimes(2));
  expect(viewer.mock.lastCall?.[1]).toMatchObject({ type: 'application/pdf' });

  // The back end has newer vouchers.
  screen.unmount();
  // Emptying the map is enough to bring back the download button, even though the test leaves the
  // stored files in place.
  itineraries.voucherDownloadMap = {};
  await openVouchers('meera-europe');
  await screen.findByText('Download all vouchers');
});

// Each row gives a way to make the download fail, a function that reads the notice, and the notice
// expected. Both are functions because they must run late: the failure is arranged after the trip
// has loaded, and the notice is read again on each try of waitFor.
test.each([
  [
    'some bookings are still open',
    () => sandbox.nextAnswer('mobile/:itineraryId/getFinalVoucherUrl', { status: 'PENDING' }),
    () => infoStore.info.title,
    'Almost There!',
  ],
  [
    'the back end cannot be asked',
    () => sandbox.nextAnswer('mobile/:itineraryId/getFinalVoucherUrl', 'fail'),
    () => infoStore.error.title,
    'Unable to Download!',
  ],
  [
    'the phone is offline',
    () => {
      // The store is changed in a MobX action, and act lets the components that observe it render
      // before the test goes on.
      act(() => void runInAction(() => (rootStore.appState.isConnected = false)));
      sandbox.nextAnswer('mobile/:itineraryId/getFinalVoucherUrl', 'fail');
    },
    () => infoStore.error.message,
    'No internet connection. Please try again when you are back online.',
  ],
  [
    'the file does not come',
    () => sandbox.nextAnswer('files/:seal/:kind/:trip/:item/:name', 404),
    () => shownToasts.at(-1),
    'Unable to download',
  ],
  [
    'no app can show it',
    () => viewer.mockRejectedValue(new Error('No Activity found')),
    () => shownToasts.at(-1),
    'Unable to open file',
  ],
])('the download ends, and the traveller is told, when %s', async (_, arrange, readNotice, notice) => {
  await openVouchers('meera-europe');
  arrange();
  await press('Download all vouchers');
  await waitFor(() => expect(readNotice()).toBe(notice));
  // After each failure the first label must be back, so the traveller can press the button again.
  await screen.findByText('Download all vouchers');
});

const cruiseVoucher = { bookingVoucher: `${buildSettings.sandboxOrigin}files/cruise.pdf` };

// The last column is the pattern for the first address requested. The cruise file is expected only
// where the cruise has a voucher and no other bookings are present; the other two rows ask the
// back end for the final voucher.
test.each([
  ['a trip that is a cruise and nothing else', cruiseVoucher, false, /^files.cruise/],
  ['a cruise without a voucher of its own', {}, false, /getFinalVoucherUrl$/],
  ['a trip with a cruise and hotels', cruiseVoucher, true, /getFinalVoucherUrl$/],
])(
  'the file with all vouchers of %s comes from the right address',
  async (_, bookingDetail, hasHotels, source) => {
    const { trips, people } = sandbox.world;
    const { itinerary, ...items } = trips.detailsOf(trips.one(people.meera, 'meera-europe'));
    const customCostings = [
      { _id: 'cruise', title: 'Cruise', cruise: true, cruiseCosting: { bookingDetail } },
    ];
    // Spreading false adds nothing, so without hotels the answer holds just the itinerary and the
    // cruise. With hasHotels the other items of the sample trip come back in.
    const data = { itinerary, ...(hasHotels && items), customCostings };
    // The trip is loaded when it is selected, and again when its vouchers are shown.
    for (let i = 0; i < 2; i += 1) sandbox.nextAnswer('mobile/itineraryDetails', { status: 'SUCCESS', data });
    await openVouchers('meera-europe');
    // Makes sure that the altered trip has reached the store. A press before that could act on the
    // trip without its cruise.
    await waitFor(() => expect(itineraries.customCostings).toHaveLength(1));

    sandbox.nextAnswer('files/cruise.pdf', 404);
    // The count before the press is the index of the first request after it: with 7 requests so
    // far, requests[7] is the one to check. It is undefined until then, so the optional chaining
    // lets waitFor try again.
    const { length } = sandbox.requests;
    await press('Download all vouchers');
    await waitFor(() => expect(sandbox.requests[length]?.path).toMatch(source));
  },
);

const FILES = 'files/:seal/:kind/:trip/:item/:name';

/** Presses a button, and reads the file that the phone's viewer is given. */
async function readOpened(button: string) {
  // Clears earlier calls but keeps the resolved result, so the single call awaited below belongs
  // to this press.
  viewer.mockClear();
  await press(button);
  await waitFor(() => expect(viewer).toHaveBeenCalledTimes(1));
  // The viewer receives a content: address, while the stored files are keyed by file: addresses,
  // so the scheme is swapped for the lookup. If no file is found, the decoder returns an empty
  // string and the caller's match fails.
  const uri = String(viewer.mock.lastCall?.[1]?.data).replace('content:', 'file:');
  return new TextDecoder().decode(storedFiles.get(uri));
}

// The ticket keeps its label, but the button for all vouchers changes once the file is there,
// hence separate names for the first press and the later ones.
test.each([
  ['a ticket', 'Paris Gare de Lyon to Luzern Bahnhof', 'Paris Gare de Lyon to Luzern Bahnhof'],
  ['the file with all vouchers', 'Download all vouchers', 'View voucher'],
])(
  '%s is the latest, or else the one that was kept: never the login page of a hotel’s Wi-Fi',
  async (_, first, then) => {
    await openVouchers('meera-europe');
    await press('Tickets');
    sandbox.nextAnswer(FILES, { status: 'at nine' });
    expect(await readOpened(first)).toMatch('at nine');
    // The second answer differs from the first, which shows that a kept copy doesn't stop a newer
    // file from being fetched.
    sandbox.nextAnswer(FILES, { status: 'at seven' });
    expect(await readOpened(then)).toMatch('at seven');
    // Neither a malformed answer nor one that hangs may replace the kept copy or hold up its
    // opening, so 'at seven' must come back both times.
    for (const answer of ['malformed', 'hang'] as const) {
      sandbox.nextAnswer(FILES, answer);
      expect(await readOpened(then)).toMatch('at seven');
    }
  },
);

test('who has left while the file with all vouchers came finds it ready to be viewed', async () => {
  await openVouchers('meera-europe');
  // Holds the file back until answer() is called, so the test can leave the screen while the
  // download is still under way.
  const answer = sandbox.holdAnswer(FILES);
  await press('Download all vouchers');
  await goTo('About');
  answer();
  await waitFor(() => expect(storedFiles.size).toBeGreaterThan(0));
  // That something doesn't happen can't be awaited. Once the file is stored, the test gives the
  // viewer another 100 ms in which it could wrongly open.
  await act(() => wait(100));
  expect(viewer).not.toHaveBeenCalled();
  await goBack();
  await screen.findByText('View voucher');
});

test('without a network, the ticket of a former flight isn’t taken for that of the new one', async () => {
  const { voucherStore } = rootStore;
  const ticket = 'Paris Gare de Lyon to Luzern Bahnhof';
  await openVouchers('meera-europe');
  await press('Tickets');
  // Opens the ticket once, so that a copy is kept under its first address.
  await readOpened(ticket);

  // Changes just the path of the ticket files. The button keeps its text, so only the address
  // tells the new ticket from the old one.
  const renewed = JSON.stringify(voucherStore.selectedVoucher).replaceAll('/tickets/', '/renewed/');
  act(() => runInAction(() => (voucherStore.selectedVoucher = JSON.parse(renewed))));
  await press(ticket);
  await waitFor(() => expect(shownToasts).toEqual(['Unable to download']));
  // Still the one call from readOpened: the old copy was not shown in place of the new ticket.
  expect(viewer).toHaveBeenCalledTimes(1);
});

test('a voucher that was seen can be seen again without a network, and any other says that it cannot', async () => {
  // PdfPages is mocked to draw nothing, so there is no text to look for. The test finds the
  // component by its type and checks the address it was given.
  const seesPages = () =>
    waitFor(() =>
      expect(screen.UNSAFE_getByType(PdfPages).props.address).toMatch(/viewed.*hotel_10_1\.pdf$/),
    );
  await openVouchers('meera-europe');
  await press('Hotels');
  await press('Maison Rivoli');
  await press('View Voucher');
  await seesPages();
  // The voucher screen beneath has a 'Close' of its own, so the last one is taken, which belongs
  // to the PDF on top.
  fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);

  sandbox.nextAnswer('files/:seal/:kind/:trip/:item/:name', 'fail');
  await press('View Voucher');
  await seesPages();
  fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);

  // With storage emptied there is no copy to fall back on, so the same failing request must now
  // end in a dialog.
  storedFiles.clear();
  runInAction(() => (rootStore.appState.isConnected = true));
  sandbox.nextAnswer('files/:seal/:kind/:trip/:item/:name', 'fail');
  await press('View Voucher');
  await waitFor(() => expect(shownDialogs.at(-1)?.message).toBe('Unable to load pdf!'));
});

test('a voucher that may need a password opens in the phone’s own viewer, which leads back', async () => {
  // The body contains /Encrypt, the entry by which the trailer of a PDF marks it as encrypted.
  sandbox.nextAnswer('files/:seal/:kind/:trip/:item/:name', { status: 'trailer << /Encrypt 9 0 R >>' });
  await openVouchers('meera-europe');
  await press('Hotels');
  await press('Maison Rivoli');
  let comeBack = () => {};
  // The promise stays pending until comeBack is called, as if the traveller were still in the
  // other app. Meanwhile the route must remain PDFViewerScreen without any pages drawn; once it
  // resolves, the hotel voucher must be back.
  viewer.mockReturnValue(new Promise((resolve) => (comeBack = () => resolve({ resultCode: 0 }))));
  await press('View Voucher');
  await waitFor(() => expect(viewer.mock.lastCall?.[1]?.data).toMatch(/viewed.*hotel_10_1\.pdf$/));
  expect(screen.UNSAFE_queryByType(PdfPages)).toBeNull();
  expect(currentRoute().name).toBe('PDFViewerScreen');

  await act(async () => comeBack());
  await waitFor(() => expect(currentRoute().name).toBe('HotelVoucher'));
});
