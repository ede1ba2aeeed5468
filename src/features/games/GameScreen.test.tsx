/*
 * Plays whole games through the real route against the sandbox back end, then checks what was
 * shown, which requests were sent and what the account holds. `start` opens the game's page on the
 * real clock and swaps in a fake one just before Proceed is pressed, so the tests below it move
 * time on with `pass`. Each group covers one kind of game, including leaving early, losing and
 * answers that fail. Both the fake clock and the spied `Math.random` are undone after each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { hasPlayedHere } from '#/features/shared/games/outbox';
import type { GameConfig, GameReward } from '#/stores/records/Game';
import { campaignGames } from '#sandbox/world/games/campaignGames';
import { press, pressButton } from '#tests/controls';
import { currentRoute, goBack, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

/**
 * Reads the account anew at each call, so a `waitFor` around it sees a payment that arrives later.
 */
const coins = () => sandbox.world.coins.accountOf(sandbox.world.people.kabir);
/**
 * The async form lets promises settle between timers, and `act` applies the state updates that
 * they cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Starts a game. From then on the clock is a fake one, which `pass` moves on. */
async function start(gameId: string, config?: GameConfig) {
  // Has to be queued before the route opens, because opening it is what loads the games.
  if (config) sandbox.nextAnswer('data/page', { status: 'SUCCESS', data: [{ value: { [gameId]: config } }] });
  await openRoute('Game', { as: 'kabir', params: { gameId } });
  // The page is awaited on the real clock. The fake one is in place before the press, so the start
  // time and the timers of the game belong to it.
  const proceed = await screen.findByText('Proceed');
  jest.useFakeTimers();
  fireEvent.press(proceed);
}

function scratch(rows: readonly number[]) {
  const card = screen.getByRole('button', { name: 'Scratch card' });
  // Each row is one stroke straight across, from x 0 to x 250. The release matters, since the card
  // reveals itself on lifting and not while the finger moves.
  for (const locationY of rows) {
    fireEvent(card, 'responderGrant', { nativeEvent: { locationX: 0, locationY } });
    fireEvent(card, 'responderMove', { nativeEvent: { locationX: 250, locationY } });
    fireEvent(card, 'responderRelease');
  }
}

// A frozen clock or a fixed random number would otherwise leak into the next test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// An unknown game and one that cannot be played end in the same text. No refusal may leave a
// Proceed button behind.
test.each([
  ['guest', 'wheel-of-winds', 'Please login to continue'],
  ['meera', 'spring-wheel', 'Looks like you have already played the game'],
  ['meera', 'no-such-game', 'Data not available'],
  ['meera', 'coin-hunt', 'Data not available'],
] as const)('%s cannot play %s: "%s"', async (as, gameId, text) => {
  await openRoute('Game', { as, params: { gameId } });
  await screen.findByText(text);
  expect(screen.queryByText('Proceed')).toBeNull();
});

test('games that could not be loaded can be asked for again', async () => {
  sandbox.nextAnswer('data/page', 'fail');
  await openRoute('Game', { as: 'kabir', params: { gameId: 'wheel-of-winds' } });
  await press('Try again');
  await screen.findByText('Proceed');
});

describe('the wheel', () => {
  test('spins once, and its coupon is the one that the back end has made', async () => {
    await start('wheel-of-winds');
    // Fixed before the first spin, so that the wheel stops at a known prize, here the coupon worth
    // 1000.
    jest.spyOn(Math, 'random').mockReturnValue(0.7);
    await pressButton('Spin');
    // The second press must change nothing: the list of results further down matches only if it
    // has exactly one entry.
    await pressButton('Spin');
    await pass(11_000);

    await screen.findByText('SCRATCH THE CARD');
    // One stroke stays below the share that has to be rubbed away, so the outcome is still
    // covered. The two further rows pass it.
    scratch([25]);
    expect(screen.queryByText('View my offers page')).toBeNull();
    scratch([75, 125]);
    const code = (await screen.findByText(/^QUIZ/)).props.children;
    // Redeeming works only with a code that the sandbox knows, which proves that the shown code
    // was not made up by the app.
    expect(sandbox.world.coupons.redeem(sandbox.world.people.kabir, code)).toBe(1000);
    screen.getByText('Use the above coupon to get upto ₹1,000 off');
    expect(bodiesSentTo('game')).toMatchObject([
      { gameType: 'SPIN', score: 1000, reward: { value: 1000, description: 'COUPON' } },
    ]);

    await press('View my offers page');
    expect(currentRoute().name).toBe('OfferCoupon');
  });

  // Leaving after 1000 ms drops the spin: nothing is reported and the balance stays at 800. After
  // 5000 ms the play is on record, so the 200 coins still arrive and make 1000.
  test.each([
    { leavesAfter: 1000, balance: 800, results: 0 },
    { leavesAfter: 5000, balance: 1000, results: 1 },
  ])('pays who leaves while it turns, but not before: %j', async ({ leavesAfter, balance, results }) => {
    await start('wheel-of-winds');
    jest.spyOn(Math, 'random').mockReturnValue(0.4);
    await pressButton('Spin');
    await pass(leavesAfter);
    // Ending the app now gives no second spin.
    expect(await hasPlayedHere('kabir', 'wheel-of-winds')).toBe(results > 0);
    await pressButton('Close');
    // Waits well beyond a whole turn, so that a late or second result would show up in the count.
    await pass(12_000);
    await waitFor(() => expect(coins().international).toBe(balance));
    expect(bodiesSentTo('game')).toHaveLength(results);
  });
});

describe('the quiz', () => {
  // Chooses an option, confirms it with Next and lets 600 ms pass before the next option is looked
  // for.
  async function answer(...options: string[]) {
    for (const option of options) {
      await press(option);
      await press('Next');
      await pass(600);
    }
  }

  test('takes one answer to a question, and reports all questions when it is left early', async () => {
    await start('know-your-way');
    // The following press of 'The Seine' is for the same question and must be ignored. The score
    // shows it: nothing for 'The Rhine' plus 10 for 'By speedboat' makes 10, where both right
    // answers would make 20.
    await press('The Rhine');
    await answer('The Seine', 'By speedboat');
    expect(await hasPlayedHere('kabir', 'know-your-way')).toBe(true);
    await pressButton('Close');

    await waitFor(() => expect(bodiesSentTo('game')).toMatchObject([{ score: 10, reward: { value: 0 } }]));
    const [{ response }] = bodiesSentTo('game') as [{ response: { submittedAnswer?: string }[] }];
    // Questions that were never reached are still listed, in their order and without an answer.
    expect(response.map((entry) => entry.submittedAnswer)).toEqual([
      'The Rhine',
      'By speedboat',
      undefined,
      undefined,
    ]);
    expect(bodiesSentTo('coupon/create')).toEqual([]);
  });

  // Both cases stand at 20 points, because the last two answers of the first one add nothing. So
  // the reward has to be the same whether the player reaches the end or leaves half way.
  test.each([
    ['at its end', ['The Seine', 'By speedboat', 'French', 'In July']],
    ['half way', ['The Seine', 'By speedboat']],
  ])('pays exactly what its result names to who leaves %s with enough points', async (_, options) => {
    await start('know-your-way');
    await answer(...options);
    await pressButton('Close');
    await waitFor(() => expect(bodiesSentTo('game')).toMatchObject([{ score: 20, reward: { value: 1000 } }]));
    expect(bodiesSentTo('coupon/create')).toMatchObject([{ itineraryCouponRule: { userId: 'kabir' } }]);
  });

  test('enters its winner into a lucky draw, and counts as played although the back end can’t be asked', async () => {
    await start('island-draw');
    await answer('The Seine', 'By speedboat', 'German', 'In January');
    await screen.findByText('You are in the draw');
    await press('Back to home');
    await waitFor(() => expect(bodiesSentTo('game')).toMatchObject([{ gameType: 'LUCKY_DRAW', score: 40 }]));

    // The back end can't confirm the play now, so the refusal must rest on what the device has
    // kept. Going back refocuses the game's screen, which makes it check again.
    sandbox.nextAnswer('game/exists', 'fail');
    await goBack();
    await screen.findByText('Looks like you have already played the game');
  });
});

describe('the pop-up game', () => {
  /** Every cell holds the logo, and two catches win. */
  async function playFor(rewardsDetails: Partial<GameReward>, cells: readonly number[]) {
    // Spreads the campaign's own game and overrides only what a test needs, so the rest of the
    // settings stay realistic.
    const game = campaignGames(sandbox.world.clock)['coconut-catch']!;
    const popUp = {
      ...game.popUp!,
      finalScore: 2,
      rewardsDetails: { ...game.popUp!.rewardsDetails, ...rewardsDetails },
    };
    // Has to be fixed before the game starts, as it decides what the cells hold.
    jest.spyOn(Math, 'random').mockReturnValue(0.01);
    await start('coconut-catch', { ...game, popUp });
    screen.getByLabelText('60 left');
    // The numbers are positions among the logo buttons. They are looked up again for every tap,
    // since a tap may redraw the grid.
    for (const cell of cells) fireEvent.press(screen.getAllByRole('button', { name: /^Logo/ })[cell]!);
    await pass(60_000);
  }

  test('counts a cell once, however often it is tapped', async () => {
    // Three taps on cell 3 make one catch, which is below the two that win, so nothing is
    // reported.
    await playFor({}, [3, 3, 3]);
    await screen.findByText('So close!');
    expect(bodiesSentTo('game')).toEqual([]);
  });

  test('reports and pays a win at once, scratched or not', async () => {
    await playFor({}, [3, 4]);
    await waitFor(() => expect(bodiesSentTo('game')).toMatchObject([{ gameType: 'POP_UP', score: 2 }]));
    // The coins are there before the card is touched. Scratching only shows what was won.
    await waitFor(() => expect(coins().domestic).toBe(150));
    scratch([25, 75, 125]);
    await screen.findByText('QLM Coins');
  });

  test('reports an entry into a draw at once', async () => {
    await playFor({ type: 'LUCKY_DRAW' }, [3, 4]);
    await waitFor(() => expect(bodiesSentTo('game')).toMatchObject([{ rewardType: 'LUCKY_DRAW' }]));
  });

  test('celebrates no prize that the back end has refused', async () => {
    // The game is won, but its coupon can't be made, so there must be no card to scratch.
    sandbox.nextAnswer('coupon/create', 'fail');
    await playFor({ type: 'COUPON' }, [3, 4]);
    await screen.findByText('Your win got lost on the way');
    expect(screen.queryByText('SCRATCH THE CARD')).toBeNull();
  });
});
