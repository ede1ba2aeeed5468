import { useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';

import type { GameProps } from '#/features/games/GameProps';
import { GameSheet } from '#/features/games/GameSheet';
import { enteredDraw, quizLost } from '#/features/games/outcome/defaultOutcomes';
import { GameOutcomeScreen } from '#/features/games/outcome/GameOutcomeScreen';
import { ScratchCardReward } from '#/features/games/outcome/ScratchCardReward';
import { payReward } from '#/features/games/payReward';
import { COUPON_REWARD, LUCKY_DRAW_REWARD, rewardKind } from '#/features/games/rewardKind';
import { AnswerFeedback } from '#/features/shared/games/AnswerFeedback';
import { scoreQuiz, type QuizAnswers } from '#/features/shared/games/quizAnswers';
import { sendGameResult } from '#/features/shared/games/sendGameResult';
import { Picture } from '#/platform/media/Picture';
import type { GameReward } from '#/stores/records/Game';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_FLAG_BG } from '#/ui/tokens/images';

import { QuestionBlock } from '#/features/shared/games/QuestionBlock';
import { toQuizResult, type QuizSettings } from './toQuizResult';
import { useSlideToNext } from '#/features/shared/games/useSlideToNext';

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
  const [answers, setAnswers] = useState<QuizAnswers>({});
  const [isOver, setIsOver] = useState(false);
  const [coupon, setCoupon] = useState('');
  const { style: slideStyle, isLeaving, slide } = useSlideToNext();
  const isPaid = useRef(false);
  const scroller = useRef<ScrollView>(null);

  const question = questions[position];
  const chosen = answers[position];
  const isAnswered = chosen !== undefined && !isLeaving && !isOver;
  const hasEnough = scoreQuiz(questions, answers) >= finalScore;

  function payOnce() {
    if (!hasEnough || isPaid.current) return;
    isPaid.current = true;
    payReward(reward, setCoupon);
  }

  function next() {
    if (position < questions.length - 1) return slide(() => setPosition(position + 1));
    payOnce();
    setIsOver(true);
  }

  /** The result names the reward as soon as the points suffice, so who leaves early with enough is paid, too. */
  function reportAnd(end: () => void) {
    payOnce();
    void sendGameResult(toQuizResult(play, quiz, answers));
    end();
  }
  const close = () => reportAnd(onClose);

  function renderOutcome() {
    if (!isOver) return undefined;
    if (!hasEnough) return <GameOutcomeScreen outcome={looserScreenData ?? quizLost} onClose={close} />;
    if (rewardKind(reward) === LUCKY_DRAW_REWARD) {
      return <GameOutcomeScreen isLuckyDraw outcome={luckyDrawScreeData ?? enteredDraw} onClose={close} />;
    }
    return (
      <ScratchCardReward
        points={shownAmount(reward)}
        reward={reward}
        coupon={coupon}
        shareMessage={shareMessage}
        onClose={close}
      />
    );
  }

  return (
    <GameSheet
      open={open}
      title={title}
      onLeave={() => reportAnd(onLeave)}
      outcome={renderOutcome()}
      hasWon={hasEnough}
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

function shownAmount(reward: GameReward): number {
  if (rewardKind(reward) !== COUPON_REWARD) return reward?.reward ?? 0;
  const redemption = reward.couponDetails?.couponRedemption;
  return redemption?.maxDiscount || redemption?.discountAmount || 0;
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
  flag: { position: 'absolute', right: 0, bottom: 0, width: 160, height: 160, opacity: 0.15 },
});
