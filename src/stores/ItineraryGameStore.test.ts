/*
 * Plays the holiday game on a fresh `ItineraryGameStore` for each test: it fills in scores, puts
 * activities into the slots of a day and loads the lists of a theme. Totals are read through
 * `totalScore`, which is worked out from the score parts, the city weights, the multiplier and the
 * number of kangaroos. Activities change the plan of a city and the score together, so both are
 * checked.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { sandbox } from '#tests/sandboxFetch';

import { ItineraryGameStore } from './ItineraryGameStore';
import type { Activity } from './records/Activity';
import type { GameScore, GameSlot } from './records/ItineraryGame';
import { rootStore } from './rootStore';

const SYDNEY = 61;
const CAIRNS = 63;

const twoCities: GameScore = {
  month: 6,
  duration: 99,
  cities: {
    [SYDNEY]: { cityIndex: 1, cityScore: 2, durationScore: 1.2 },
    [CAIRNS]: { cityIndex: 2, cityScore: 1, durationScore: 1.1 },
  },
  transfers: { [`${SYDNEY}-${CAIRNS}`]: 3 },
  activities: { 1: { activityScore: 2, cityId: SYDNEY } },
  hotels: { [SYDNEY]: 1.5 },
};

/**
 * An empty play still scores 1, which is the base that the other totals are seen against.
 */
const nothing: GameScore = { month: 0, duration: 0, cities: {}, transfers: {}, activities: {}, hotels: {} };

let store: ItineraryGameStore;

beforeEach(() => {
  updateStoreService(rootStore);
  store = new ItineraryGameStore();
  store.updateTheme('outback');
  // Comes after the theme, because a new theme empties `regionCities`. Only 1 and 2 have weights,
  // the `cityIndex` values of `twoCities`; the row without a weight uses 9.
  store.regionCities = { ...store.regionCities, cityIndexWeightScores: { 1: 1, 2: 0.8 } };
});

// 999 kangaroos raise the empty play from 1 to 2, while 1000 leave it at 1.
it.each<[string, GameScore, number, number]>([
  ['nothing', nothing, 0, 1],
  ['a month', { ...nothing, month: 3 }, 0, 2],
  ['two cities, a way, an activity, a hotel and two kangaroos', twoCities, 2, 17],
  ['999 kangaroos', nothing, 999, 2],
  ['1000 kangaroos', nothing, 1000, 1],
  [
    'a city without a weight',
    { ...nothing, cities: { 9: { cityIndex: 9, cityScore: 1, durationScore: 21 } } },
    0,
    3,
  ],
])('scores %s', (_, score, kangaroos, total) => {
  store.score = score;
  // Only the length counts. `String` is handed undefined here, so the entries are all the same
  // text.
  store.findCardCollectedScreenList = Array.from({ length: kangaroos }, String);
  expect(store.totalScore).toBe(total);
});

it('follows the editor of the route while it is open', () => {
  store.updateEditRouteScore(twoCities);
  const edited = store.totalScore;
  // Goes into `score`, which is hidden while the editor has its own. Once that is null, month 12
  // alone gives 2.
  store.updateScore('month', 12);
  expect(store.totalScore).toBe(edited);
  store.updateEditRouteScore(null);
  expect(store.totalScore).toBe(2);
});

describe('an activity', () => {
  const slotTypes = ['Morning', 'Noon', 'Evening'] as const;
  const activity = (planningToolId: number, durationType: 'FULL' | 'HALF' | 'QUARTER') =>
    ({ planningToolId, title: `Tour ${planningToolId}`, selectedTourGrade: { durationType } }) as Activity;
  const emptyDay = (dayNumber: number): GameSlot[] =>
    slotTypes.map((slotType) => ({ cityId: SYDNEY, slotType, dayNumber }));
  // The key names day 2, which is at index 1 of the plan. `planningToolId` is the activity to be
  // replaced, if there is one.
  const place = (slot: string, activityData: Activity, planningToolId?: number) =>
    store.updateItineraryActivity({
      cityId: SYDNEY,
      activitySlotKey: `2_${slot}`,
      activityData,
      activityScore: 3,
      planningToolId,
    });

  beforeEach(() =>
    store.updateDayWiseActivity({ [SYDNEY]: { daysWiseActivity: [emptyDay(1), emptyDay(2)] } }),
  );

  const { FULL, HALF, QUARTER } = { FULL: 'FULL', HALF: 'HALF', QUARTER: 'QUARTER' } as const;

  // The last column tells whether the activity fits at Morning, Noon and Evening. A half day needs
  // its slot and the next: with Evening taken it fits at Morning, but Noon would run into Evening,
  // and Evening has no slot after it. An activity that starts in the same slot is no obstacle: a
  // half day fits at Noon although a quarter is there.
  it.each([
    [FULL, {}, [true, false, false]],
    [HALF, {}, [true, true, false]],
    [QUARTER, {}, [true, true, true]],
    [FULL, { Evening: QUARTER }, [false, false, false]],
    [HALF, { Evening: QUARTER }, [true, false, false]],
    [HALF, { Noon: QUARTER }, [false, true, false]],
    [QUARTER, { Morning: FULL }, [true, false, false]],
    [QUARTER, { Morning: HALF }, [true, false, true]],
    [QUARTER, { Noon: HALF }, [true, true, false]],
    [HALF, { Morning: QUARTER }, [true, true, false]],
  ] as const)('that takes a %s day beside %j fits: %j', (duration, planned, fits) => {
    const start = store.itineraryDetails;
    const results = slotTypes.map((slot) => {
      // Goes back to the two empty days before each slot is tried, or an activity placed at
      // Morning would count against Noon.
      store.updateDayWiseActivity(start);
      Object.entries(planned).forEach(([taken, length], index) => place(taken, activity(index + 1, length)));
      return place(slot, activity(9, duration));
    });
    expect(results).toEqual(fits);
  });

  it('takes the place of another with its score, and leaves an empty slot behind', () => {
    place('Noon', activity(1, 'HALF'));
    // Naming activity 1 takes its score out as that of activity 2 goes in.
    place('Noon', activity(2, 'HALF'), 1);
    const planOf = () => store.itineraryDetails[SYDNEY];
    expect(planOf()?.daysWiseActivity?.[1]?.[1]).toMatchObject({
      title: 'Tour 2',
      slotType: 'Noon',
      dayNumber: 2,
    });
    expect(Object.keys(planOf()?.activities ?? {})).toEqual(['2']);
    expect(store.score.activities).toEqual({ 2: { activityScore: 3, cityId: SYDNEY } });

    const place2 = { cityId: SYDNEY, activitySlotKey: '2_Noon', planningToolId: 2 };
    // Without activity data or a score, deleting only removes: the slot keeps its city, type and
    // day, and the score entry goes.
    expect(store.updateItineraryActivity({ ...place2, isDelete: true })).toBe(true);
    expect(planOf()).toEqual({ daysWiseActivity: [emptyDay(1), emptyDay(2)], activities: {} });
    expect(store.score.activities).toEqual({});
  });
});

it('keeps its lists for the next play of the same theme only', async () => {
  await store.getMonths();
  await store.getRegionCities();
  sandbox.nextAnswer('v1/static/kantera-board/outback/durations', 'fail');
  await store.getDurations();
  expect(store).toMatchObject({ durations: [], hasErrorType: 'DURATION', loadingType: '' });

  // Ends the play and clears the error, but the months stay until another theme is chosen.
  store.reset();
  expect(store.months).toHaveLength(12);
  expect(store.hasErrorType).toBe('');
  store.updateTheme('reef');
  expect(store.months).toEqual([]);
});

it('starts another game without the multiplier and the play of the last one', () => {
  store.updateGameDetails('day-1', 'tour', null, null);
  store.updateScoreConstant(100);
  store.updateScore('month', 6);

  // The same game with other dates keeps the multiplier of 100 and the month, hence 150. The next
  // id clears both, and the total is back at 1.
  store.updateGameDetails('day-1', 'tour', 1, 2);
  expect(store.totalScore).toBe(150);
  store.updateGameDetails('day-2', 'tour', null, null);
  expect(store.totalScore).toBe(1);
});

it('scores cities that came without their tables', async () => {
  // One table is null and the others are absent; each becomes an empty one, so the weights set
  // before the test are gone too.
  const data = { cityDetails: [], cityIndexWeightScores: null };
  sandbox.nextAnswer('v1/static/kantera-board/outback/cities', { status: 'SUCCESS', data });
  await store.getRegionCities();

  store.updateScore('cities', twoCities.cities);
  expect(store.totalScore).toBe(2);
});
