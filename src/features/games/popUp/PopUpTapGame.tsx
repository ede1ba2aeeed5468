/*
 * Runs a tap game against a countdown. The seconds left select one of the grids drawn at the
 * start, and each caught logo is stored under its grid and position, so the size of that set is
 * the score. When the countdown reaches zero, an effect reports a win and the outcome screen is
 * chosen from the score, the kind of reward and what the report brought back.
 */
import { useEffect, useState } from 'react';

import type { GameProps } from '#/features/games/GameProps';
import { GameSheet } from '#/features/games/GameSheet';
import { enteredDraw, popUpLost } from '#/features/games/outcome/defaultOutcomes';
import { GameOutcomeScreen } from '#/features/games/outcome/GameOutcomeScreen';
import { ScratchCardReward } from '#/features/games/outcome/ScratchCardReward';
import { usePlayReport } from '#/features/games/usePlayReport';
import { lostWin } from '#/features/shared/games/lostWin';
import { amountOf, LUCKY_DRAW_REWARD, rewardKind } from '#/features/shared/games/rewardKind';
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
export function PopUpTapGame({ popUp, open, onLeave, onClose, ...play }: PopUpTapGameProps) {
  const { title, finalScore, rewardsDetails, gameEndDate } = popUp;
  // The amount of this game's prize is its value.
  const reward = { ...rewardsDetails, reward: rewardsDetails?.value };
  const { looserScreenData, luckyDrawScreeData } = play.config;
  // Passed as a function so that React draws the grids for the first render and keeps them.
  // Calling it here would draw new ones on each tick.
  const [grids] = useState(drawGrids);
  const [secondsLeft, setSecondsLeft] = useState(GAME_SECONDS);
  const [caught, setCaught] = useState<ReadonlySet<string>>(new Set());
  const { report, coupon, isLost } = usePlayReport(play);

  // Counts the shuffle times already reached: 60 seconds left gives grid 1, 55 gives grid 2 and 29
  // gives grid 7.
  const gridNumber = gridNumberAt(secondsLeft);
  // The grid number is part of the key because positions repeat between grids: "1_3" and "2_3" are
  // two separate catches.
  const keyOf = (position: number) => `${gridNumber}_${position}`;
  const isOver = secondsLeft === 0;
  // Without the check for a target above 0, a target of 0 would be won with no catches at all.
  const hasWon = isOver && finalScore > 0 && caught.size >= finalScore;

  /** A loss is not reported, so that the player may try again. */
  const reportWin = useEffectEvent(() => {
    if (!hasWon) return;
    const result = {
      gameType: 'POP_UP',
      title,
      endTime: Date.now(),
      score: caught.size,
      rewardType: reward.type,
      reward: { value: finalScore, description: 'PopUp points' },
      gameEndDate,
    } as const;
    report(result, reward);
  });

  // Depends on isOver and not on the seconds, so one interval lasts for the whole countdown. When
  // isOver turns true, the cleanup stops the interval before the win is reported.
  useEffect(() => {
    if (isOver) return reportWin();
    pop.load();
    // The updater form is needed because this closure keeps the seconds of the render that started
    // the timer. The lower bound of 0 keeps a late tick from going negative, which would make
    // isOver false again.
    const timer = setInterval(() => setSecondsLeft((seconds) => Math.max(0, seconds - 1)), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  function catchLogo(position: number) {
    // After the end the score has to stay as it was reported. A repeated tap would not change the
    // set, but it would play the sound again.
    if (isOver || caught.has(keyOf(position))) return;
    pop.play();
    // A copy is needed since React compares by identity and would not render again for a set
    // changed in place.
    setCaught((before) => new Set(before).add(keyOf(position)));
  }

  function renderOutcome() {
    if (!isOver) return undefined;
    if (!hasWon) return <GameOutcomeScreen outcome={looserScreenData ?? popUpLost} onClose={onClose} />;
    // Has to come before the reward screens, because hasWon stays true when the report finds that
    // the win is gone.
    if (isLost) return <GameOutcomeScreen outcome={lostWin} onClose={onClose} />;
    if (rewardKind(reward) === LUCKY_DRAW_REWARD) {
      return <GameOutcomeScreen isLuckyDraw outcome={luckyDrawScreeData ?? enteredDraw} onClose={onClose} />;
    }
    // The code goes in as points and not as coupon, so the card shows it without a coupon caption.
    // While the code is empty, the amount stands in for it.
    return <ScratchCardReward points={coupon || amountOf(reward)} reward={reward} onClose={onClose} />;
  }

  return (
    <GameSheet
      open={open}
      title={title}
      header={<DarkHeader title={title} leftAction={onLeave} />}
      onLeave={onLeave}
      outcome={renderOutcome()}
      hasWon={hasWon && !isLost}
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
