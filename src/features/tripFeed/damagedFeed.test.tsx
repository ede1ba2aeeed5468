/*
 * Checks that damaged widget records cannot take down the rest of the feed. Each round damages the
 * real widgets of a sandbox trip, draws them with an intact card at the end, presses one button
 * and expects the intact card to be still there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { createRandom, damageRecord } from '#tests/damageRecord';
import { sandbox } from '#tests/sandboxFetch';

import { FeedWidget } from './FeedWidget';

/** More rounds find more faults: ROUNDS=1000 npx jest damagedFeed */
const ROUNDS = Number(process.env.ROUNDS ?? 10);

const intact: TripFeedWidget = {
  type: 'INFO_CARD',
  identifier: 'intact',
  widgetName: '',
  data: { title: 'Still here' },
};

beforeAll(async () => {
  updateStoreService(rootStore);
  // Stub navigation, so that a pressed card can navigate without a mounted navigator.
  updateNavigationService({ current: { navigate: jest.fn(), dispatch: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

// React reports every failure that a boundary has caught. Here they are too many to be kept.
const { error } = globalThis.console;
// The void makes the hook return undefined instead of the assigned function.
beforeAll(() => void (globalThis.console.error = () => undefined));
afterAll(() => void (globalThis.console.error = error));

test.each(['meera-europe', 'meera-bangkok'])(
  'the feed of %s stands, whatever is wrong with a card',
  async (trip) => {
    await rootStore.itineraries.selectItinerary(trip);
    await rootStore.tripFeedStore.generateTripFeed();
    const { widgets } = rootStore.tripFeedStore;
    let cardCount = 0;

    for (let seed = 1; seed <= ROUNDS; seed += 1) {
      // The intact card is added after the damage, so a round cannot fail because its own text was
      // spoiled.
      const feed = [...damageRecord(widgets, createRandom(seed), 25), intact];
      render(
        <>
          {feed.map((widget, index) => (
            <FeedWidget
              key={index}
              widget={widget}
              index={index}
              toggleScrollLock={() => undefined}
              holdWidgets={() => undefined}
              celebrate={() => undefined}
            />
          ))}
        </>,
      );
      const buttons = screen.getAllByRole('button');
      cardCount += buttons.length;
      // The seed also picks the button, so rounds press different cards: seed 7 with 5 buttons
      // presses index 2.
      fireEvent.press(buttons[seed % buttons.length]!);
      expect(screen.getByText('Still here')).toBeOnTheScreen();
      screen.unmount();
    }
    // Guards against passing on a nearly empty screen: with 8 widgets and 10 rounds, more than 80
    // buttons must have appeared in total.
    expect(cardCount / ROUNDS).toBeGreaterThan(widgets.length);
  },
);
