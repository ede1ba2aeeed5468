import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_gamesData, CONSTANT_retrieveGlobalData } from '#/foundation/constants/endpoints';

import { hasPlayedGame } from './hasPlayedGame';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { GameConfig } from './records/Game';

/** The games of the campaigns, and the hunt for coins that goes on all over the app. */
export class GamesStore {
  /** Keyed by game id. */
  games: Readonly<Record<string, GameConfig>> = {};
  /** Whether the user has played the game that was last asked about. */
  isUserPlayedGame = false;
  isLoading = false;
  /** The games could not be loaded. */
  hasError = false;

  findAndClickGameStarted = false;
  findAndClickGameId = '';
  /** When the running hunt began, in milliseconds. */
  findAndClickStartTime = 0;
  /** The code with which the user takes part. */
  findAndClickGameCoupon = '';
  /** Screens on which a coin was found, and all that were opened. */
  findAndClickCountDetails: readonly string[] = [];
  findAndClickScreenVisited: readonly string[] = [];

  private askedGame = '';

  constructor() {
    defineStore(this);
  }

  async getGames() {
    const path = withQuery(CONSTANT_retrieveGlobalData, { pageName: CONSTANT_gamesData });
    await request(this, {
      send: () => apiCall<{ value?: GamesStore['games'] }[]>(path, {}, 'GET'),
      onDone: ([page] = []) => {
        this.games = page?.value ?? {};
      },
    });
  }

  /** Completes with whether the back end has answered. */
  checkUserPlayedGame({ userId, gameId }: { userId: string; gameId: string }): Promise<boolean> {
    const game = JSON.stringify([userId, gameId]);
    if (this.askedGame !== game) this.isUserPlayedGame = false;
    this.askedGame = game;
    return request(this, {
      failed: false,
      send: async () => ({ status: 'SUCCESS', data: await hasPlayedGame({ userId, gameId }) }),
      isStillWanted: () => this.askedGame === game,
      onDone: (hasPlayed = false) => {
        this.isUserPlayedGame = hasPlayed;
      },
    });
  }

  // The hunt for coins. A screen's key tells its subject, too.

  setFindAndClickGameStarted(isStarted: boolean, gameId = '') {
    this.findAndClickGameStarted = isStarted;
    this.findAndClickGameId = gameId;
    this.findAndClickStartTime = isStarted ? Date.now() : 0;
  }

  setFindAndClickScreenVisited(screen: string) {
    if (screen) this.findAndClickScreenVisited = [...this.findAndClickScreenVisited, screen];
  }

  setFindAndClickCountDetails(screen: string) {
    if (screen) this.findAndClickCountDetails = [...this.findAndClickCountDetails, screen];
  }

  setFindAndClickGameCoupon(coupon: string) {
    if (coupon) this.findAndClickGameCoupon = coupon;
  }

  /** Ends the hunt, but keeps the coupon, which is good for the next one too. */
  resetFindAndClickGameValues() {
    this.setFindAndClickGameStarted(false);
    this.findAndClickCountDetails = [];
    this.findAndClickScreenVisited = [];
  }

  reset() {
    resetStore(this, ['games', 'findAndClickGameCoupon']);
    this.resetFindAndClickGameValues();
  }
}
