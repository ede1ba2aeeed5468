import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigateByName, navigateTo } from '#/foundation/navigation/navigationService';
import { resetTo } from '#/foundation/navigation/resetActions';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';

import { featureRoutes } from './allRoutes';

test('no two features list the same route in a stack', () => {
  const keys = featureRoutes.flatMap((routes) =>
    Object.entries(routes).flatMap(([stack, table]) =>
      Object.keys(table).map((key) => `${stack} ${key.split('/').at(-1)}`),
    ),
  );
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test('the name of a tab leads back to its tabs from a screen above them', async () => {
  await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
  await goTo('About');
  await goTo('Tools');
  expect(currentRoute().name).toBe('Tools');
  expect(openRouteNames()).toEqual(['Splash', 'BookedItineraryTabs']);
});

test('a tab of the booked trip opens the bookings for somebody without a trip', async () => {
  await openRoute('Bookings', { as: 'arjun' });
  expect(currentRoute().name).toBe('YourBookings');
});

test('"Start planning" opens the explore tab where no tabs are open', async () => {
  await openRoute('SavedItineraries', { as: 'arjun' });
  fireEvent.press((await screen.findAllByText('Start planning'))[0]!);
  await waitFor(() => expect(currentRoute().name).toBe('ExploreTab'));
});

test('a modal screen opens by its own name, and one that the app lacks opens nothing', async () => {
  await openRoute('About');
  await goTo('HotelVoucher', { orderId: 'Q1' });
  expect(currentRoute()).toEqual({ name: 'HotelVoucher', params: { orderId: 'Q1' } });
  await goBack();

  await act(async () => navigateByName('ModalStack', { screen: 'PassVoucher' }));
  await act(async () => navigateByName('PassVoucher'));
  expect(openRouteNames()).toEqual(['Splash', 'About']);
});

/** Never called: the type check fails when one of these is let through. */
export function wrongCalls(navigation: Navigation) {
  // @ts-expect-error -- no such route
  navigateTo('NoSuchScreen');
  // @ts-expect-error -- misspelt
  navigation.navigate('StoryScreen', { batchID: '1' });
  // @ts-expect-error -- needs parameters
  navigation.push('Promo');
  // @ts-expect-error -- takes none
  resetTo('About', { slug: 'bali' });
}
