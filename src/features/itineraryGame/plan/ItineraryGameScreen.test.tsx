/*
 * Plays the itinerary game through its real screens and store, with sandboxed network answers, and
 * checks what the player sees next to what the store holds. Each test starts with `openGame`,
 * which fills the store step by step and opens the plan, and then presses its way through
 * listings, sheets and the route editor. The store is a single shared object, so `game` in the
 * assertions is the very one the screens use. The cases cover activities, hotels, transfers, route
 * editing, the kangaroo hunt and the final submission.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fitToNights } from '#/features/itineraryGame/days';
import { scoreCities } from '#/features/itineraryGame/scores';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { playedSounds } from '#tests/device/audio';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

/**
 * The same instance the screens read, so a test can seed it and check it directly.
 */
const game = rootStore.itineraryGameStore;
/**
 * City ids as the sandbox data has them; they come back in score keys such as "61-63".
 */
const [SYDNEY, MELBOURNE, CAIRNS] = [61, 62, 63];
const TRANSFERS = 'v1/static/kantera-board/adventure/inter-city-transfers';

/**
 * Choosing something leads back to the plan by itself, so tests wait for the route instead of
 * going back.
 */
const isBack = () => waitFor(() => expect(currentRoute().name).toBe('ItineraryGame'));
/**
 * A sheet may stay mounted for a while after a choice, so its radios have to be waited out before
 * the next query for one.
 */
const sheetIsGone = () => waitFor(() => expect(screen.queryByRole('radio')).not.toBeOnTheScreen());

/** Opens the plan as the wizard leaves it. */
async function openGame(...allCityKeys: number[]) {
  // The steps in `before` build on each other: the theme is set before the cities are fetched, the
  // cities supply the records for the selection, and the scores are worked out from that
  // selection.
  await openRoute('ItineraryGame', {
    as: 'meera',
    withOverlays: true,
    async before() {
      game.updateGameDetails('australia_tour_itinerary_2', 'australia-tour', null, 99);
      game.updateTheme('adventure');
      await game.getRegionCities();
      // Each chosen city gets one night. The order of these entries doesn't matter, as the route
      // follows `allCityKeys`.
      const entries = game.regionCities.cityDetails
        .filter(({ id }) => allCityKeys.includes(id))
        .map(({ id, name, image, cityImages }) => [
          id,
          { id, name, idealNights: 1, image, images: cityImages },
        ]);
      game.updateSelectedValues({ allCityKeys, cities: Object.fromEntries(entries) });
      game.updateScore('cities', scoreCities(game.selectedValues, game.regionCities));
      // Gives every city the slots for its single night, so the plan opens with one day per city.
      game.updateDayWiseActivity(Object.fromEntries(allCityKeys.map((id) => [id, fitToNights(id, 1)])));
      // Without a start time the screen's `submit` returns early, and no play could be handed in.
      game.updateGameStartTime(Date.now());
    },
  });
  // The headline comes from the theme set above, so finding it shows that the plan is drawn from
  // the seeded store.
  await screen.findByText('Explore the adventure side of Australia');
}

/** The page renders its later rows once it knows its size. */
function layOutPage() {
  // No real layout happens in a test, so the size is reported by hand. Tests that press cards in
  // the hotel or transfer sections need this first.
  const page = screen.getByTestId('itinerary page');
  fireEvent(page, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });
  fireEvent(page, 'contentSizeChange', 400, 800);
}

/**
 * Goes straight to the listing for a slot, given as day and part of day, such as "1_Noon". It
 * doesn't wait for the plan to return, because the choice may also be turned down.
 */
async function addActivity(title: string, activitySlotKey: string, cityId = SYDNEY) {
  await goTo('ItineraryGameActivityListing', { cityId, activitySlotKey });
  await press(title);
  await press('Add to trip');
}

afterEach(() => jest.restoreAllMocks());

// Follows one slot through refusal, placing, changing and removing, with the score checked after
// each change.
test('an activity is placed where it fits, is offered no more, and can be changed and removed', async () => {
  await openGame(SYDNEY);
  // This one is too long for the slot, so the player has to stay on the listing and nothing is
  // placed.
  await addActivity('A day in the Blue Mountains', '1_Noon');
  await screen.findByText("The chosen activity's duration exceeds the slot you picked.");
  await press('Okay, got it');
  await waitFor(() => expect(currentRoute().name).toBe('ItineraryGameActivityListing'));

  await press('Learn to surf at Bondi');
  await press('Add to trip');
  await isBack();
  // Scores are kept under the activity's id together with its city.
  expect(game.score.activities).toEqual({ 61003: { activityScore: 3, cityId: SYDNEY } });
  // The empty day has three open slots, as the end of the test shows; with the surf lesson placed,
  // one is left.
  expect(screen.getAllByText('Open slot for activity')).toHaveLength(1);

  await press(/^Learn to surf at Bondi\. /);
  await press('Change Activity');
  await screen.findByText('4 activities');
  await press('Time slot');
  await press('Afternoon');
  await press('Apply');
  await screen.findByText('1 activity');
  await press('Lanes of The Rocks');
  await press('Add to trip');
  await isBack();
  // The key of the first activity is gone, so changing replaces the score instead of adding a
  // second one.
  expect(Object.keys(game.score.activities)).toEqual(['61004']);

  await press(/^Lanes of The Rocks\. /);
  await press('Remove Activity');
  await isBack();
  expect(game.score.activities).toEqual({});
  expect(screen.getAllByText('Open slot for activity')).toHaveLength(3);
});

// Runs through a failed load, a rating filter, a room that is picked but not confirmed, and a
// change of hotel.
test('a hotel counts with its confirmed room, and with the default when it has no scores', async () => {
  await openGame(SYDNEY);
  layOutPage();
  // Just the next answer fails, so "Try again" gets the real list.
  sandbox.nextAnswer('v1/static/kantera-board/adventure/hotels', 'fail');
  await press('Add hotel, Stay at Sydney - 1 night');
  await press('Try again');
  await screen.findByText('4 hotels');
  await press('Guest Rating');
  await press('4.5+ amazing');
  // One of the hotels left out is rated 8.6 out of 10, which is 4.3 out of 5.
  await screen.findByText('2 hotels');

  await press('Harbour House Sydney');
  await press('+2 options');
  await press('Select room Family Suite');
  // Leaving without confirming must drop the Family Suite; the Deluxe Room picked afterwards is
  // the one that counts.
  await goBack();
  expect(screen.queryByText('Family Suite')).toBeNull();
  await press('+2 options');
  await press('Select room Deluxe Room with a View');
  await press('Confirm room');
  await press('Add to itinerary');
  await isBack();
  expect(game.score.hotels).toEqual({ [SYDNEY]: 3 });

  await press('Deluxe Room with a View');
  await press('Change hotel');
  await press('Swag and Billy Hostel Sydney');
  await press('Add to itinerary');
  await isBack();
  // The score is kept per city, so the new hotel's 1 takes the place of the earlier 3.
  expect(game.score.hotels).toEqual({ [SYDNEY]: 1 });
});

// Score keys are from-city and to-city: the flight is "61-63", and the way from the Sydney hotel
// to its airport is "61-61", as it starts and ends in the same city.
test('a flight brings the ways to its airports, and takes them along when it is cleared', async () => {
  await openGame(SYDNEY, CAIRNS);
  layOutPage();
  await press('Add transfer, Sydney to Cairns');
  await press('Flights');
  await screen.findByText('2 flights');
  await press('Alba Wings - AW611');
  await isBack();

  await screen.findByText('Cairns Airport to Cairns hotel');
  await press('Add transfer, Sydney hotel to Sydney Airport');
  await press('Walk');
  await screen.findByText('Special shoes for walking');
  expect(game.score.transfers).toEqual({ '61-63': 4, '61-61': 0.5 });

  // Otherwise the checked radio looked for below could be the walk's, from the sheet that is still
  // closing.
  await sheetIsGone();
  await press('Alba Wings - AW611');
  // Pressing the option that is already chosen clears it, and the walk to the airport must go with
  // the flight.
  fireEvent.press(await screen.findByRole('radio', { checked: true }));
  expect(game.score.transfers).toEqual({});
  expect(game.itineraryTransfers).toEqual({});
});

describe('the route editor', () => {
  // "Return Journey" is the sign that the editor is up; the tests press nothing before it shows.
  async function openEditor() {
    await goTo('ItineraryGameEditRoute');
    await screen.findByText('Return Journey');
  }

  // One night more and one less bring the route back to where it began, so Save must not be
  // offered.
  test('moves the bubble while it is open, and changes nothing unless it is saved', async () => {
    await openGame(SYDNEY, CAIRNS);
    const before = game.totalScore;
    await openEditor();
    await press('One night more in Sydney');
    await press('One night less in Sydney');
    expect(screen.queryByText('Save')).toBeNull();

    await press('+ Add transfer');
    await press('Train');
    await press('07:40');
    await screen.findByText('Travel by Train');
    // The score already counts the unsaved train, and going back has to restore the number held in
    // `before`.
    expect(game.totalScore).toBeGreaterThan(before);
    expect(screen.getByLabelText(`Score ${game.totalScore}`)).toBeOnTheScreen();

    await goBack();
    expect(game.totalScore).toBe(before);
    expect(game.itineraryTransfers).toEqual({});
  });

  // Sydney is removed and added again behind Cairns, so the cities stay the same and just their
  // order changes.
  test('saves another order of the same cities, and drops what was planned for a day or city that goes', async () => {
    await openGame(SYDNEY, CAIRNS);
    await openEditor();
    await press('Remove Sydney');
    await press('Add City after Cairns');
    await press('Sydney');
    await screen.findByText('Save');
    await press('One night more in Sydney');
    await press('Save');
    await screen.findByText('Day 1 - Cairns');
    // `cityIndex` counts from 1, and the duration score belongs to Sydney's two nights.
    expect(game.score.cities).toMatchObject({
      [CAIRNS]: { cityIndex: 1 },
      [SYDNEY]: { cityIndex: 2, durationScore: 1.4 },
    });

    // Three activities are placed so that each edit below has something to drop: the surf lesson
    // goes with Sydney's second day and the dive goes with Cairns. The hike, 61002, stays.
    await addActivity('Hike in Ku-ring-gai Chase', '1_Morning');
    await addActivity('Learn to surf at Bondi', '2_Noon');
    await addActivity('Dive on the outer reef', '1_Morning', CAIRNS);
    await openEditor();
    await press('One night less in Sydney');
    await press('Replace Cairns');
    await press('Melbourne');
    await press('Save');

    expect(game.selectedValues.allCityKeys).toEqual([MELBOURNE, SYDNEY]);
    // Whole-number keys of an object are listed in ascending order, so 61 comes first here
    // although the route starts with Melbourne.
    expect(Object.keys(game.itineraryDetails)).toEqual(['61', '62']);
    expect(Object.keys(game.itineraryDetails[SYDNEY]!.activities!)).toEqual(['61002']);
    expect(Object.keys(game.score.activities)).toEqual(['61002']);
  });

  // Three cities give two pairs: Sydney to Cairns is 0 and Cairns to Melbourne is 1. Both ask the
  // same path, so the requests are told apart by their order.
  test('keeps a late reply out of another pair’s sheet, and asks again only after a failure', async () => {
    await openGame(SYDNEY, CAIRNS, MELBOURNE);
    await openEditor();
    const open = (pair: number) => fireEvent.press(screen.getAllByText('+ Add transfer')[pair]!);
    const requests = () => sandbox.requests.filter(({ path }) => path === TRANSFERS);

    // Holds back the first pair's reply until `answer` is called, long after its sheet was closed.
    const answer = sandbox.holdAnswer(TRANSFERS);
    open(0);
    await waitFor(() => expect(requests()).toHaveLength(1));
    await press('Close');

    sandbox.nextAnswer(TRANSFERS, 'fail');
    open(1);
    await screen.findByText('Try again');
    // A failed load must offer another try and not claim that there are no transfers.
    expect(screen.queryByText(/^No transfers/)).toBeNull();
    expect(JSON.stringify(shownToasts)).toContain('Oops! something went wrong');
    await act(async () => answer());
    // Waiting for the first request to finish makes the next check meaningful: the late reply has
    // arrived, and the open sheet still shows no options.
    await waitFor(() => expect(requests()[0]?.status).toBe(200));
    expect(screen.queryByRole('radio')).toBeNull();

    await press('Try again');
    await screen.findByText(/Transfer\s+-\s+Cairns to Melbourne/);
    await press('Close');
    await sheetIsGone();
    open(1);
    await screen.findByText('Kangaroo');
    // One held, one failed and one retried request make three. Opening the second pair again adds
    // none, as its answer is already there.
    expect(requests()).toHaveLength(3);
  });
});

test.each([
  [0.209, 1],
  [0.21, 0],
])('a draw of %d shows %i kangaroo', async (random, count) => {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  await openGame(SYDNEY);
  await goTo('ItineraryGameHotelListing', { cityId: SYDNEY });
  await screen.findByText('4 hotels');
  expect(screen.queryAllByLabelText('Catch the kangaroo')).toHaveLength(count);
});

// A draw of 0 makes sure that the kangaroo appears. Both the catch and the submission are pressed
// twice in a row, to show that a double press counts once.
test('a kangaroo counts once for its screen, and the play is reported once with the score that was shown', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  await openGame(SYDNEY);
  await goTo('ItineraryGameHotelListing', { cityId: SYDNEY });
  await screen.findByText('4 hotels');
  const kangaroo = screen.getByLabelText('Catch the kangaroo');
  fireEvent.press(kangaroo);
  fireEvent.press(kangaroo);
  // The entry joins the route name and the city id, so the same listing for another city would
  // have a key of its own.
  await waitFor(() => expect(game.findCardCollectedScreenList).toEqual(['ItineraryGameHotelListing_61']));
  expect(playedSounds).toHaveLength(1);
  await goBack();
  await goTo('ItineraryGameHotelListing', { cityId: SYDNEY });
  await screen.findByLabelText('Kangaroo found');
  await goBack();

  // The first return left the listing; this one is refused by the plan, which asks first.
  await goBack();
  await screen.findByText('Sure you want to go back?');
  await press('Cancel');

  // Read before submitting, because submitting resets the store.
  const score = game.totalScore;
  await press('Submit Score');
  await screen.findByText(`You’ve won ${score} points`);
  const submit = screen.getByText('Yes, submit');
  fireEvent.press(submit);
  fireEvent.press(submit);

  await screen.findByText('And you spotted 1 Kangaroo, mate');
  // The wizard and the plan are gone from the stack, so going back from the end screen can't
  // reopen the play.
  expect(openRouteNames()).toEqual(['Splash', 'ItineraryGameEndScreen']);
  expect(screen.queryByLabelText(/^Score/)).toBeNull();
  // `toMatchObject` requires arrays of equal length, so a second report would fail here. The end
  // date 99 is the one given in `openGame`.
  await waitFor(() =>
    expect(bodiesSentTo('game')).toMatchObject([
      {
        gameId: 'australia_tour_itinerary_2',
        gameType: 'Itinerary',
        userId: 'meera',
        score,
        gameEndDate: 99,
      },
    ]),
  );
});
