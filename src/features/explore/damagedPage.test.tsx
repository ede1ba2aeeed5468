/*
 * Loads the explore home with its cards, then shows it again and again with randomly damaged
 * widgets and replies, pressing every button and link each time. An undamaged widget heads each
 * page, and the test fails once its text is gone. The page object is shared by the screen and the
 * test, which is how the damage gets in.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { createRandom, damageRecord } from '#tests/damageRecord';
import { sandbox } from '#tests/sandboxFetch';

import { ExploreTabScreen } from './home/ExploreTabScreen';
import { lastPage, toCardRequest } from './page/lastPage';
import type { PageWidget } from './page/PageWidget';

/** How many damaged pages are tried. To look for more faults: ROUNDS=1000 npx jest damagedPage */
const ROUNDS = Number(process.env.ROUNDS ?? 100);

/**
 * Its text is the sign of life that every round looks for.
 */
const intact: PageWidget = { type: 'BLOG_CARDS', items: [{ blogText: 'Still here' }] };

// React logs every error that a boundary has caught, and here there are too many to keep.
const { error } = globalThis.console;
beforeAll(() => void (globalThis.console.error = () => undefined));
// Gives the console its own function back once the tests here are done.
afterAll(() => void (globalThis.console.error = error));

test('the explore home stands, whatever is wrong with its widgets and cards', async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate: jest.fn(), dispatch: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
  await rootStore.storiesStore.getStories();
  render(
    <NavigationContainer>
      <ExploreTabScreen />
    </NavigationContainer>,
  );
  // The rounds draw on the loaded widgets, so the full page must have arrived first.
  await waitFor(() => expect(lastPage.widgets.length).toBeGreaterThan(20));

  const { widgets } = lastPage;
  const requests = widgets.flatMap((widget) => ('apiUrl' in widget ? toCardRequest(widget) : []));
  await act(() => Promise.all(requests.map(lastPage.loadCards)));
  const { replies } = lastPage;
  // Several widgets may make the same request, hence the Set; sorting makes the order of the
  // replies irrelevant.
  expect(Object.keys(replies).sort()).toEqual([...new Set(requests)].sort());

  // The seed starts the random numbers anew, so each round has a sequence of its own that doesn't
  // depend on the rounds before.
  for (let seed = 1; seed <= ROUNDS; seed += 1) {
    const random = createRandom(seed);
    const start = Math.floor(random() * widgets.length);
    // Two neighbouring widgets are damaged per round. With 25 widgets the last start is 24, and
    // the intact one added at the end still makes it two. The replies are swapped before the page
    // is shown, so the cards are drawn from the damaged ones.
    act(() => {
      lastPage.replies = damageRecord(replies, random, 40);
      lastPage.show([intact, ...damageRecord([...widgets, intact].slice(start, start + 2), random, 12)]);
    });
    screen.getAllByRole(/button|link/).forEach((control) => fireEvent.press(control));
    // The seed is part of the compared value so that a failure names its round: [7, 0] means
    // nothing was left in round 7.
    expect([seed, screen.queryAllByText('Still here').length]).not.toEqual([seed, 0]);
  }
}, 600_000);
