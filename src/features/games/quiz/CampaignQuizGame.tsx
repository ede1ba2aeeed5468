/*
 * Plays a quiz one question at a time. A chosen answer is final: it brings up the verdict and the
 * Next button, and the result so far is kept at once in case the app ends. Next slides to the
 * following question or, after the last, reports the result and shows the outcome. Leaving early
 * takes the same reporting path, and usePlayReport lets just one report through.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';

import type { GameProps } from '#/features/games/GameProps';
import { GameSheet } from '#/features/games/GameSheet';
import { enteredDraw, quizLost } from '#/features/games/outcome/defaultOutcomes';
import { GameOutcomeScreen } from '#/features/games/outcome/GameOutcomeScreen';
import { ScratchCardReward } from '#/features/games/outcome/ScratchCardReward';
import { usePlayReport } from '#/features/games/usePlayReport';
import { AnswerFeedback } from '#/features/shared/games/AnswerFeedback';
import { lostWin } from '#/features/shared/games/lostWin';
import { QuestionBlock } from '#/features/shared/games/QuestionBlock';
import { scoreQuiz, type QuizAnswers } from '#/features/shared/games/quizAnswers';
import { amountOf, LUCKY_DRAW_REWARD, rewardKind } from '#/features/shared/games/rewardKind';
import { useSlideToNext } from '#/features/shared/games/useSlideToNext';
import { Picture } from '#/platform/media/Picture';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_FLAG_BG } from '#/ui/tokens/images';

import { toQuizResult, type QuizSettings } from './toQuizResult';

export function CampaignQuizGame({
  quiz,
  open,
  onLeave,
  onClose,
  ...play
}: GameProps & { quiz: QuizSettings }) {
  const { title, questions, finalScore, rewardsDetails: reward } = quiz;
  const { looserScreenData, luckyDrawScreeData, shareMessage } = play.config;
  const [position, setPosition] = useState(0);
  // Keyed by the position of the question; a missing key means it has no answer yet.
  const [answers, setAnswers] = useState<QuizAnswers>({});
  const [isOver, setIsOver] = useState(false);
  const { keep, report, coupon, isLost } = usePlayReport(play);
  const { style: slideStyle, isLeaving, slide } = useSlideToNext();
  const scroller = useRef<ScrollView>(null);

  // Undefined when the quiz has no questions, in which case no question block is drawn.
  const question = questions[position];
  const chosen = answers[position];
  // Turns false as soon as the slide begins, which takes Next away before a second tap could skip
  // a question. The comparison with undefined lets a falsy choice count as an answer.
  const isAnswered = chosen !== undefined && !isLeaving && !isOver;
  // Recomputed from the answers on each render, so it can become true before the last question.
  const hasEnough = scoreQuiz(questions, answers) >= finalScore;

  // A result below the target is reported too, but without a reward to pay.
  const end = () => report(toQuizResult(quiz, answers), hasEnough ? reward : undefined);

  // An effect event sees the latest quiz and answers, so the effect below can depend on the
  // answers alone.
  const keepAnswers = useEffectEvent(() => keep(toQuizResult(quiz, answers), hasEnough ? reward : undefined));
  useEffect(() => {
    // An answer's verdict shows at once, so nobody gets to give another one by ending the app.
    if (Object.keys(answers).length > 0) void keepAnswers();
  }, [answers]);

  // With three questions, positions 0 and 1 slide on and position 2 ends the quiz. The position
  // changes inside the callback given to slide, which leaves its timing to the animation.
  function next() {
    if (position < questions.length - 1) return slide(() => setPosition(position + 1));
    end();
    setIsOver(true);
  }

  /** Leaving early ends the quiz. A player who has enough points by then is paid all the same. */
  function leave() {
    // Harmless after a finished quiz, because report ignores a second call.
    end();
    onLeave();
  }

  // The order matters: a score below the target is settled first, then a win that the report found
  // to be gone, and what remains is a real prize. Until the quiz is over, undefined leaves the
  // questions on screen.
  function renderOutcome() {
    if (!isOver) return undefined;
    if (!hasEnough) return <GameOutcomeScreen outcome={looserScreenData ?? quizLost} onClose={onClose} />;
    if (isLost) return <GameOutcomeScreen outcome={lostWin} onClose={onClose} />;
    if (rewardKind(reward) === LUCKY_DRAW_REWARD) {
      return <GameOutcomeScreen isLuckyDraw outcome={luckyDrawScreeData ?? enteredDraw} onClose={onClose} />;
    }
    // The code may arrive after this card is first drawn. It then takes the main line, and the
    // amount moves into the caption.
    return (
      <ScratchCardReward
        points={amountOf(reward)}
        reward={reward}
        coupon={coupon}
        shareMessage={shareMessage}
        onClose={onClose}
      />
    );
  }

  // In onChoose the earlier answers are spread last, so the first choice stands: with { 0: 'A' }
  // given, choosing 'B' for question 0 yields { 0: 'A' } again. The scroller moves to the end when
  // the content grows after an answer, which brings the verdict and Next into view, and stays put
  // otherwise.
  return (
    <GameSheet
      open={open}
      title={title}
      onLeave={leave}
      outcome={renderOutcome()}
      hasWon={hasEnough && !isLost}
    >
      <Picture source={CONSTANT_FLAG_BG()} contentFit="contain" style={styles.flag} />
      <ScrollView
        ref={scroller}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => isAnswered && scroller.current?.scrollToEnd()}
      >
        <Box alignItems="center" gap={12}>
          <Text role="heading" variant="title" textAlign="center" color="textInverse">
            {title}
          </Text>
          <Box paddingHorizontal={12} paddingVertical={4} borderRadius={12} backgroundColor="primary016">
            <Text variant="captionStrong" letterSpacing={1} color="primary014">
              {`QUESTION ${position + 1} OF ${questions.length}`}
            </Text>
          </Box>
        </Box>
        <Animated.View style={slideStyle}>
          {question && (
            <QuestionBlock
              question={question}
              chosen={chosen}
              onChoose={(option) => setAnswers((given) => ({ [position]: option, ...given }))}
            />
          )}
        </Animated.View>
        {isAnswered && (
          <AnswerFeedback isRight={chosen === question?.answer}>
            <GradientButton text="Next" alignSelf="flex-start" minWidth={140} onPress={next} />
          </AnswerFeedback>
        )}
      </ScrollView>
    </GameSheet>
  );
}

/**
 * The flag is taken out of the layout and drawn before the scroller, so the questions pass over
 * it.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
  flag: { position: 'absolute', right: 0, bottom: 0, width: 160, height: 160, opacity: 0.15 },
});
