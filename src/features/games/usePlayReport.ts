import { useEffect, useRef, useState } from 'react';

import { sendGameResult, type PlayedGame } from '#/features/shared/games/sendGameResult';
import type { GameReward } from '#/stores/records/Game';

import type { Play } from './GameProps';

/** Reports a play as it ends, once, and follows what it has won. */
export function usePlayReport({ gameId, startTime, userId, userName }: Play) {
  const [win, setWin] = useState({ coupon: '', isLost: false });
  const isReported = useRef(false);
  const isShown = useRef(false);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  function report(
    game: Omit<PlayedGame, 'gameId' | 'startTime' | 'userId' | 'userName'>,
    reward?: GameReward,
  ): void {
    if (isReported.current) return;
    isReported.current = true;
    void sendGameResult({ gameId, startTime, userId, userName, ...game }, reward, (coupon) => {
      setWin({ coupon: coupon ?? '', isLost: coupon === undefined });
      return isShown.current;
    });
  }

  return { report, ...win };
}
