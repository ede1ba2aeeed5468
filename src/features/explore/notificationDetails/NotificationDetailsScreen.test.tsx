import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { describeSavedTrip } from './describeSavedTrip';

const itineraryId = 'kabir-saved-stale';

test('a stale price is renewed, also after a failure', async () => {
  await openRoute('NotificationDetails', {
    as: 'kabir',
    params: { itineraryId, costedDateMillis: String(Date.UTC(2024, 2, 5, 23, 30)) },
    before: () => sandbox.world.savedItineraries.setCostingPolls(0),
  });
  await screen.findByText('The price has expired.');
  await screen.findByText('PRICE AS ON 05 Mar 2024 | 11:30 pm');

  sandbox.nextAnswer('itinerary/:itineraryId/calculateCost', 'fail');
  fireEvent.press(screen.getByText('Get latest cost'));
  await waitFor(() => expect(JSON.stringify(shownToasts)).toContain('Unable to fetch updated cost!'));

  fireEvent.press(await screen.findByText('Get latest cost'));
  await screen.findByText('You have the latest price.', {}, { timeout: 15_000 });
  expect(screen.queryByText(/Get latest cost|05 Mar 2024/)).toBeNull();
});

test('somebody else’s itinerary leads back', async () => {
  await openRoute('NotificationDetails', { as: 'meera', params: { itineraryId } });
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
