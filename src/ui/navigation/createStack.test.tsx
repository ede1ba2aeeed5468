/*
 * Runs two nested stacks from `createStack` in a navigation container and steers them from outside
 * through its ref. Each test renders them anew, with the inner flow open at its first route.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { RouteTable } from '#/foundation/navigation/RouteTable';

import { createStack } from './createStack';

const saying = (text: string) => ({ component: () => <Text>{text}</Text> });

function Broken(): never {
  throw new Error('Broken');
}

/**
 * Only what follows the slash is the route's name, so both stacks have an `About`, told apart by
 * their texts.
 */
const Flow = createStack({
  StoryScreen: saying('First step'),
  'flow/About': saying('About the flow'),
  Tools: { component: Broken },
} as RouteTable);
const Root = createStack({
  Starter: { component: () => <Flow initialParams={{ StoryScreen: { batchId: '1' } }} /> },
  About: saying('About us'),
  AppLogin: saying('Log in'),
});

const navigation = createNavigationContainerRef();

beforeEach(
  () =>
    void render(
      <NavigationContainer ref={navigation}>
        <Root />
      </NavigationContainer>,
    ),
);

test('the nearest stack with a name opens it, and an open route is returned to', () => {
  act(() => navigation.navigate('About'));
  expect(screen.getByText('About the flow')).toBeOnTheScreen();

  act(() => navigation.navigate('StoryScreen'));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'StoryScreen', params: { batchId: '1' } });
  // `About` was closed on the way back; a second `StoryScreen` on top would have left something to
  // return to.
  expect(navigation.canGoBack()).toBe(false);

  act(() => navigation.navigate('AppLogin'));
  // `AppLogin` now covers the flow, so the outer stack answers first.
  act(() => navigation.navigate('About'));
  expect(screen.getByText('About us')).toBeOnTheScreen();
});

test('a screen that crashes leaves a way back', () => {
  // React logs the error that the boundary catches, which is expected here.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  act(() => navigation.navigate('Tools'));
  expect(screen.getByText('Go Back')).toBeOnTheScreen();
});
