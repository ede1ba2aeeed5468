import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { navigateByName, navigateTo } from '#/foundation/navigation/navigationService';
import { resetTo } from '#/foundation/navigation/resetActions';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { enter, press, pressButton } from '#tests/controls';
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

const back = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

describe('a link to the home’s tabs', () => {
  test('opens a home above a review that was begun, and returns to the first one once that is empty', async () => {
    await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
    await goTo('AgentFeedback', { fbType: 'VISA_OWNER' });
    await enter('Write review', 'Slow');
    await act(async () => navigateByName('Bookings'));
    expect(currentRoute().name).toBe('Bookings');

    // By way of the first tab
    await back();
    await back();
    expect(screen.getByDisplayValue('Slow')).toBeOnTheScreen();
    await act(async () => navigateByName('PackingChecklist'));
    await goTo('Tools');
    expect(openRouteNames()).toHaveLength(5);
    await goTo('About');
    await act(async () => navigateByName('Bookings'));
    expect(openRouteNames()).toHaveLength(5);

    for (let step = 0; step < 3; step += 1) await back();
    await enter('Write review', '');
    await act(async () => navigateByName('Bookings'));
    expect(openRouteNames()).toEqual(['Splash', 'BookedItineraryTabs']);
  });

  test('keeps the review when a page that a link has opened leads home', async () => {
    await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
    await goTo('AgentFeedback', { fbType: 'VISA_OWNER' });
    await enter('Write review', 'Slow');
    await act(async () => navigateByName('TestimonialTermsAndCondition'));
    await goTo('TestimonialUploadSuccess');
    await press('Back to Home');
    expect(currentRoute().name).toBe('TripFeedHome');
    expect(openRouteNames()).toContain('AgentFeedback');
    expect(openRouteNames()).not.toContain('TestimonialUploadSuccess');
  });

  test('keeps the review when the second home leads to a menu that is open beneath it', async () => {
    await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
    await goTo('UltimateMenu');
    await goTo('AgentFeedback', { fbType: 'VISA_OWNER' });
    await enter('Write review', 'Slow');
    await act(async () => navigateByName('Bookings'));
    await pressButton('Menu');
    expect(currentRoute().name).toBe('UltimateMenu');
    expect(openRouteNames()).toContain('AgentFeedback');
  });

  test.each([
    ['JournalTextEditor', {}, 'Give your post a heading...'],
    ['ContactUs', { type: 'Others' }, 'Type your message here...'],
    ['TicketsConversation', { ticketId: '1' }, 'Type your message here...'],
  ] as const)('keeps what is written in %s', async (name, params, field) => {
    await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
    await goTo(name, params);
    await enter(field, 'By the lake');
    await act(async () => navigateByName('Bookings'));
    expect(currentRoute().name).toBe('Bookings');
    expect(openRouteNames()).toContain(name);
  });

  test('keeps a story that was begun out of another day of the journal', async () => {
    await openRoute('Support', { as: 'meera', trip: 'meera-europe' });
    await goTo('JournalTextEditor', { activePage: '10_1_1' });
    await enter('Give your post a heading...', 'By the lake');
    await act(async () => navigateByName('Bookings'));
    await goTo('JournalTextEditor', { activePage: '12_3_8' });
    expect(await screen.findByPlaceholderText('Give your post a heading...')).toHaveDisplayValue('');
  });

  test('keeps the edits of a route', async () => {
    await openRoute('ExploreTab', { as: 'kabir' });
    await goTo('Itinerary', { itineraryId: 'kabir-saved-europe' });
    await press(/^Paris, Lucerne, Rome/);
    await pressButton('Remove Lucerne');
    await act(async () => navigateByName('ExploreTab'));
    expect(currentRoute().name).toBe('ExploreTab');
    await back();
    expect(screen.getByText('Save')).toBeOnTheScreen();
  });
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
