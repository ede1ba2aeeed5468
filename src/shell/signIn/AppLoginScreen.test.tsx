import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { isGuest, readSession, registerTokenV2 } from '#/foundation/session/sessionCredential';
import type * as DeviceFacts from '#/platform/device/deviceFacts';
import { readItem, writeItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { AppLoginScreen, type AppLoginParams } from './AppLoginScreen';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

jest.mock('#/platform/device/deviceFacts', () => ({
  ...jest.requireActual<typeof DeviceFacts>('#/platform/device/deviceFacts'),
  getUniqueId: async () => 'phone',
}));

let readMessage: ((text: string) => void) | undefined;
jest.mock('#/platform/device/smsReader', () => ({
  async onSms(tell: (text: string) => void) {
    readMessage = tell;
    return () => {
      readMessage = undefined;
    };
  },
}));

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const screenName = () => navigation.getCurrentRoute()?.name;

const Other = () => <Text>Another screen</Text>;

async function openLogin(params?: AppLoginParams) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Itinerary" component={Other} />
        <Stack.Screen name="AppLogin" component={AppLoginScreen} />
        <Stack.Screen name="PreTripHomeTabs" component={Other} />
        <Stack.Screen name="YourBookings" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  updateNavigationService(navigation);
  await act(async () => navigation.navigate('AppLogin', params));
}

const enter = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const sent = (path: string) => sandbox.requests.filter((request) => request.path === path);

const passwordPage = () => screen.findByText(/Let’s verify your/);

async function verify(code: string) {
  enter('One-time password', code);
  fireEvent.press(await screen.findByRole('button', { name: 'Verify' }));
}

const comeBack = { passThrough: { params: { goToPrevScreen: true } } };

beforeAll(() => updateStoreService(rootStore));

beforeEach(async () => {
  sandbox.reset();
  shownDialogs.length = 0;
  shownToasts.length = 0;
  rootStore.deviceLocaleStore.updateDeviceLocale('in');
  rootStore.appOverlayStore.onWelcomeStoriesModalClose();
  await registerTokenV2(sandbox.world.people.addGuest().token, 'guest');
});

test('a traveller corrects a wrong code and finds all trips', async () => {
  await openLogin();
  enter('Mobile number', '9000000001');
  await passwordPage();
  await verify('111111');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Invalid OTP' }]));
  act(() => shownDialogs[0]?.buttons[0]?.onPress?.());

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('YourBookings'));
  expect(await readSession()).toEqual({ username: 'jwt', password: sandbox.world.people.meera.token });
});

test('a new user from abroad gives a name, and is back where they were', async () => {
  await openLogin(comeBack);
  press('Country code +91');
  enter('Search...', 'swe');
  fireEvent.press(screen.getByText('Sweden'));
  enter('Mobile number', '70 123 45 67');
  expect(sent('user/otplogin')).toHaveLength(0);
  press('Continue');
  await screen.findByLabelText('Name');
  press('Continue');
  expect(sent('user/otplogin')).toHaveLength(1);
  enter('Name', 'Astrid');
  press('Continue');
  await passwordPage();

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('Itinerary'));
  expect(sandbox.world.people.byPhone('+46', '701234567')?.name).toBe('Astrid');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('LOGIN');
});

test('whatever fails can be tried again, and the guest stays a guest until it works', async () => {
  await openLogin(comeBack);
  sandbox.nextAnswer('user/otplogin', 'fail');
  enter('Mobile number', '9000000001');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ message: 'Network Request Failed...' }]));
  press('Continue');
  await passwordPage();

  for (const answer of ['fail', { status: 'VERIFIED', data: {} }] as const) {
    sandbox.nextAnswer('user/verifyotplogin', answer);
    await verify('123456');
    await waitFor(() => expect(shownToasts).toEqual(['Login Failed']));
    expect(await isGuest()).toBe(true);
    shownToasts.length = 0;
  }
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('Itinerary'));
});

test('only the last number counts, and a second press sends nothing', async () => {
  await openLogin();
  let answer = () => {};
  sandbox.nextAnswer('user/otplogin', new Promise<void>((resolve) => (answer = resolve)));
  enter('Mobile number', '9000000001');
  fireEvent(screen.getByLabelText('Mobile number'), 'submitEditing');
  await waitFor(() => expect(sent('user/otplogin')).toHaveLength(1));

  enter('Mobile number', '900000000');
  answer();
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(sent('user/otplogin')).toHaveLength(1);
  expect(screen.queryByLabelText('One-time password')).toBeNull();
});

test('going back leads through the pages and then out', async () => {
  await openLogin({ selectPreferredLanguage: true });
  enter('Mobile number', '9876543210');
  await screen.findByLabelText('Name');
  enter('Name', 'Ravi');
  press('Continue');
  fireEvent.press(await screen.findByText('Hindi'));
  await passwordPage();

  const back = () => act(async () => navigation.goBack());
  await back();
  expect(screen.getByText(/BEFORE ENTERING OTP/)).toBeVisible();
  await back();
  expect(screen.getByLabelText('Name')).toHaveProp('value', 'Ravi');

  enter('Mobile number', '9000000001');
  await screen.findByText('Hey! Let’s verify your number');
  await back();
  await back();
  expect(screenName()).toBe('Itinerary');
});

test.each([
  ['123456 is your code', '123456'],
  ['Your code: 12345678', '123456'],
  ['Your code: 123 456', ''],
])('of the message "%s" the code is "%s"', async (message, code) => {
  await openLogin({ defaultValue: { page: 'otpView', phoneNumber: '9000000001' } });
  await screen.findByText('Hang tight! Fetching OTP for you');
  act(() => readMessage?.(message));
  expect(screen.getByLabelText('One-time password')).toHaveProp('value', code);
  expect(Boolean(screen.queryByRole('button', { name: 'Verify' }))).toBe(code !== '');
});

test('abroad a new user signs up by e-mail, and who has sent them is thanked', async () => {
  await writeItem('IS_REFERRAL_USER', JSON.stringify({ referrerUserId: 'a/b', campaign: 'friends' }));
  rootStore.deviceLocaleStore.updateDeviceLocale('se');
  await openLogin(comeBack);
  enter('Email ID', 'olga@example.com');
  press('Continue');
  await screen.findByLabelText('Name');
  enter('Name', 'Olga & Co');
  press('Done');
  await passwordPage();
  expect(sent('user/homePage/signup')).toMatchObject([{ body: { leadSource: { utm_campaign: 'friends' } } }]);
  expect(sent('user/rewards/a%2Fb/app/loyalty')).toMatchObject([{ query: { customerName: 'Olga & Co' } }]);
  await waitFor(async () => expect(await readItem('IS_REFERRAL_USER')).toBeNull());

  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('Itinerary'));
});

test('what the user had begun goes on, and going back from there leads past the sign-in', async () => {
  const callback = () => navigation.navigate('YourBookings');
  await openLogin({ passThrough: { callback } });
  enter('Mobile number', '9000000001');
  await passwordPage();
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('YourBookings'));
  await act(async () => navigation.goBack());
  expect(screenName()).toBe('Itinerary');
});

test('a traveller whose only trip cannot be opened lands on the explore tab', async () => {
  await openLogin();
  enter('Mobile number', '9000000003');
  await passwordPage();
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('PreTripHomeTabs'));
});

test('who signs in after somebody else finds nothing of theirs', async () => {
  const { meera } = sandbox.world.people;
  await registerTokenV2(meera.token);
  await rootStore.itineraries.selectItinerary('meera-europe');
  expect(rootStore.itineraries.selectedItineraryId).toBe('meera-europe');
  await openLogin();
  enter('Mobile number', '9000000002');
  await passwordPage();
  await verify('123456');
  await waitFor(() => expect(screenName()).toBe('PreTripHomeTabs'));
  expect(rootStore.itineraries.selectedItineraryId).toBe('');
});

test('the device is registered for the new session even when the old one would not let it go', async () => {
  await openLogin(comeBack);
  enter('Mobile number', '9000000001');
  await passwordPage();
  rootStore.appState.pushTokens = { deviceToken: 'phone' };
  sandbox.nextAnswer('mobile/devicetoken', 'fail');
  await verify('123456');
  await waitFor(() => expect([...sandbox.world.people.meera.deviceTokens]).toEqual(['phone']));
});
