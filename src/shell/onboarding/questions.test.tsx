import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { sandbox } from '#tests/sandboxFetch';

import { TravelMaritalStatusScreen } from './companions/TravelMaritalStatusScreen';
import { TravelCountryPickerScreen } from './destinations/TravelCountryPickerScreen';
import { BudgetPreferencesScreen } from './preferences/BudgetPreferencesScreen';
import { TripIntensityScreen } from './preferences/TripIntensityScreen';
import { TravelProfileWelcomeScreen } from './welcome/TravelProfileWelcomeScreen';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const Other = () => <Text>Another screen</Text>;

async function openQuestions() {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="TravelProfileWelcome" component={TravelProfileWelcomeScreen} />
        <Stack.Screen name="TravelCountryPicker" component={TravelCountryPickerScreen} />
        <Stack.Screen name="TravelMaritalStatus" component={TravelMaritalStatusScreen} />
        <Stack.Screen name="TripIntensity" component={TripIntensityScreen} />
        <Stack.Screen name="BudgetPreferences" component={BudgetPreferencesScreen} />
        <Stack.Screen name="AppLogin" component={Other} />
        <Stack.Screen name="PreTripHomeTabs" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  updateNavigationService(navigation);
}

// The screens left behind are still there, below the last one.
const press = async (text: string) => {
  const found = await screen.findAllByText(text);
  fireEvent.press(found[found.length - 1]!);
};
const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', { name }));
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);

beforeAll(() => updateStoreService(rootStore));

beforeEach(() => {
  sandbox.reset();
  shownDialogs.length = 0;
  rootStore.travelProfileStore.reset();
  rootStore.deviceLocaleStore.updateDeviceLocale('in');
});

test('a guest answers every question and is asked to sign in', async () => {
  const guest = sandbox.world.people.addGuest();
  await registerTokenV2(guest.token, 'guest');
  await openQuestions();

  await press('Sure, let’s do this');
  await press('Yes :)');
  await tick('Kerala');
  await tick('Goa');
  await tick('Maldives');
  await tick('Kerala');
  await press('2 Selected');
  await press('FAMILY');
  await press('Continue');
  expect(screen.queryByText('Done')).toBeNull();
  await tick('Parents');
  await tick('Children');
  await press('Done');
  await press('Moderate');
  await press('Continue');
  await press('Indulgent');
  await press('Continue');

  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'AppLogin',
      params: { launchSource: 'PRETRIP_WELCOME_FLOW' },
    }),
  );
  await waitFor(() =>
    expect(guest).toMatchObject({
      travelProfile: {
        firstTimeTraveller: true,
        wishlistCountries: [1],
        travelledCountries: [],
        regionCode: ['goa'],
        maritalStatus: 'FAMILY',
        travellingWith: ['Children', 'Parents'],
        tripIntensity: 'MODERATE',
        tripBudget: 'FLEXIBLE',
      },
      welcomeState: {
        seenWelcomeScreen: true,
        seenTravelCountryPicker: true,
        seenMaritalStatus: true,
        seenTripIntensity: true,
        seenBudgetPreferences: true,
      },
    }),
  );
});

test('a user changes an answer, skips the rest, and can’t come back to the questions', async () => {
  const { arjun } = sandbox.world.people;
  await registerTokenV2(arjun.token);
  await openQuestions();

  await press('Sure, let’s do this');
  await press('Yes :)');
  await press('Back');
  await press('No');
  await screen.findByText('Tell us where you’ve travelled before');
  await tick('Dubai');
  fireEvent.changeText(screen.getByLabelText('Type destination name'), 'mal dives');
  expect(screen.queryByRole('checkbox', { name: 'Dubai' })).toBeNull();
  await press('1 Selected');
  await press('SOLO');
  await press('Back');
  await press('Continue');
  for (const question of ['Who are you travelling with?', 'How do you like your holidays?']) {
    await screen.findByText(question);
    await press('Skip');
  }
  await screen.findByText('What’s your budget preference?');
  await press('Skip');

  await waitFor(() => expect(routes()).toEqual(['PreTripHomeTabs']));
  expect(arjun.travelProfile).toMatchObject({ firstTimeTraveller: false, travelledCountries: [2] });
  expect(arjun.travelProfile).not.toHaveProperty('tripBudget');
  await waitFor(() => expect(arjun.welcomeState.skippedAt).toBe('BudgetPreferences'));
});

test('who skips the first question is done', async () => {
  const { arjun } = sandbox.world.people;
  await registerTokenV2(arjun.token);
  await openQuestions();
  await press('Skip');
  expect(routes()).toEqual(['PreTripHomeTabs']);
  await waitFor(() => expect(arjun.welcomeState).toEqual({ skippedAt: 'TravelProfileWelcome' }));
});

test('what can’t be loaded is told once, and what comes late is offered all the same', async () => {
  let answer = () => {};
  sandbox.nextAnswer('data/country', new Promise<void>((resolve) => (answer = resolve)));
  sandbox.nextAnswer('userprofile/userprofileinfo', 'fail');
  sandbox.nextAnswer('mobile/content', 'fail');
  await openQuestions();
  await press('Sure, let’s do this');
  await press('No');
  await screen.findByRole('checkbox', { name: 'Goa' });
  answer();
  await screen.findByRole('checkbox', { name: 'Dubai' });
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Something went wrong' }]));
});
