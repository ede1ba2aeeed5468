import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { readItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { Storage } from '#tests/device/keyValueStore';

import { PreTripIntroScreen } from './PreTripIntroScreen';

const Stack = createNativeStackNavigator();
const Home = () => <Text>Home</Text>;
const navigation = createNavigationContainerRef<ParamListBase>();

test('the introduction is over once the phone has noted it', async () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="PreTripIntro" component={PreTripIntroScreen} />
        <Stack.Screen name="PreTripHomeTabs" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const next = () => fireEvent.press(screen.getByText('Next'));
  next();
  next();

  const write = jest.spyOn(Storage, 'setItem').mockRejectedValueOnce(new Error('The phone is full'));
  next();
  await waitFor(() => expect(write).toHaveBeenCalled());
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('');

  next();
  await screen.findByText('Home');
  expect(await readItem('PreTripIntro')).toBe('true');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('NEW_USER');
  expect(navigation.canGoBack()).toBe(false);
});
