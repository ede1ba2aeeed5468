import {
  NavigationContainer,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SCREEN_REQUEST_CALLBACK_OTP } from '#/foundation/constants/routeNames';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { isGuest, isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { lazyScreen } from '#/ui/navigation/lazyScreen';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { RequestCallbackOtpScreen, type RequestCallbackOtpParams } from './RequestCallbackOtpScreen';

const filledIn: RequestCallbackOtpParams = {
  countryPhoneCode: '+91',
  mobileNumber: '9876543210',
  name: 'Ravi',
  email: 'ravi@example.com',
  canSendWhatsAppMessages: true,
  preferredTime: 1,
  pageUrl: '',
  leadSource: { deviceType: 'Android OS', previous_screen: '', current_screen: '' },
};

const OtpScreen = lazyScreen(async () => RequestCallbackOtpScreen);

const Stack = createNativeStackNavigator();
const Trip = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return <Text onPress={() => navigate('Form')}>The trip</Text>;
};
const Form = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return <Text onPress={() => navigate(SCREEN_REQUEST_CALLBACK_OTP, filledIn)}>The form</Text>;
};

async function openFromForm() {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Trip" component={Trip} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name={SCREEN_REQUEST_CALLBACK_OTP} component={OtpScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('The trip'));
  fireEvent.press(screen.getByText('The form'));
  await waitFor(() => expect(sandbox.requests).toMatchObject([{ path: 'user/otplogin', status: 200 }]));
}

function verify(code: string) {
  fireEvent.changeText(screen.getByLabelText('One-time password'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Verify User' }));
}

beforeAll(() => updateStoreService(rootStore));

beforeEach(async () => {
  sandbox.reset();
  shownDialogs.length = 0;
  await registerTokenV2(sandbox.world.people.addGuest().token, 'guest');
});

test('the right code after a wrong one books the call, signs the guest in and closes the form', async () => {
  await openFromForm();
  verify('111111');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Invalid OTP' }]));
  verify('123456');
  expect(await screen.findByText('The trip')).toBeVisible();
  expect(await isLoggedIn()).toBe(true);
  await waitFor(() => expect(shownDialogs).toHaveLength(2));
});

test('without a session in the reply the guest stays one, and the form stays open', async () => {
  await openFromForm();
  sandbox.nextAnswer('itinerary/requestcallbackuser', { status: 'SUCCESS', data: {} });
  verify('123456');
  expect(await screen.findByText('The form')).toBeVisible();
  expect(await isGuest()).toBe(true);
  expect(shownToasts).toEqual(['Login Failed']);
});
