import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { clearCredential } from '#/platform/storage/credentials';
import { rootStore } from '#/stores/rootStore';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { EditTravellerProfileScreen } from './EditTravellerProfileScreen';
import { TravellerProfileScreen } from './TravellerProfileScreen';

const Stack = createNativeStackNavigator();
const Menu = () => null;

function open(Screen: ComponentType<ScreenProps>) {
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'Menu' }, { name: 'Profile' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Menu" component={Menu} />
        <Stack.Screen name="Profile" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

beforeAll(() => updateStoreService(rootStore));

test('a user sees the account and changes preferences', async () => {
  const { meera } = sandbox.world.people;
  await registerTokenV2(meera.token);
  open(TravellerProfileScreen);
  await screen.findByText('07 Apr 1990');

  fireEvent.press(await screen.findByRole('checkbox', { name: '3 Star' }));
  fireEvent(screen.getByLabelText('Medical conditions'), 'valueChange', true);
  const conditions = screen.getByPlaceholderText('What should we know?');
  fireEvent.changeText(conditions, 'Asthma');
  fireEvent(conditions, 'blur');
  await waitFor(() =>
    expect(meera.travellerProfile).toMatchObject({
      hotelCategories: ['3 Star', '4 Star', '5 Star'],
      medicalConditions: 'Asthma',
    }),
  );

  sandbox.nextAnswer('user/travellerprofile', 'fail');
  fireEvent.press(screen.getByRole('checkbox', { name: '2 Star' }));
  await waitFor(() => expect(shownToasts).toEqual(['Unable to save your preferences']));
  expect(screen.getByRole('checkbox', { name: '2 Star' })).not.toBeChecked();
});

test('a guest is asked to sign in', async () => {
  await clearCredential();
  open(TravellerProfileScreen);
  await screen.findByText('Please login to see your profile');
});

test('what was changed elsewhere while the account was open can be put back', async () => {
  const { meera } = sandbox.world.people;
  await registerTokenV2(meera.token);
  await rootStore.userStore.getUserDisplayDetails();
  open(EditTravellerProfileScreen);
  expect(screen.queryByText('Save')).toBeNull();

  meera.name = 'M. Nair';
  await act(() => rootStore.userStore.getUserDisplayDetails());
  fireEvent.press(await screen.findByText('Save'));
  await waitFor(() => expect(meera.name).toBe('Meera Nair'));
  await waitFor(() => expect(shownToasts.at(-1)).toBe('Details Updated Successfully!'));
});
