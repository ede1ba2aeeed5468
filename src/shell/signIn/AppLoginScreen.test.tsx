/*
 * Walks through signing in as a user would, from a phone number or e-mail to the one-time password
 * and on to the screen that follows. A sandbox back end answers; the tests can make a reply fail,
 * replace it or hold it back to set up a particular order of events. The device ID and the reader
 * of text messages are mocked. The tests then check the current route, the stored session and the
 * requests sent, including what must not be sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { isGuest, readSession } from '#/foundation/session/sessionCredential';
import type * as DeviceFacts from '#/platform/device/deviceFacts';
import { readItem, writeItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { enter, press, pressButton, pressShownButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

import type { AppLoginParams } from './AppLoginScreen';

// Spreads the real module so that just the device ID is fixed.
jest.mock('#/platform/device/deviceFacts', () => ({
  ...jest.requireActual<typeof DeviceFacts>('#/platform/device/deviceFacts'),
  getUniqueId: async () => 'phone',
}));

/**
 * The listener that the screen has registered, or undefined while there is none. Tests call it to
 * pretend that a text message has arrived.
 */
let readMessage: ((text: string) => void) | undefined;
jest.mock('#/platform/device/smsReader', () => ({
  async onSms(tell: (text: string) => void) {
    readMessage = tell;
    // Unsubscribing clears the listener, so a message sent afterwards reaches nobody.
    return () => {
      readMessage = undefined;
    };
  },
}));

const screenName = () => currentRoute().name;

/**
 * Opens `About` first, so that there is a screen below the sign-in to return to.
 */
async function openLogin(params?: AppLoginParams) {
  await openRoute('About');
  await goTo('AppLogin', params);
}

/**
 * Matches the heading by its common part, so it serves for a number and for an e-mail.
 */
const passwordPage = () => screen.findByText(/Let’s verify your/);

/**
 * The sandbox accepts 123456; a test that needs a wrong code passes 111111.
 */
async function verify(code: string) {
  await enter('One-time password', code);
  fireEvent.press(await screen.findByRole('button', { name: 'Verify' }));
}

/**
 * Asks the sign-in to return to the screen it was opened from, which is `About` after `openLogin`.
 */
const comeBack = { passThrough: { params: { goToPrevScreen: true } } };

// Sets India before each test, because one of them switches to Sweden and the store is shared.
beforeEach(() => rootStore.deviceLocaleStore.updateDeviceLocale('in'));

test('a traveller corrects a wrong code and finds all trips', async () => {
  await openLogin();
  await enter('Mobile number', '9000000001');
  await passwordPage();
  await verify('111111');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Invalid OTP' }]));
  // Presses the dialog's first button by hand, as the dialog is recorded and not drawn.
  act(() => shownDialogs[0]?.buttons[0]?.onPress?.());

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('YourBookings'));
  // The session keeps the token as the password, under the fixed user name "jwt".
  expect(await readSession()).toEqual({ username: 'jwt', password: sandbox.world.people.meera.token });
});

test('a new user from abroad gives a name, and is back where they were', async () => {
  await openLogin(comeBack);
  pressShownButton('Country code +91');
  await enter('Search...', 'swe');
  fireEvent.press(screen.getByText('Sweden'));
  await enter('Mobile number', '70 123 45 67');
  // With a foreign country code, entering the number sends nothing by itself; "Continue" does.
  expect(requestsTo('user/otplogin')).toHaveLength(0);
  pressShownButton('Continue');
  await screen.findByLabelText('Name');
  pressShownButton('Continue');
  // Still the one request from before: "Continue" without a name must not send another.
  expect(requestsTo('user/otplogin')).toHaveLength(1);
  await enter('Name', 'Astrid');
  pressShownButton('Continue');
  await passwordPage();

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('About'));
  // The spaces typed in the number are gone by the time it is stored.
  expect(sandbox.world.people.byPhone('+46', '701234567')?.name).toBe('Astrid');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('LOGIN');
});

test('whatever fails can be tried again, and the guest stays a guest until it works', async () => {
  await openLogin(comeBack);
  sandbox.nextAnswer('user/otplogin', 'fail');
  await enter('Mobile number', '9000000001');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ message: 'Network Request Failed...' }]));
  // The number is still in its field, so trying again takes no more than the button.
  pressShownButton('Continue');
  await passwordPage();

  // Two ways to fail: the request itself, and a reply that says VERIFIED but carries no session
  // data.
  for (const answer of ['fail', { status: 'VERIFIED', data: {} }] as const) {
    sandbox.nextAnswer('user/verifyotplogin', answer);
    await verify('123456');
    await waitFor(() => expect(shownToasts).toEqual(['Login Failed']));
    expect(await isGuest()).toBe(true);
    // Empties the shared list in place, so that the next round sees its own toast alone.
    shownToasts.length = 0;
  }
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('About'));
});

test('only the last number counts, and a second press sends nothing', async () => {
  await openLogin();
  const answer = sandbox.holdAnswer('user/otplogin');
  await enter('Mobile number', '9000000001');
  // The ten digits have already sent the request; submitting the field as well must not send a
  // second.
  fireEvent(screen.getByLabelText('Mobile number'), 'submitEditing');
  await waitFor(() => expect(requestsTo('user/otplogin')).toHaveLength(1));

  // Takes one digit away while the reply is held, so the reply belongs to a number that is no
  // longer in the field.
  await enter('Mobile number', '900000000');
  answer();
  // Gives the late reply time to open the password page, which it must not do.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(requestsTo('user/otplogin')).toHaveLength(1);
  expect(screen.queryByLabelText('One-time password')).toBeNull();
});

test('going back leads through the pages and then out', async () => {
  // With this parameter a page for choosing a language comes between the name and the password.
  await openLogin({ selectPreferredLanguage: true });
  await enter('Mobile number', '9876543210');
  await screen.findByLabelText('Name');
  await enter('Name', 'Ravi');
  pressShownButton('Continue');
  fireEvent.press(await screen.findByText('Hindi'));
  await passwordPage();

  // From the password back to the language, and from there to the number, with the name still
  // filled in.
  await goBack();
  expect(screen.getByText(/BEFORE ENTERING OTP/)).toBeVisible();
  await goBack();
  expect(screen.getByLabelText('Name')).toHaveProp('value', 'Ravi');

  // This number belongs to a known user, so neither name nor language is asked for. Two steps back
  // are then enough: to the number, and out.
  await enter('Mobile number', '9000000001');
  await screen.findByText('Hey! Let’s verify your number');
  await goBack();
  await goBack();
  expect(screenName()).toBe('About');
});

// The code is the first six digits of an unbroken run: eight digits are cut to six, while "123
// 456" has no run long enough.
test.each([
  ['123456 is your code', '123456'],
  ['Your code: 12345678', '123456'],
  ['Your code: 123 456', ''],
])('of the message "%s" the code is "%s"', async (message, code) => {
  // Opens straight on the password page, with the number already given.
  await openLogin({ defaultValue: { page: 'otpView', phoneNumber: '9000000001' } });
  await screen.findByText('Hang tight! Fetching OTP for you');
  act(() => readMessage?.(message));
  expect(screen.getByLabelText('One-time password')).toHaveProp('value', code);
  expect(Boolean(screen.queryByRole('button', { name: 'Verify' }))).toBe(code !== '');
});

test('a password that comes late is filled in, and so is the next one', async () => {
  // With `advanceTimers` the fake clock also moves along with real time, so the awaited queries
  // can still finish.
  jest.useFakeTimers({ advanceTimers: true });
  await openLogin({ defaultValue: { page: 'otpView', phoneNumber: '9000000001' } });
  await screen.findByText('Hang tight! Fetching OTP for you');
  // After 31 seconds without a message the button is there for typing the code by hand, yet the
  // reader must still be listening.
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  expect(screen.getByRole('button', { name: 'Verify' })).toBeOnTheScreen();
  act(() => readMessage?.('111111 is your code'));
  expect(screen.getByLabelText('One-time password')).toHaveProp('value', '111111');

  // The trailing space is part of the button's label. The second code has to replace the first in
  // the field.
  await press('Resend OTP ');
  act(() => readMessage?.('222222 is your code'));
  expect(screen.getByLabelText('One-time password')).toHaveProp('value', '222222');
  // The tests that follow wait in real time again.
  jest.useRealTimers();
});

test('abroad a new user signs up by e-mail, and who has sent them is thanked', async () => {
  // The slash in the ID and the "&" in the name below would break the URL if they were put in
  // unescaped.
  await writeItem('IS_REFERRAL_USER', JSON.stringify({ referrerUserId: 'a/b', campaign: 'friends' }));
  // With Sweden as the locale the screen asks for an e-mail in place of a number.
  rootStore.deviceLocaleStore.updateDeviceLocale('se');
  await openLogin(comeBack);
  await enter('Email ID', 'olga@example.com');
  pressShownButton('Continue');
  await screen.findByLabelText('Name');
  await enter('Name', 'Olga & Co');
  pressShownButton('Done');
  await passwordPage();
  expect(requestsTo('user/homePage/signup')).toMatchObject([
    { body: { leadSource: { utm_campaign: 'friends' } } },
  ]);
  // The slash arrives as %2F, so the ID stays one segment of the path, and the name arrives whole.
  expect(requestsTo('user/rewards/a%2Fb/app/loyalty')).toMatchObject([
    { query: { customerName: 'Olga & Co' } },
  ]);
  // The stored referral is removed once used, so it can't count for a later sign-up.
  await waitFor(async () => expect(await readItem('IS_REFERRAL_USER')).toBeNull());

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('About'));
});

test('what the user had begun goes on, and going back from there leads past the sign-in', async () => {
  // Stands for what the user was about to do when asked to sign in; it runs after the login.
  const callback = () => navigateTo('YourBookings');
  await openLogin({ passThrough: { callback } });
  await enter('Mobile number', '9000000001');
  await passwordPage();
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('YourBookings'));
  // One step back reaches `About`, so the sign-in is no longer among the open screens.
  await goBack();
  expect(screenName()).toBe('About');
});

test('a traveller whose only trip cannot be opened lands on the explore tab', async () => {
  await openLogin();
  await enter('Mobile number', '9000000003');
  await passwordPage();
  // The login succeeds, but the details of the trip it would open can't be fetched.
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('ExploreTab'));
});

test('who signs in after somebody else finds nothing of theirs', async () => {
  // Starts with the first user's trip selected, so there is something that could be left over for
  // the second.
  await openRoute('AppLogin', { as: 'meera', trip: 'meera-europe' });
  expect(rootStore.itineraries.selectedItineraryId).toBe('meera-europe');
  await enter('Mobile number', '9000000002');
  await passwordPage();
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('ExploreTab'));
  // An empty ID means that no trip is selected.
  expect(rootStore.itineraries.selectedItineraryId).toBe('');
});

test('who signs in over an open session returns only to their own pages', async () => {
  // Opens the sign-in on top of whatever is open, where `openLogin` would start again from
  // `About`.
  const signInAs = async (mobileNumber: string) => {
    await goTo('AppLogin', comeBack);
    await enter('Mobile number', mobileNumber);
    await passwordPage();
    await verify('123456');
  };
  await openRoute('TravellerProfile', { as: 'meera' });
  // The same user signs in again, so the page beneath is still theirs and they return to it.
  await signInAs('9000000001');
  await waitFor(() => expect(screenName()).toBe('TravellerProfile'));

  // Holding the list of trips makes the moment between login and next screen visible.
  const answer = sandbox.holdAnswer('mobile/yourtrips');
  await signInAs('9000000002');
  await screen.findByText(/Wohoo!/);
  // Already at this point the former user's profile must be gone, although `goToPrevScreen` was
  // asked for.
  expect(openRouteNames()).toEqual(['AppLogin']);
  answer();
  await waitFor(() => expect(screenName()).toBe('ExploreTab'));
});

test('the device is registered for the new session even when the old one would not let it go', async () => {
  await openLogin(comeBack);
  await enter('Mobile number', '9000000001');
  await passwordPage();
  // Puts the token in the store directly, so the failure set up next is kept for the sign-in.
  rootStore.appState.pushTokens = { deviceToken: 'phone' };
  sandbox.nextAnswer('mobile/devicetoken', 'fail');
  await verify('123456');
  // Being a new session's matter, registration must go ahead after the failed request.
  await waitFor(() => expect([...sandbox.world.people.meera.deviceTokens]).toEqual(['phone']));
});

test('the device is registered for the new session when that of the guest was still under way', async () => {
  await openLogin(comeBack);
  await enter('Mobile number', '9000000001');
  await passwordPage();
  sandbox.nextAnswer('mobile/devicetoken', { status: 'SUCCESS' });
  // Keeps the guest's registration waiting until the login is over; its reply arrives last and
  // must not stand in for the user's own.
  const answer = sandbox.holdAnswer('mobile/devicetoken');
  rootStore.appState.setPushTokens('phone');
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('About'));
  answer();
  await waitFor(() => expect([...sandbox.world.people.meera.deviceTokens]).toEqual(['phone']));
});

// "0900000000" has ten characters but just nine digits after the leading 0, so it must not be sent
// yet. The eleventh character completes the number.
test.each([
  ['pasted with its calling code', ['+91 90000 00001']],
  ['typed with its leading 0', ['0900000000', '09000000001']],
])('an Indian number that is %s is sent without it', async (_, texts) => {
  await openLogin();
  for (const text of texts) await enter('Mobile number', text);
  await passwordPage();
  expect(shownToasts).toEqual([]);
  // The expected list has one entry, and the lengths have to match, so this also rules out an
  // early request.
  expect(requestsTo('user/otplogin')).toMatchObject([
    { body: { countryPhoneCode: '+91', mobileNumber: '9000000001' } },
  ]);
});

test('a number from abroad is sent only with "Continue"', async () => {
  await openLogin();
  // The pasted calling code switches the country from +91 to +49.
  await enter('Mobile number', '+49 7612 345678');
  // Ten digits would be sent at once for India. Abroad, numbers differ in length, and this one
  // still lacks a digit.
  await enter('Mobile number', '1761234567');
  await enter('Mobile number', '17612345678');
  pressShownButton('Continue');
  await screen.findByLabelText('Name');
  expect(requestsTo('user/otplogin')).toMatchObject([
    { body: { countryPhoneCode: '+49', mobileNumber: '17612345678' } },
  ]);
});

// Two ways on from the login, back to the previous screen or to a given target; the upcoming trips
// have to be looked up in both.
test.each([comeBack, { resetTarget: 'SavedItineraries' } as const])(
  'after a sign-in with %j the next start knows of the trip',
  async (params) => {
    await openLogin(params);
    await enter('Mobile number', '9000000001');
    await passwordPage();
    await verify('123456');
    await waitFor(() => expect(rootStore.yourBookingsStore.hasUpcomingItineraries).toBe(true));
  },
);

// `CheckList` opens as asked, whereas `Story` ends at the bookings. In both cases the next trip
// gets selected.
test.each([
  { screenName: 'CheckList', opened: 'CheckList' },
  { screenName: 'Story', opened: 'YourBookings' },
])(
  'a link to $screenName leads on after the login, about the next trip',
  async ({ screenName: link, opened }) => {
    await openLogin({ deeplink: true, passThrough: { screenName: link, params: {} } });
    await enter('Mobile number', '9000000001');
    await passwordPage();
    await verify('123456');
    await waitFor(() => expect(screenName()).toBe(opened));
    expect(rootStore.itineraries.selectedItineraryId).toBe('meera-europe');
  },
);

test('a guest who signs in for the account is led there, and finds it complete when it comes late', async () => {
  // The overlays are needed because the guest is asked to log in there, before the sign-in screen
  // opens.
  await openRoute('About', { withOverlays: true });
  act(() => deepLinkRouter('EditTravellerProfile', { authenticatedScreen: true }));
  await pressButton('Log in or Sign up');
  await enter('Mobile number', '9000000001');
  await passwordPage();
  // Keeps the user's details back, so the account screen opens before the store has them.
  const answer = sandbox.holdAnswer('user/getUserDetails');
  await verify('123456');
  await arriveAt('EditTravellerProfile');
  answer();
  await screen.findByDisplayValue('Meera Nair');
  // The form must have started anew with the details. One that still held empty values would
  // differ from the store and offer to save them.
  expect(screen.queryByText('Save')).toBeNull();
});
