import { useEffect, useRef, useState } from 'react';

import type { GameProps } from '#/features/games/GameProps';
import { GameSheet } from '#/features/games/GameSheet';
import { enteredDraw, popUpLost } from '#/features/games/outcome/defaultOutcomes';
import { GameOutcomeScreen } from '#/features/games/outcome/GameOutcomeScreen';
import { ScratchCardReward } from '#/features/games/outcome/ScratchCardReward';
import { createCoupon, creditCoins } from '#/features/games/requests';
import {
  COUPON_REWARD,
  LOYALTY_COINS_REWARD,
  LUCKY_DRAW_REWARD,
  rewardKind,
} from '#/features/games/rewardKind';
import { sendGameResult } from '#/features/shared/games/sendGameResult';
import { createSoundEffect } from '#/platform/media/createSoundEffect';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import type { GameConfig } from '#/stores/records/Game';
import { DarkHeader } from '#/ui/common/headers/DarkHeader';

import { drawGrids, GAME_SECONDS, gridNumberAt } from './grids';
import { PopUpBoard } from './PopUpBoard';

const pop = createSoundEffect(require('#assets/sounds/pop.wav'), 0.5);

interface PopUpTapGameProps extends GameProps {
  popUp: NonNullable<GameConfig['popUp']>;
}

/** A minute in which to tap the logo wherever it turns up among other icons. */
export function PopUpTapGame({
  popUp,
  gameId,
  config,
  startTime,
  open,
  onLeave,
  onClose,
}: PopUpTapGameProps) {
  const { title, finalScore, rewardsDetails: reward, gameEndDate } = popUp;
  const [grids] = useState(drawGrids);
  const [secondsLeft, setSecondsLeft] = useState(GAME_SECONDS);
  const [caught, setCaught] = useState<ReadonlySet<string>>(new Set());
  const [coupon, setCoupon] = useState('');
  const endTime = useRef(0);
  const isReported = useRef(false);

  const kind = rewardKind(reward);
  const gridNumber = gridNumberAt(secondsLeft);
  const keyOf = (position: number) => `${gridNumber}_${position}`;
  const isOver = secondsLeft === 0;
  const hasWon = isOver && finalScore > 0 && caught.size >= finalScore;

  function claimWin() {
    if (isReported.current) return;
    isReported.current = true;
    if (kind === LOYALTY_COINS_REWARD) creditCoins(reward, reward.value);
    void sendGameResult({
      gameId,
      gameType: 'POP_UP',
      title,
      startTime,
      endTime: endTime.current,
      score: caught.size,
      rewardType: reward?.type,
      reward: { value: finalScore, description: 'PopUp points' },
      gameEndDate,
    });
  }

  const onTimeUp = useEffectEvent(() => {
    endTime.current = Date.now();
    if (hasWon && kind === COUPON_REWARD) createCoupon(reward, setCoupon);
    if (hasWon && kind === LUCKY_DRAW_REWARD) claimWin();
  });

  useEffect(() => {
    if (isOver) return onTimeUp();
    pop.load();
    const timer = setInterval(() => setSecondsLeft((seconds) => Math.max(0, seconds - 1)), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  function catchLogo(position: number) {
    if (isOver || caught.has(keyOf(position))) return;
    pop.play();
    setCaught((before) => new Set(before).add(keyOf(position)));
  }

  function leave() {
    // The coupon exists before its card is scratched. Without a result it could be won again and again.
    if (hasWon && kind === COUPON_REWARD) claimWin();
    onLeave();
  }

  function renderOutcome() {
    if (!isOver) return undefined;
    if (!hasWon)
      return <GameOutcomeScreen outcome={config.looserScreenData ?? popUpLost} onClose={onClose} />;
    if (kind === LUCKY_DRAW_REWARD) {
      return (
        <GameOutcomeScreen isLuckyDraw outcome={config.luckyDrawScreeData ?? enteredDraw} onClose={onClose} />
      );
    }
    return (
      <ScratchCardReward
        points={coupon || (reward?.value ?? 0)}
        reward={reward}
        onScratchDone={claimWin}
        onClose={onClose}
      />
    );
  }

  return (
    <GameSheet
      open={open}
      title={title}
      header={<DarkHeader title={title} leftAction={leave} />}
      onLeave={leave}
      outcome={renderOutcome()}
      hasWon={hasWon}
    >
      <PopUpBoard
        points={caught.size}
        secondsLeft={secondsLeft}
        grid={grids[gridNumber - 1] ?? []}
        isCaught={(position) => caught.has(keyOf(position))}
        onCatch={catchLogo}
      />
    </GameSheet>
  );
}
