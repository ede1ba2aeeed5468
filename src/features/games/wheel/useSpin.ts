/*
 * Runs a wheel's single spin as one timed sequence. A press plays the button, slides the mascot in
 * and lets it push; then the winner is drawn and kept, the wheel turns to it, the result is
 * reported, and after a pause the prize is published. The component follows along through the
 * stage, the animated values and the prize.
 */
import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import type { Play } from '#/features/games/GameProps';
import { usePlayReport } from '#/features/games/usePlayReport';
import { LOYALTY_COINS_REWARD } from '#/features/shared/games/rewardKind';
import { wait } from '#/foundation/utils/wait';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useIsMounted } from '#/platform/react/useIsMounted';
import type { GameConfig, GameReward } from '#/stores/records/Game';

import { drawWinner } from './drawWinner';

export type SpinSettings = NonNullable<GameConfig['spin']>;

/**
 * The first three steps take 3200 ms before the draw. The turn and the pause add 7000 ms before
 * the prize shows.
 */
const BUTTON_MS = 1200;
const SLIDE_MS = 1000;
const RUN_UP_MS = 1000;
const SPIN_MS = 5000;
const PAUSE_MS = 2000;
const TURNS = 5;

/** Resolves by the clock, because an animation ends early when its view is removed. */
function animate(value: Animated.Value, toValue: number, duration: number) {
  const easing = Easing.inOut(Easing.ease);
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: hasNativeAnimation }).start();
  return wait(duration);
}

/** The one spin of a wheel. Once it turns, the result counts and is paid, even if the player leaves or ends the app. */
export function useSpin(play: Play, { title, options, gameEndDate }: SpinSettings) {
  // Held in state so that each render gets the same animated value and a running animation is not
  // lost.
  const [rotation] = useState(() => new Animated.Value(0));
  const [mascotSlide] = useState(() => new Animated.Value(0));
  const [stage, setStage] = useState<'ready' | 'pressed' | 'pushing'>('ready');
  /** Its amount is 0 for a loss. */
  const [prize, setPrize] = useState<{ amount: number; reward?: GameReward }>();
  const { keep, report, coupon, isLost } = usePlayReport(play);
  // Blocks a second press at once and is not reset, so a mounted wheel spins one time.
  const hasStarted = useRef(false);
  const isMounted = useIsMounted();

  async function spin() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setStage('pressed');
    await wait(BUTTON_MS);
    await animate(mascotSlide, 1, SLIDE_MS);
    setStage('pushing');
    await wait(RUN_UP_MS);
    // Leaving before this point ends the play without a draw or a report.
    if (!isMounted()) return;

    const winner = drawWinner(options, Math.random());
    // Without options the winner is position 0, which holds nothing; the reward is then undefined
    // and the spin counts as a loss.
    const reward = options[winner]?.rewardsDetails;
    const discount = reward?.couponDetails?.couponRedemption?.discountAmount ?? 0;
    // Coupon details decide by their presence, so a coupon without a discount amounts to 0 and
    // does not fall back on reward.reward.
    const amount = reward?.couponDetails ? discount : (reward?.reward ?? 0);
    const rewardType = reward?.type ?? LOYALTY_COINS_REWARD;
    const outcome = {
      gameType: 'SPIN',
      title,
      endTime: Date.now() + SPIN_MS,
      score: discount,
      rewardType,
      reward: { value: discount, description: rewardType },
      gameEndDate,
    } as const;
    // A loss is kept and reported too, but with no reward to pay.
    const won = amount ? reward : undefined;

    // Awaited before the turn, so the result is stored before the wheel can give it away.
    await keep(outcome, won);
    // At 0 the first slice is at the top; 90 more degrees bring it to the right, where the pointer
    // is, and each later slice needs one slice width less. With 8 options, winner 2 gives 1800 +
    // 90 - 90 = 1800.
    await animate(rotation, TURNS * 360 + 90 - (winner * 360) / options.length, SPIN_MS);
    report(outcome, won);

    // Leaves the stopped wheel in view, and gives the report time to bring the coupon before the
    // card appears.
    await wait(PAUSE_MS);
    setPrize({ amount, reward });
  }

  return { spin, stage, rotation, mascotSlide, prize, coupon, isLost };
}
