/*
 * Gives a play one id, lets its result be kept repeatedly but reported once, and turns the answer
 * to the report into state that the game renders.
 */
import { useRef, useState } from 'react';

import { keepGameResult, sendGameResult, type PlayedGame } from '#/features/shared/games/sendGameResult';
import { createUuid } from '#/platform/device/createUuid';
import { useIsMounted } from '#/platform/react/useIsMounted';
import type { GameReward } from '#/stores/records/Game';

import type { Play } from './GameProps';

/**
 * Leaves out the fields that the hook fills in from the play itself.
 */
type Outcome = Omit<PlayedGame, 'gameId' | 'startTime' | 'userId' | 'userName'>;

/** Reports a play as it ends, once, and follows what it has won. */
export function usePlayReport({ gameId, startTime, userId, userName }: Play) {
  // Keeping and reporting share this id, which ties the two to the same play.
  const [playId] = useState(createUuid);
  const [win, setWin] = useState({ coupon: '', isLost: false });
  // A ref takes effect at once, whereas state would let a second call in the same render through.
  const isReported = useRef(false);
  const isShown = useIsMounted();
  const play = { gameId, startTime, userId, userName };

  /** What counts when the app is ended before the play is reported. */
  async function keep(outcome: Outcome, reward?: GameReward): Promise<void> {
    if (!isReported.current) await keepGameResult(playId, { ...play, ...outcome }, reward);
  }

  function report(outcome: Outcome, reward?: GameReward): void {
    if (isReported.current) return;
    isReported.current = true;
    const onWin = (coupon: string | undefined) => {
      // Undefined means the win is gone, while an empty string means it stands without a code.
      setWin({ coupon: coupon ?? '', isLost: coupon === undefined });
      // Tells the sender whether the game was still on screen to show the win.
      return isShown();
    };
    void sendGameResult({ ...play, ...outcome }, { reward, onWin, playId });
  }

  return { keep, report, ...win };
}
