import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN_REQUEST_CALLBACK_OTP } from '#/foundation/constants/routeNames';
import { isGuest, isLoggedIn } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

import type { RequestCallbackOtpParams } from './RequestCallbackOtpScreen';

const filledIn = (): RequestCallbackOtpParams => ({
  countryPhoneCode: '+91',
  mobileNumber: sandbox.world.people.meera.mobileNumber,
  name: 'Meera',
  email: 'meera@example.com',
  canSendWhatsAppMessages: true,
  preferredTime: 1,
  pageUrl: '',
  leadSource: { deviceType: 'Android OS', previous_screen: '', current_screen: '' },
});

/** Any screen will do in the form's place. */
const FORM = 'About';

async function openFromForm() {
  await openRoute(FORM);
  await goTo(SCREEN_REQUEST_CALLBACK_OTP, filledIn());
  await waitFor(() => expect(sandbox.requests.at(-1)).toMatchObject({ path: 'user/otplogin', status: 200 }));
}

function verify(code: string) {
  fireEvent.changeText(screen.getByLabelText('One-time password'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Verify User' }));
}

test('the right code after a wrong one books the call, signs the guest in and closes the form', async () => {
  await openFromForm();
  verify('111111');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Invalid OTP' }]));
  verify('123456');
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(await isLoggedIn()).toBe(true);
  await waitFor(() => expect(shownDialogs).toHaveLength(2));
  // The next start opens the trip that is under way.
  await waitFor(() => expect(rootStore.yourBookingsStore.hasUpcomingItineraries).toBe(true));
});

test('a call that was booked beneath a message’s page isn’t asked for again', async () => {
  await openFromForm();
  const answer = sandbox.holdAnswer('itinerary/requestcallbackuser');
  verify('123456');
  await goTo('LoyaltyCoin');
  answer();
  await waitFor(() => expect(rootStore.yourBookingsStore.hasUpcomingItineraries).toBe(true));
  expect(currentRoute().name).toBe('LoyaltyCoin');
  await goBack();
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
});

test('the wait for another password is over after a while in another app', async () => {
  await openFromForm();
  await screen.findByText('Resend OTP in 29 sec');
  const away = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  await press('Resend OTP ');
  await screen.findByText(/^Resend OTP in \d+ sec/);
  expect(requestsTo('user/otplogin')).toHaveLength(2);
  away.mockRestore();
});

test('without a session in the reply the guest stays one, and the form stays open', async () => {
  await openFromForm();
  sandbox.nextAnswer('itinerary/requestcallbackuser', { status: 'SUCCESS', data: {} });
  verify('123456');
  await waitFor(() => expect(currentRoute().name).toBe(FORM));
  expect(await isGuest()).toBe(true);
  expect(shownToasts).toEqual(['Login Failed']);
});
