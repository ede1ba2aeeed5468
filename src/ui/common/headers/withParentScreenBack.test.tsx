import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';

import { withParentScreenBack } from './withParentScreenBack';

const Stack = createNativeStackNavigator();
const Plain = () => null;
const Phrases = withParentScreenBack(Plain);

it.each([
  [{ parentScreen: 'Tools' }, 'Tools'],
  [undefined, 'Feed'],
])('leads back from a screen opened with %j to %s', (params, destination) => {
  const ref = createNavigationContainerRef<Record<string, object | undefined>>();
  updateNavigationService(ref as never);
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name="Feed" component={Plain} />
        <Stack.Screen name="Tools" component={Plain} />
        <Stack.Screen name="Phrases" component={Phrases} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => ref.navigate('Phrases', params));
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(ref.getCurrentRoute()?.name).toBe(destination);
});
