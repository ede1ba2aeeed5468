/*
 * Runs the saved trip's screen against a sandboxed back end, and `describeSavedTrip` once by
 * itself. The screen tests open the route as a certain person, press what a user would press, and
 * then check the texts, the toasts or the bodies of the requests. Together they cover a costing
 * that fails and is tried again, choices made on the itinerary while this screen lies beneath it,
 * and a trip that the person may not see.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';
import { getLocaleStringGlobal } from '#/foundation/utils/getLocaleStringGlobal';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

import { describeSavedTrip } from './describeSavedTrip';

const itineraryId = 'kabir-saved-stale';

test('a stale price is renewed, also after a failure', async () => {
  // The time is passed as text, as a link may bring it. It is half an hour before midnight in UTC,
  // so a label made in a time zone further east would show 6 March and fail the test.
  await openRoute('NotificationDetails', {
    as: 'kabir',
    params: { itineraryId, costedDateMillis: String(Date.UTC(2024, 2, 5, 23, 30)) },
    before: () => sandbox.world.savedItineraries.setCostingPolls(0),
  });
  await screen.findByText('The price has expired.');
  await screen.findByText('PRICE AS ON 05 Mar 2024 | 11:30 pm');

  // Only the next costing fails. The button must come back afterwards, because the price is still
  // stale, and the second press must succeed.
  sandbox.nextAnswer('itinerary/:itineraryId/calculateCost', 'fail');
  fireEvent.press(screen.getByText('Get latest cost'));
  await waitFor(() => expect(JSON.stringify(shownToasts)).toContain('Unable to fetch updated cost!'));

  fireEvent.press(await screen.findByText('Get latest cost'));
  await screen.findByText('You have the latest price.', {}, { timeout: 15_000 });
  expect(screen.queryByText(/Get latest cost|05 Mar 2024/)).toBeNull();
});

test('what was chosen on the itinerary since is shown, and costed again', async () => {
  const { savedItineraries, people, clock } = sandbox.world;
  const draft = savedItineraries.one(people.kabir, itineraryId);
  // The trip departs on day 45 at first. The 20th of the month after that is what the presses on
  // "Next month" and "20" pick below.
  const chosenDay = dayjs.utc(clock.day(45)).add(1, 'month').date(20);
  const params = {
    itineraryId,
    departureCity: 'Mumbai',
    departureDateMillis: clock.day(45),
    costedDateMillis: clock.day(-17),
  };
  await openRoute('NotificationDetails', {
    as: 'kabir',
    params,
    before: () => savedItineraries.setCostingPolls(0),
  });
  await press('View itinerary', 'View latest price');
  await press(/^2 pax - /, 'Next month', '20', 'Chennai, IN', 'Add Room', 'Next');
  await screen.findByText(/^4 pax - /);

  // The details are held back, so the button is pressed while the screen still has the trip from
  // before the choice. The costing has to wait for the new details instead of using the old ones.
  const answer = sandbox.holdAnswer('itinerary/:itineraryId/details');
  await goBack();
  await press('Get latest cost');
  await act(async () => answer());
  await screen.findByText(/^Chennai/);
  screen.getByText(chosenDay.format('DD MMM YYYY'));
  screen.getByText(/^4 adults/);
  screen.getByText(
    getLocaleStringGlobal({ amount: savedItineraries.detailsOf(draft).itinerary.totalCost ?? NaN }),
  );
  screen.getByText(new RegExp(`^PRICE AS ON ${dayjs.utc().format('DD MMM YYYY')}`));

  await goBack();
  // The old parameters are passed once more. They still name Mumbai, so Chennai and the chosen day
  // must win over them, and the label must be a bare "PRICE" although a costing date is passed.
  await goTo('NotificationDetails', params);
  await screen.findByText(/^Chennai/);
  screen.getByText(chosenDay.format('DD MMM YYYY'));
  screen.getByText('PRICE');

  savedItineraries.goStale(draft);
  await press('View itinerary');
  await goBack();
  await press('Get latest cost');
  await screen.findByText('You have the latest price.', {}, { timeout: 15_000 });
  const choice = {
    departureDate: chosenDay.format('DD/MMM/YYYY'),
    departureAirport: 'MAA',
    hotelGuestRoomConfigurations: { length: 2 },
  };
  // The first costing is skipped. Exactly two must follow, both with the chosen day, airport and
  // number of rooms.
  expect(bodiesSentTo('calculateCost').slice(1)).toMatchObject([
    { costingConfig: choice },
    { costingConfig: choice },
  ]);
});

test('somebody else’s itinerary leads back', async () => {
  await openRoute('NotificationDetails', { as: 'meera', params: { itineraryId } });
  // The first load fails, so there is no trip to show and the screen goes back to the one beneath
  // it.
  await waitFor(() => expect(currentRoute()?.name).toBe('Splash'));
  expect(JSON.stringify(shownToasts)).toContain('Unable to retrieve Itinerary info');
});

test('guests are counted over all rooms, a discount of 0 is none, and a long title is cut', () => {
  const { savedItineraries, people } = sandbox.world;
  const record = savedItineraries.show(people.kabir, itineraryId);
  const hotelGuestRoomConfigurations = [
    { adultCount: 2, childAges: [4] },
    { adultCount: 1, childAges: [7, 9] },
  ];
  // The rooms add up to 2 + 1 adults and 1 + 2 children. The discounted price of 0 gives way to
  // the total of 900, and the 50 letters are cut to 42 and three dots. No departure time is
  // passed, so the text in `additionalData` is shown.
  const trip = describeSavedTrip(
    { itineraryId, title: 'x'.repeat(50), additionalData: { departureDate: 'In May' } },
    new ItineraryViewModel({
      ...record,
      itinerary: { ...record.itinerary, discountedPrice: 0, totalCost: 900 },
      costingConfiguration: { ...record.costingConfiguration!, hotelGuestRoomConfigurations },
    }),
  );
  expect(trip).toMatchObject({
    title: `${'x'.repeat(42)}...`,
    departureDate: 'In May',
    roomText: '3 adults , 3 children',
    priceText: expect.stringMatching(/^₹900/),
  });
});
