import { apiCall } from '#/foundation/api/apiCall';
import { envConfig } from '#/foundation/config/envConfig';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_gameItineraryDuration,
  CONSTANT_gameItineraryMonth,
  CONSTANT_gameItineraryRegionCities,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { changeActivity, replaceEntry } from './itineraryGame/changeActivity';
import type { ActivityChange } from './itineraryGame/changeActivity';
import { totalScoreOf } from './itineraryGame/totalScoreOf';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type {
  GameCityPlan,
  GameScore,
  GameSelection,
  GameTransfer,
  RegionCities,
  ScoredDuration,
  ScoredMonth,
} from './records/ItineraryGame';

export const ItineraryGameLoadingScreen = { MONTH: 'MONTH', DURATION: 'DURATION', CITY: 'CITY' } as const;

type ThemePath = `${string}/:theme/${string}`;
type ListType = keyof typeof ItineraryGameLoadingScreen;

interface GameDetails {
  readonly gameId: string;
  readonly tournamentId: string;
  /** The dates as the link to the game has them. */
  readonly startDate: number | string | null;
  readonly endDate: number | string | null;
}

const NO_CITIES: RegionCities = {
  cityDetails: [],
  cityScore: {},
  cityNightScores: {},
  cityIndexWeightScores: {},
};

const NOTHING_SELECTED: GameSelection = { preferredMonth: {}, duration: {}, cities: {}, allCityKeys: [] };

const NO_SCORE: GameScore = { month: 0, duration: 0, activities: {}, cities: {}, transfers: {}, hotels: {} };

/** One play of the game in which users build a holiday and are scored for it. */
export class ItineraryGameStore {
  gameDetails: GameDetails = { gameId: '', tournamentId: '', startDate: null, endDate: null };
  /** Names the lists that the campaign's server holds for the game. */
  theme = '';
  scoreConstant = 1;
  regionName = 'Australia';

  months: readonly ScoredMonth[] = [];
  durations: readonly ScoredDuration[] = [];
  regionCities = NO_CITIES;
  /** The list that was asked for last, while it is on its way, and the one that could not be had. */
  loadingType: ListType | '' = '';
  hasErrorType: ListType | '' = '';

  selectedValues = NOTHING_SELECTED;
  /** Keyed by city. */
  itineraryDetails: Readonly<Record<string, GameCityPlan>> = {};
  /** Keyed by `TransferKey`. */
  itineraryTransfers: Readonly<Record<string, GameTransfer>> = {};
  score = NO_SCORE;
  /** Counts in place of `score` while the route is edited. */
  editRouteScore: GameScore | null = null;
  /** 0 while nobody plays. */
  gameStartedTimeInMilli = 0;
  /** Screens on which a kangaroo was found. */
  findCardCollectedScreenList: readonly string[] = [];

  constructor() {
    defineStore(this);
  }

  get nights() {
    const { allCityKeys, cities } = this.selectedValues;
    return allCityKeys.reduce((nights, cityId) => nights + (cities[cityId]?.idealNights ?? 0), 0);
  }

  get totalScore() {
    return totalScoreOf({
      score: this.editRouteScore ?? this.score,
      weights: this.regionCities.cityIndexWeightScores,
      scoreConstant: this.scoreConstant,
      kangaroos: this.findCardCollectedScreenList.length,
    });
  }

  // The game

  /** Another game takes over neither the play nor the multiplier of the last one. */
  updateGameDetails(
    gameId: string,
    tournamentId: string,
    startDate: GameDetails['startDate'],
    endDate: GameDetails['endDate'],
  ) {
    if (gameId !== this.gameDetails.gameId) {
      this.reset();
      resetStore(this, ['scoreConstant']);
    }
    this.gameDetails = { gameId, tournamentId, startDate, endDate };
  }

  /** Each theme has lists of its own. */
  updateTheme(theme: string) {
    if (theme !== this.theme) resetStore(this, ['months', 'durations', 'regionCities']);
    this.theme = theme;
  }

  updateScoreConstant(scoreConstant: number) {
    this.scoreConstant = scoreConstant;
  }

  updateGameStartTime(time: number) {
    this.gameStartedTimeInMilli = time;
  }

  getMonths() {
    return this.load<ScoredMonth[]>('MONTH', CONSTANT_gameItineraryMonth, (months = []) => {
      this.months = months;
    });
  }

  getDurations() {
    return this.load<ScoredDuration[]>('DURATION', CONSTANT_gameItineraryDuration, (durations = []) => {
      this.durations = durations;
    });
  }

  getRegionCities() {
    return this.load<Partial<RegionCities>>('CITY', CONSTANT_gameItineraryRegionCities, (cities = {}) => {
      this.regionCities = {
        cityDetails: readRecords(cities.cityDetails),
        cityScore: cities.cityScore ?? {},
        cityNightScores: cities.cityNightScores ?? {},
        cityIndexWeightScores: cities.cityIndexWeightScores ?? {},
      };
    });
  }

  // The holiday

  updateSelectedValues(values: Partial<GameSelection>) {
    this.selectedValues = { ...this.selectedValues, ...values };
  }

  updateScore<Part extends keyof GameScore>(part: Part, value: GameScore[Part]) {
    this.score = { ...this.score, [part]: value };
  }

  updateEditRouteScore(score: GameScore | null) {
    this.editRouteScore = score;
  }

  updateDayWiseActivity(plans: ItineraryGameStore['itineraryDetails']) {
    this.itineraryDetails = plans;
  }

  updateItineraryDetails<Part extends keyof GameCityPlan>(change: {
    cityId: number;
    key: Part;
    selectedValue: GameCityPlan[Part];
  }) {
    const { cityId, key, selectedValue } = change;
    this.changePlan(cityId, { [key]: selectedValue });
  }

  updateItineraryTransfers(transfers: ItineraryGameStore['itineraryTransfers']) {
    this.itineraryTransfers = transfers;
  }

  /** Puts an activity into a slot, or takes one out. False when it lasts too long for the slot. */
  updateItineraryActivity(change: ActivityChange): boolean {
    const { cityId, planningToolId, activityData } = change;
    const plan = changeActivity(this.itineraryDetails[cityId] ?? {}, change);
    if (!plan) return false;

    this.changePlan(cityId, plan);
    const score = change.isDelete ? undefined : { activityScore: change.activityScore, cityId };
    const scores = replaceEntry(this.score.activities, planningToolId, activityData?.planningToolId, score);
    this.updateScore('activities', scores);
    return true;
  }

  updateFindCardCollectedScreenList({ screenName }: { screenName: string }) {
    this.findCardCollectedScreenList = [...this.findCardCollectedScreenList, screenName];
  }

  /** Ends the play. What is known of the game is good for the next one. */
  reset() {
    resetStore(this, [
      'loadingType',
      'hasErrorType',
      'selectedValues',
      'itineraryDetails',
      'itineraryTransfers',
      'score',
      'editRouteScore',
      'gameStartedTimeInMilli',
      'findCardCollectedScreenList',
    ]);
  }

  private changePlan(cityId: number, changes: GameCityPlan) {
    const plan = { ...this.itineraryDetails[cityId], ...changes };
    this.itineraryDetails = { ...this.itineraryDetails, [cityId]: plan };
  }

  private async load<List>(type: ListType, path: ThemePath, onDone: (list?: List) => void) {
    this.loadingType = type;
    await request(this, {
      send: () =>
        apiCall<List>(buildPath(path, { theme: this.theme }), {}, 'GET', {
          baseUrl: envConfig.campaignApiDomain,
        }),
      onDone,
      onFailed: () => {
        this.hasErrorType = type;
      },
    });
    if (this.loadingType === type) this.loadingType = '';
  }
}
