import { act, waitFor } from '@testing-library/react-native';
import { startActivityAsync } from 'expo-intent-launcher';
import { openBrowserAsync } from 'expo-web-browser';

import { wait } from '#/foundation/utils/wait';
import type { ChecklistItem } from '#/stores/records/Checklist';
import { press } from '#tests/controls';
import { storedFiles } from '#tests/device/fileSystem';
import { arriveAt, goBack, goTo, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

jest.mock('#/platform/media/PdfPages', () => ({ PdfPages: () => null }));

jest.mock('#/platform/files/isEncrypted', () => ({ isEncrypted: () => true }));

const browser = jest.mocked(openBrowserAsync);
const viewer = jest.mocked(startActivityAsync);

const PAYMENT_LINK = 'mobile/pelmar/payments-link/:itineraryId/:paymentId';
const MEERA = { as: 'meera', trip: 'meera-some-day' } as const;

function openTickets() {
  const { revisedItineraryKey: url } = sandbox.world.trips.one(sandbox.world.people.meera, MEERA.trip);
  const item: ChecklistItem = { type: 'TICKETS', files: [{ name: 'ticket.pdf', url }] };
  return openRoute('CheckListDetails', {
    ...MEERA,
    params: { headerText: 'FLIGHTS', type: 'TICKETS', item },
  });
}

async function openPaymentSheet() {
  await openRoute('CheckList', { as: 'meera', trip: 'meera-bangkok' });
  await press('Pay Now');
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toMatch(/checklist$/));
}

beforeEach(() => {
  storedFiles.clear();
  jest.clearAllMocks();
  viewer.mockResolvedValue({ resultCode: 0 });
});

test.each([
  [
    'the page for an instalment',
    () => openRoute('PaymentSummary', { as: 'meera', params: { itineraryId: 'meera-bangkok' } }),
    /^Pay through Credit Card/,
    PAYMENT_LINK,
    browser,
  ],
  ['the page for a payment of the checklist', openPaymentSheet, /^Credit Card/, PAYMENT_LINK, browser],
  ['a revised itinerary', () => openRoute('TripFeedHome', MEERA), 'Hi there!', 'assets/url', viewer],
  ['a ticket', openTickets, 'ticket.pdf', 'assets/url', viewer],
] as const)(
  '%s opens above no message, and at once for whoever returns',
  async (_, open, control, path, opened) => {
    await open();

    const answer = sandbox.holdAnswer(path);
    await press(control);
    await goTo('About');
    answer();
    if (opened === viewer) await waitFor(() => expect(storedFiles.size).toBe(1));
    await act(() => wait(1000));
    expect(opened).not.toHaveBeenCalled();

    await goBack();
    const { length } = requestsTo(/payments-link|assets.url/);
    await press(control);
    await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
    expect(requestsTo(/payments-link|assets.url/)).toHaveLength(length);
  },
);

test('a voucher that may need a password opens once its page is back in front', async () => {
  await openRoute('Bookings', { as: 'meera', trip: 'meera-europe' });
  await press('Hotels', 'Maison Rivoli');
  const answer = sandbox.holdAnswer('files/:seal/:kind/:trip/:item/:name');
  await press('View Voucher');
  await arriveAt('PDFViewerScreen');
  await goTo('About');
  answer();
  await act(() => wait(1000));
  expect(viewer).not.toHaveBeenCalled();

  await goBack();
  await waitFor(() => expect(viewer).toHaveBeenCalledTimes(1));
});
