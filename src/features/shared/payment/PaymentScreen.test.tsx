/*
 * Drives the payment screen through the app's real routes, with page events and back presses fired
 * by hand, and judges by the current route and the visible text. The tests open it as the same
 * user, with a half payment and an empty script.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { navigateByName } from '#/foundation/navigation/navigationService';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';

const payment = { itineraryId: 'meera-some-day', paymentOptionType: 'SHARE_50' };
const params = { payment, paymentScript: '' };
const open = () => openRoute('PaymentScreen', { as: 'meera', params });
/**
 * The async `act` lets state changes and promises that follow from the event settle before the
 * next expectation.
 */
const happenOnPage = (event: string, url?: string) =>
  act(async () => fireEvent(screen.getByLabelText('Payment page'), event, url));

test('a page that failed shows the way out until another has loaded', async () => {
  await open();
  await happenOnPage('error');
  expect(screen.getByText(/please don’t pay again/)).toBeOnTheScreen();
  await happenOnPage('load');
  expect(screen.queryByText(/please don’t pay again/)).toBeNull();

  await happenOnPage('error');
  await press('Go back');
  expect(currentRoute().name).toBe('Splash');
});

// Without a URL the screen still has focus when "Leave" is pressed, so it goes back to Splash.
// With the failure URL the result has replaced it while the dialog was open, and the late "Leave"
// must not close that result.
test.each([
  ['leaves', undefined, 'Splash'],
  ['stays on a result that came meanwhile', 'https://shop.example/payment/failure', 'PaymentFailure'],
])('the back button asks first, and whoever then says "Leave" %s', async (_, outcomeUrl, route) => {
  await open();
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(currentRoute().name).toBe('PaymentScreen');

  if (outcomeUrl) await happenOnPage('urlChange', outcomeUrl);
  const leave = shownDialogs[0]?.buttons.find(({ text }) => text === 'Leave');
  await act(async () => leave?.onPress?.());
  expect(currentRoute().name).toBe(route);
});

// The home tab already lies below the payment here. Were the link to go back to it, the payment
// screen would be gone and the last step back couldn't find it.
test('a link to the home closes no payment', async () => {
  await openRoute('ExploreTab', { as: 'meera' });
  await goTo('PaymentScreen', params);
  await act(async () => navigateByName('ExploreTab'));
  expect(currentRoute().name).toBe('ExploreTab');
  await goBack();
  expect(currentRoute().name).toBe('PaymentScreen');
});
