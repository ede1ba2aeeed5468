/*
 * Tests the way from a planned flight through its alternatives to the update. Most cases open the
 * listing by way of the detail screen and then look at the request bodies that reached the
 * sandbox, since filters are applied by the back end. Sorting happens on the device, so it is
 * checked on the prices shown and, for durations and departure times, on sortAlternateFlights
 * directly.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ComboFlightCosting } from '#/features/alternatives/Alternatives';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import type { CostedFlight } from '#/stores/records/Flight';
import { press } from '#tests/controls';
import { openItinerary, savedItinerary } from '#tests/openItinerary';
import { currentRoute, goTo } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

import { sortAlternateFlights } from './sortAlternateFlights';

jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

const ALTERNATES = 'flight/alternateflights';
/**
 * A function and not a constant, because the saved flight is a different one after an update.
 */
const presentFlight = () => savedItinerary().flightCostings!.costingById.flight_1!;

/**
 * Puts the changed flight into the next details answer as well as into the route. The listing
 * prefers the flight it finds in the itinerary, so a change in the route alone could go unnoticed.
 * The answer has to be set before the itinerary is opened, as that is what requests it.
 */
async function openListing(changes?: Partial<CostedFlight>) {
  const flightData = { ...presentFlight(), ...changes };
  const data = { ...savedItinerary(), flightCostings: { costingById: { flight_1: flightData } } };
  sandbox.nextAnswer('itinerary/:id/details', { status: 'SUCCESS', data });
  await openItinerary();
  await goTo('FlightDetail', { flightData });
  await press('Change flights');
  await screen.findByText('6 flights');
}

// A provider is sent for TRAVEL_DESK unless the flight is offline. The other two cases expect
// null.
test.each([
  [{ ourSourceProvider: 'TRAVEL_DESK' }, 'TRAVEL_DESK'],
  [{ ourSourceProvider: 'SKYPICKER' }, null],
  [{ ourSourceProvider: 'TRAVEL_DESK', offline: true }, null],
])('alternatives to a flight with %j are asked of the provider %s', async (flight, sourceProvider) => {
  const searches = () => bodiesSentTo(ALTERNATES);
  await openListing(flight);
  expect(searches()).toEqual([expect.objectContaining({ sourceProvider })]);
});

test('the filters that are applied go to the back end, and those that were given up do not', async () => {
  const searches = () => bodiesSentTo(ALTERNATES);
  await openListing();
  await press('All filters');
  await press('2');
  // Leaves the filters without applying them, so the 2 just pressed must not show up in the next
  // request.
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);

  await press('All filters');
  await press('No stops');
  await press('Departure time at BOM');
  await press('Night');
  await press('View results');

  await screen.findByText('1 flight');
  // One request is from opening the listing and one from View results. A third would mean that the
  // abandoned choice had been sent.
  expect(searches()).toHaveLength(2);
  expect(searches()[1]).toMatchObject({
    flightFiltersRequest: {
      includeNonStop: true,
      includeOneStop: false,
      includeTwoStops: false,
      onwardDepartureTimes: [{ flightStartTime: '1080', flightEndTime: '1440' }],
      returnDepartureTimes: [],
      includeAllTimings: false,
    },
  });
});

test('a filtered list stays sorted', async () => {
  await openListing();
  const prices = () => screen.getAllByText(/^₹[\d, ]+$/).map((text) => text.props.children as string);
  await press('Sort by');
  await press('High to Low');
  const sorted = prices();

  await press('All filters');
  await press('No stops');
  await press('View results');
  // Waits for the old count to go, as the unfiltered prices would otherwise be compared with
  // themselves.
  await waitFor(() => expect(screen.queryByText('6 flights')).toBeNull());

  // The expected order is the earlier sorted list cut down to the prices still shown. Filtering
  // keeps order, so this fails if the new answer is not sorted again.
  expect(prices()).toEqual(sorted.filter((price) => prices().includes(price)));
});

test('the cheapest flight lands a day later, and is only taken once that is confirmed', async () => {
  const updates = () => bodiesSentTo('flight/updateflight');
  await openListing();
  // Read before the update, because the request and the event must name the flight that was
  // replaced.
  const { costingId } = presentFlight();
  await press('Sort by');
  await press('Low to High');
  await press('Round trip');
  await screen.findAllByText(/ at Dubai/);
  // Each of the four legs is formatted as a trip with one route, so it says no stops even though
  // the journey has a layover.
  expect(screen.getAllByText(/^\d+h.*, no stops$/)).toHaveLength(4);

  await press('Add to trip');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Change in landing date')).not.toBeOnTheScreen());
  // Cancelling the sheet must not have sent an update.
  expect(updates()).toEqual([]);

  await press('Add to trip');
  await press('Confirm');
  await waitFor(() => expect(currentRoute().name).toBe('Itinerary'));
  expect(updates()).toEqual([
    expect.objectContaining({ tripIdentifiers: ['GC-541'], configKey: 'flight_1', costingId }),
  ]);
  expect(presentFlight().identifier).toBe('GC-541');
  expect(recordEvent).toHaveBeenCalledWith('App_Flight_Changed', {
    originalFlight: costingId,
    changedFlight: presentFlight().costingId,
  });
});

// As numbers, 9h 15m is 555 minutes, 11h 55m is 715 and 1d 2h is 1560, which gives the order 3, 2,
// 1. As texts, 11h 55m would come first and 9h 15m last. For departures the first time of a range
// counts: 23:05 leads the descending order, where 01:05 would have come last.
test.each([
  ['FLIGHT_TRAVEL_DURATION__asc', [3, 2, 1]],
  ['FLIGHT_DEPARTURE_TIME__desc', [1, 3, 2]],
])('%s sorts by numbers, not by texts', (option, order) => {
  // The cost is merely the position in the table, from 1 to 3, and serves to identify the flights
  // afterwards.
  const flights = [
    ['1d 2h', '23:05 - 01:05'],
    ['11h 55m', '06:40'],
    ['9h 15m', '10:00'],
  ].map(([totalDuration, departure], index) => ({
    cost: index + 1,
    flightCostingsList: [{ totalDuration } as CostedFlight],
    tripTimingsList: [[departure!]],
  })) satisfies ComboFlightCosting[];
  expect(sortAlternateFlights(flights, option).map(({ cost }) => cost)).toEqual(order);
});
