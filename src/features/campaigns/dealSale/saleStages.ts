/*
 * Decides from the campaign's times, the visitor's entry and a given clock which screen opens and
 * what the waiting screen shows. The clock is a parameter, so the same input gives the same
 * answer.
 */
import { DAY_MS } from '#/foundation/utils/tripDays';

import type { DealCampaignState } from './DealCampaignState';

type Stage = { view: 'countdown'; until: number } | { view: 'deals' | 'ended' | 'blocked' };

/** A sale lasts until a day after its end date. */
function isDuringSale(
  { saleDateInMilliSec: start, saleEndDateInMilliSec: end }: DealCampaignState,
  now: number,
) {
  // A start of 0 counts as begun and an end of 0 as open-ended.
  return start <= now && (!end || now < end + DAY_MS);
}

/** The screen on which the campaign opens. */
export function firstScreenOf(campaign: DealCampaignState, now: number) {
  const { saleDateInMilliSec: start, defaultWaitTimeInMilliSec: wait, currentUserDetail } = campaign;
  // Before the start anyone may join; during the sale only if there is a wait to serve.
  const canJoin = start > now || (isDuringSale(campaign, now) && wait > 0);
  if (canJoin && !currentUserDetail) return 'DealCampaignLanding';
  return start ? 'DealCampaignWaiting' : 'DealCampaignStatic';
}

/** What the waiting screen shows. */
export function stageOf(campaign: DealCampaignState, now: number): Stage {
  const { saleDateInMilliSec: start, saleEndDateInMilliSec: end, defaultWaitTimeInMilliSec: wait } = campaign;
  const joinedAt = campaign.currentUserDetail?.durationInMilliSec;
  // Without an entry a visitor is kept out while the sale lasts, but before it they see the
  // countdown and after it the end.
  if (joinedAt === undefined && isDuringSale(campaign, now)) return { view: 'blocked' };

  const hasJoinedInSale = joinedAt !== undefined && start > 0 && start <= joinedAt && joinedAt <= end;
  // Joined an hour ago with a two-hour wait, the deals open in one hour; with no wait, or an entry
  // from before the start, they open at the start.
  const opensAt = hasJoinedInSale && wait > 0 ? joinedAt + wait : start;
  if (now < opensAt) return { view: 'countdown', until: opensAt };
  return { view: now < end ? 'deals' : 'ended' };
}
