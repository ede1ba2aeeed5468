/*
 * Renders the summary screen against a sandboxed server and a fake navigator. The tests cover
 * costing a package or a stale itinerary, opening the PDF, and a failed load. The navigator, the
 * sandbox and the list of toasts are shared by the tests, so they are reset before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { openBrowserAsync } from 'expo-web-browser';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { ItinerarySummaryScreen } from './ItinerarySummaryScreen';

jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));
// The mock records the address it is given, which the PDF test reads back and fetches.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

// No route leads to this screen, so the test stands in for the navigator.
const navigator = { navigate: jest.fn(), dispatch: jest.fn(), goBack: jest.fn() };

beforeEach(async () => {
  jest.clearAllMocks();
  updateStoreService(rootStore);
  updateNavigationService({ current: navigator });
  sandbox.reset();
  sandbox.world.savedItineraries.setCostingPolls(0);
  // Emptied in place, because the array is imported and the toast helper goes on filling the same
  // one.
  shownToasts.length = 0;
  // The user has to be signed in, or the price button would lead to the login screen instead of
  // GCM.
  await registerTokenV2(sandbox.world.people.kabir.token);
});

// The two cases take the two branches of the screen's costing: a slug without an id makes a copy
// of the package, and an id recosts the itinerary itself.
it.each([
  ['a package', { slug: 'paris-for-two' }],
  ['a stale itinerary', { itineraryId: 'kabir-saved-stale' }],
])('has %s costed, and then offers to book it', async (_, props) => {
  render(<ItinerarySummaryScreen {...props} />);
  fireEvent.press(await screen.findByText('Get latest price'));
  expect(screen.queryByText('Book now')).toBeNull();

  // Set up before the form is submitted, so the costing cannot finish until `endCosting` is
  // called. Otherwise the loading text might be gone before the test looks for it.
  const endCosting = sandbox.holdAnswer('itinerary/:id/checkCostingStatus');
  await waitFor(() =>
    expect(navigator.navigate).toHaveBeenCalledWith('GCM', expect.anything(), { pop: false }),
  );
  // Stands in for the trip-details screen by calling the `onSubmit` that was passed as a parameter
  // of the first navigation. `act` lets the resulting state updates settle.
  await act(async () =>
    navigator.navigate.mock.calls[0][1].onSubmit({
      departureDate: dayjs().add(60, 'day').format('DD/MMM/YYYY'),
      departureAirport: 'BOM',
      hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
    }),
  );
  await screen.findByText('Fetching the best price for you!');
  endCosting();
  await screen.findByText('Download PDF');

  // The failure is arranged before the press that sends the request, and the toast shows that it
  // was handled.
  sandbox.nextAnswer('itinerary/magiclink', 'fail');
  fireEvent.press(screen.getByText('Book now'));
  await waitFor(() => expect(shownToasts).toEqual(['Unable to open Itineary']));
  expect(sandbox.requests).toContainEqual(expect.objectContaining({ path: 'mobile/pelmar/call-notes' }));
});

it('opens the itinerary’s PDF', async () => {
  render(<ItinerarySummaryScreen itineraryId="kabir-saved-europe" sectionName="Saved" />);
  fireEvent.press(await screen.findByText('Download PDF'));

  await waitFor(() => expect(openBrowserAsync).toHaveBeenCalled());
  // Fetching the opened address proves that it leads to a PDF, not merely that some link was
  // opened.
  const pdf = await fetch(jest.mocked(openBrowserAsync).mock.calls[0]![0]);
  expect(pdf.headers.get('Content-Type')).toBe('application/pdf');
  expect(recordEvent).toHaveBeenCalledWith(
    'Itinerary_Download_PDF',
    expect.objectContaining({ title: 'Paris to Rome', sectionName: 'Saved', nights: 7 }),
  );
});

it('says so and goes back when the itinerary can’t be loaded', async () => {
  render(<ItinerarySummaryScreen itineraryId="nobodys" />);
  // The screen shows its toast before it goes back, so once `goBack` has been called the toast can
  // be checked without waiting.
  await waitFor(() => expect(navigator.goBack).toHaveBeenCalled());
  expect(shownToasts).toEqual(['Unable to retrieve Itinerary info']);
});
