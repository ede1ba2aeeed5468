/*
 * Checks where the phone's back button leads from a wrapped screen, inside a real navigation
 * container. Each case opens the screen, emits the button's event and reads the route that is then
 * current.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { createStack } from '#/ui/navigation/createStack';

import { withParentScreenBack } from './withParentScreenBack';

const Plain = () => null;
const Stack = createStack({
  TripFeedHome: { component: Plain },
  Tools: { component: Plain },
  BookedItinerary: { component: withParentScreenBack(Plain) },
});

it.each([
  [{ parentScreen: 'Tools' }, 'Tools'],
  [undefined, 'TripFeedHome'],
])('leads back from a screen opened with %j to %s', (params, destination) => {
  const ref = createNavigationContainerRef<Record<string, object | undefined>>();
  // `navigateByName` works through the service and not the screen's `navigation` prop, so the
  // service needs this container's ref first.
  updateNavigationService(ref as never);
  render(
    <NavigationContainer ref={ref}>
      <Stack />
    </NavigationContainer>,
  );
  // `Tools` is not opened beforehand, so ending there shows that the wrapper navigated on after
  // going back.
  act(() => ref.navigate('BookedItinerary', params));
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(ref.getCurrentRoute()?.name).toBe(destination);
});
