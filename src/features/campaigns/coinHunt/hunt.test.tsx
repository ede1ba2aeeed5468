import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { enter, press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';

import { readHuntClock } from './clock/readHuntClock';
import { isHuntOpen } from './hunt';

const { gamesStore } = rootStore;
const gameId = 'coin-hunt';
const MINUTE = 60_000;

const entries = () => sandbox.world.campaignEntries.of('app_diwali_campaign_find_coin');
const pressBubble = () => fireEvent.press(screen.getByRole('button', { name: /^Coin hunt/ }));

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ gameEndDate: -30 * MINUTE }, true],
  [{ gameEndDate: -61 * MINUTE }, false],
  [{ gameStartDate: 59 * MINUTE }, true],
  [{ gameStartDate: 60 * MINUTE }, false],
  [{}, true],
])('a hunt with %j from now is open: %s', (dates, isOpen) => {
  expect(isHuntOpen(dates, 0)).toBe(isOpen);
});

test.each([
  [14_999, 5 * MINUTE, { timeLeft: '4:45', showsTime: false, isOver: false }],
  [15_000, 5 * MINUTE, { showsTime: true }],
  [20_000, 5 * MINUTE, { showsTime: false }],
  [53_000, 5 * MINUTE, { timeLeft: '4:07' }],
  [60 * MINUTE, 5 * MINUTE, { timeLeft: '0:00', isOver: true }],
  [60 * MINUTE, undefined, { isOver: false }],
])('%d ms into a hunt of %s ms the clock reads %j', (elapsed, duration, reading) => {
  expect(readHuntClock(elapsed, duration)).toMatchObject(reading);
});

test('only a valid code and an accepted entry lead on, and the hunt starts without the old coins', async () => {
  await openRoute('DiwaliCampaign', {
    as: 'kabir',
    params: { gameId },
    before: () => gamesStore.setFindAndClickCountDetails('About'),
  });
  await enter('Instagram Giveaway Code', 'dark');
  await press(/^Play Game/);
  await waitFor(() =>
    expect(screen.getByLabelText('Instagram Giveaway Code').props['aria-invalid']).toBe(true),
  );

  await enter('Instagram Giveaway Code', 'lights');
  sandbox.nextAnswer('data/page', 'fail');
  await press(/^Play Game/);
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(gamesStore.findAndClickGameCoupon).toBe('');

  await press(/^Play Game/);
  await press('Play game');
  expect(entries()).toMatchObject([{ phoneNumber: '+919000000003', coupon: 'LIGHTS', gameId }]);
  expect(gamesStore).toMatchObject({ findAndClickGameStarted: true, findAndClickCountDetails: [] });
});

test('an entry that is accepted late leads on once its form is back in front', async () => {
  await openRoute('DiwaliCampaign', { as: 'kabir', params: { gameId } });
  await enter('Instagram Giveaway Code', 'lights');
  sandbox.nextAnswer('data/page', 'late');
  await press(/^Play Game/);
  await waitFor(() => expect(requestsTo('game/giveaway/check')).toHaveLength(1));
  await goTo('About');
  await waitFor(() => expect(entries()).toHaveLength(1), { timeout: 4000 });
  await act(async () => undefined);
  expect(currentRoute().name).toBe('About');
  await goBack();
  await screen.findByText('Play game');
});

test('rules whose pictures can’t be loaded say so, and can be loaded again', async () => {
  await openRoute('DiwaliCampaign', { as: 'kabir', params: { gameId } });
  await enter('Instagram Giveaway Code', 'lights');
  await press(/^Play Game/);
  await screen.findByText('Play game');

  fireEvent(screen.UNSAFE_getAllByType(ProgressiveImage).at(-1)!, 'error');
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a guest with an unknown number is asked for more, signed up and sent to the login', async () => {
  await openRoute('DiwaliCampaign', { params: { gameId } });
  await enter('Instagram Giveaway Code', 'LIGHTS');
  await enter('Phone number', '9876500011');
  await press(/^Play Game/);
  await enter('Name', 'Asha Rao');
  await enter('Email ID', 'asha@example.com');
  await press(/^Play Game/);

  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  expect(bodiesSentTo('user/homePage/signup')).toMatchObject([
    { userName: 'Asha Rao', leadSource: { prodType: 'app_game_find_coin', coupon: 'LIGHTS' } },
  ]);
  expect(entries()).toEqual([]);
});

test('a guest abroad who is known by their number gets the password on that number', async () => {
  const before = () => rootStore.deviceLocaleStore.updateDeviceLocale('se');
  await openRoute('DiwaliCampaign', { params: { gameId }, before });
  await enter('Instagram Giveaway Code', 'LIGHTS');
  await enter('Phone number', '9000000003');
  await press(/^Play Game/);
  await waitFor(() => expect(bodiesSentTo('user/otplogin')).toMatchObject([{ mobileNumber: '9000000003' }]));
});

test('the bubble shows the terms without costing coins, and ends the hunt with its real score', async () => {
  await openRoute('About', {
    as: 'kabir',
    withOverlays: true,
    before: async () => {
      await gamesStore.getGames();
      gamesStore.setFindAndClickGameStarted(true, gameId);
      ['Pdg', 'Places'].forEach((key) => gamesStore.setFindAndClickCountDetails(key));
    },
  });
  pressBubble();
  await press('Continue game');
  expect(currentRoute().name).toBe('About');
  await goTo('TravellerProfile');
  pressBubble();
  await screen.findByText('Continue game');
  pressBubble();
  expect(currentRoute().name).toBe('TravellerProfile');

  await act(
    async () => void jest.spyOn(Date, 'now').mockReturnValue(gamesStore.findAndClickStartTime + 3 * MINUTE),
  );
  await screen.findByText('You');
  expect(bodiesSentTo(/^game$/)).toMatchObject([{ gameType: 'FIND_COIN', score: 2, duration: 3 * MINUTE }]);
  expect(bodiesSentTo('data/notifications/bulk')).toMatchObject([
    { pushNotification: { title: 'Woohooo! You’ve scored 2 points in the #Brisandor' } },
  ]);
  expect(screen.queryByRole('button', { name: /^Coin hunt/ })).toBeNull();
});
