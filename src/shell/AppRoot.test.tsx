import { act, configure, render, waitFor } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { navigateBack } from '#/foundation/navigation/navigationService';
import { logout } from '#/foundation/session/logout';
import { isGuest, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { readItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { AppRoot } from './AppRoot';

// Each screen's code is compiled when it first opens.
jest.setTimeout(60_000);
configure({ asyncUtilTimeout: 20_000 });

const isOpen = (route: string) =>
  waitFor(() => expect(rootStore.leadSourceStore.screenTrack.current_screen).toBe(route));

const openingLink =
  'https://www.quilmora.example/?screen=About&referralCode=AMIT&numberOfReferrals=&userId=amit%40home&campaign=Diwali%20sale';

it('opens with the link that started it, goes back through what was open, and begins anew after a logout', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(openingLink);
  render(<AppRoot />);
  await isOpen('About');
  expect(await readItem('IS_REFERRAL_USER')).toBe('{"referrerUserId":"amit@home","campaign":"Diwali sale"}');
  await waitFor(async () => expect(await isGuest()).toBe(true));

  // Neither a screen that isn't there nor a voucher that never had one takes the traveller away.
  act(() => deepLinkRouter('DealsTab'));
  act(() => deepLinkRouter('PassVoucher'));
  await isOpen('About');

  act(() => deepLinkRouter('AppLogin'));
  await isOpen('AppLogin');
  act(() => deepLinkRouter('About'));
  await isOpen('About');
  for (const beneath of ['AppLogin', 'About', 'PreTripIntro']) {
    act(navigateBack);
    await isOpen(beneath);
  }

  await registerTokenV2(sandbox.world.people.arjun.token);
  logout();
  await isOpen('AppLogin');
  await waitFor(async () => expect(await isGuest()).toBe(true));
});

it('opens the login when the session has run out, with nothing above it', async () => {
  const { kabir } = sandbox.world.people;
  await registerTokenV2(kabir.token);
  rootStore.yourBookingsStore._upcomingItineraries = sandbox.world.trips.listFor(kabir).UNCOMPLETED;
  rootStore.appOverlayStore.onWelcomeStoriesModalOpen('LOGIN');
  sandbox.nextAnswer('feedback/userState', 'expired');
  rootStore.leadSourceStore.setScreenTrack({ previous_screen: '', current_screen: '' });
  render(<AppRoot />);
  await isOpen('AppLogin');
  expect(rootStore.itineraries.selectedItineraryId).toBe('');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('');
});

it('listens for opened messages once, also when the phone has drawn it anew', async () => {
  const listeners = new Set<unknown>();
  const listen = jest.spyOn(Notifications, 'addNotificationResponseReceivedListener');
  listen.mockImplementation((listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });

  const { unmount } = render(<AppRoot />);
  await waitFor(() => expect(listen).toHaveBeenCalledTimes(1));
  // As after a change of the phone's text size or language.
  unmount();
  render(<AppRoot />);
  await waitFor(() => expect(listen).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(listeners.size).toBe(1));
});
