/*
 * Holds the games' requests to the back end: reading leaderboards, making a coupon and submitting
 * a result. The first two unwrap the response and reject when it is no use, while a submitted
 * result keeps its status for the caller to judge.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import {
  CONSTANT_createCoupon,
  CONSTANT_GAME_LEADERBOARD,
  CONSTANT_submitQuiz,
} from '#/foundation/constants/endpoints';
import type { GameReward } from '#/stores/records/Game';

import type { GameResult } from './GameResult';

export interface Leader {
  userId: string;
  userName: string;
  rank: number;
  score: number;
  /** In milliseconds. */
  duration: number;
  /** Rupees won. */
  rewardValue?: number | string;
  numberOfReferrals?: number;
  finalScore?: number;
}

export interface Leaderboard {
  gameId: string;
  gameType: string;
  title?: string;
  /** The best first. */
  leaders?: readonly Leader[];
  currentUser?: Leader;
}

interface LeaderboardQuery {
  /** Empty for all games. */
  gameIds: readonly string[];
  userId?: string;
  limit?: number;
}

/**
 * The query is sent as the body of a POST, and the user's id goes into the path as well. Aborting
 * the handle cancels the request.
 */
export function fetchLeaderboards(query: LeaderboardQuery, abortHandle?: AbortController) {
  const path = CONSTANT_GAME_LEADERBOARD({ userId: query.userId });
  return apiCall<Leaderboard[]>(path, query, 'POST', { abortHandle }).then(requireData);
}

/** Makes a coupon that only this user can redeem, and resolves to its code. */
export async function createCoupon({ couponDetails }: GameReward, userId?: string): Promise<string> {
  // The remaining details are spread over the defaults, so a reward can set its own prefix or
  // length. The rule with the user's id comes after them and can't be replaced that way.
  const { validDuration = 0, couponRedemption, ...overrides } = couponDetails ?? {};
  const validFrom = Date.now();
  const { data } = await apiCall<string[]>(CONSTANT_createCoupon, {
    locale: 'in',
    numberOfCoupons: 1,
    couponCodePrefix: 'QUIZ',
    length: 8,
    validFrom,
    validTo: validFrom + validDuration,
    maxRedemptions: 1,
    active: true,
    mobileOnly: true,
    ...overrides,
    itineraryCouponRule: { userId, couponRedemption: { ...couponRedemption } },
  }).then(expectSuccess);
  // An empty list counts as a failure, so the outbox tells the winner instead of showing a blank
  // code.
  const code = data?.[0];
  if (!code) throw new Error('The back end has made no coupon');
  return code;
}

/**
 * The outbox needs the raw status, because an expired session is tried again later but a refusal
 * is not.
 */
export const submitResult = (result: GameResult) => apiCall(CONSTANT_submitQuiz, result);
