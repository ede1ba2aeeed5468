/*
 * Checks which address `SmartImage` hands to the picture view when pictures fail, change or get
 * another try. Failures are fired as events and the connection is switched in `rootStore`, so no
 * test depends on a network.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';

import { SmartImage } from './SmartImage';

const fallback = { uri: 'https://a.example/fallback.jpg' };
const image = (uri?: string) => <SmartImage testID="image" source={{ uri }} fallbackSource={fallback} />;
const shownAddress = () => screen.getByTestId('image').props.source[0]?.uri;

const fail = () => fireEvent(screen.getByTestId('image'), 'error', { nativeEvent: {} });
const setConnected = (isConnected: boolean) => act(() => rootStore.appState.setConnectionStatus(isConnected));

// `SmartImage` reads the connection through the registry, so the store must be there before a
// picture fails.
beforeAll(() => void updateStoreService(rootStore));

it('keeps to the fallback of a broken picture until there is another picture', () => {
  render(image('https://a.example/broken.jpg'));
  expect(shownAddress()).toBe('https://a.example/broken.jpg');

  fail();
  expect(shownAddress()).toBe(fallback.uri);
  // Rendering the same address again doesn't forget its failure, or a broken picture would be
  // tried on each render.
  screen.rerender(image('https://a.example/broken.jpg'));
  expect(shownAddress()).toBe(fallback.uri);

  screen.rerender(image('https://a.example/other.jpg'));
  expect(shownAddress()).toBe('https://a.example/other.jpg');
  screen.rerender(image());
  expect(shownAddress()).toBe(fallback.uri);
});

it('tries a picture again that failed without a network', () => {
  // Must come before the failure: the retry waits for `isConnected` to change, here from false to
  // true.
  setConnected(false);
  render(image('https://a.example/new.jpg'));
  fail();
  expect(shownAddress()).toBe(fallback.uri);
  setConnected(true);
  expect(shownAddress()).toBe('https://a.example/new.jpg');
});

// A phone's view loads nothing while its address stays the same.
it.each([fallback.uri, undefined])('so it does a fallback, in place of %s', (uri) => {
  setConnected(false);
  render(image(uri));
  fail();
  // One failure uses up everything, as the fallback is the only address there is in both cases.
  expect(shownAddress()).toBeUndefined();
  setConnected(true);
  expect(shownAddress()).toBe(fallback.uri);
});
