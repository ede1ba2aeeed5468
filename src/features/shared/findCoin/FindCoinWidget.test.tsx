/*
 * Runs the widget in a real stack of two screens against the shared `rootStore`. `Math.random` is
 * mocked to fix the draw, and the store is reset before each test because its lists outlive a
 * render.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { createStack } from '#/ui/navigation/createStack';
import { playedSounds } from '#tests/device/audio';

import { FindCoinWidget } from './FindCoinWidget';

const withCoin = { component: () => <FindCoinWidget /> };
const Stack = createStack({ About: withCoin, Tools: withCoin });
const navigation = createNavigationContainerRef();
const { gamesStore } = rootStore;

/**
 * The mock must be in place before rendering, since the draw is made on mount.
 */
async function startHunt(random: number) {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  gamesStore.setFindAndClickGameStarted(true, 'hunt');
  render(
    <NavigationContainer ref={navigation}>
      <Stack />
    </NavigationContainer>,
  );
  // Lets pending promises settle, among them the lazy import of `CoinChance`.
  await act(async () => undefined);
}

beforeEach(() => gamesStore.resetFindAndClickGameValues());
afterEach(() => jest.restoreAllMocks());

// There is no `NavigationContainer` here, so a navigation hook called outside a hunt would throw.
test('without a hunt it renders nothing, and needs no navigator', () => {
  expect(render(<FindCoinWidget />).toJSON()).toBeNull();
});

// 0.21 gives draw 21, the lowest that loses.
test('a draw above 20 shows no coin', async () => {
  await startHunt(0.21);
  expect(screen.getByLabelText('Keep searching')).toBeOnTheScreen();
});

// 0.209 gives draw 20, the highest that wins. The second press meets a disabled coin, hence one
// sound and one key.
test('a coin that is tapped twice counts once', async () => {
  await startHunt(0.209);
  const coin = screen.getByLabelText('Collect the coin');
  fireEvent.press(coin);
  fireEvent.press(coin);
  await screen.findByLabelText('Coin collected');
  expect(gamesStore.findAndClickCountDetails).toEqual(['About']);
  expect(playedSounds).toHaveLength(1);
});

// A draw of 0 wins, so only the visit can hide the coin. `About` is marked when it loses focus,
// `Tools` when it is popped.
test('a screen that was left, forwards or backwards, offers its coin no more', async () => {
  await startHunt(0);
  await act(async () => navigation.navigate('Tools'));
  await act(async () => navigation.goBack());
  expect(screen.getByLabelText('Keep searching')).toBeOnTheScreen();
  expect(gamesStore.findAndClickScreenVisited).toEqual(['About', 'Tools']);
});
