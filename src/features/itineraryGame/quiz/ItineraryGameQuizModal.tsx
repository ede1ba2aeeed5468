/*
 * Plays a quiz one question at a time in a full-screen modal. The answers collect in one map keyed
 * by the zero-based position. Choosing an option shows the verdict with a Next button, which
 * slides to the following question or, after the last one, ends the quiz. Each change of the map
 * goes out through onAnswer and the final map through onEnd, so scoring and sending are left to
 * the parent.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView } from 'react-native';

import { NightScreen } from '#/features/itineraryGame/NightScreen';
import { AnswerFeedback } from '#/features/shared/games/AnswerFeedback';
import { QuestionBlock } from '#/features/shared/games/QuestionBlock';
import type { QuizAnswers } from '#/features/shared/games/quizAnswers';
import { useSlideToNext } from '#/features/shared/games/useSlideToNext';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import type { QuizQuestion } from '#/stores/records/Game';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Text } from '#/ui/primitives/Text';

interface ItineraryGameQuizModalProps {
  title?: string;
  questions: readonly QuizQuestion[];
  /** Called after each answer, whose verdict then shows. */
  onAnswer: (answers: QuizAnswers) => void;
  /** Called after the last question, or when the player closes the quiz early. */
  onEnd: (answers: QuizAnswers) => void;
}

const OPTION_COLORS = { plain: 'blue010', right: 'primary023', wrong: 'red003' } as const;

export function ItineraryGameQuizModal({ title, questions, onAnswer, onEnd }: ItineraryGameQuizModalProps) {
  const [position, setPosition] = useState(0);
  // The first answer to a question stands, because onChoose spreads the earlier answers over the
  // new one. Choosing 2 and then 3 at position 0 leaves { 0: 2 }.
  const [answers, setAnswers] = useState<QuizAnswers>({});
  const { style: slideStyle, isLeaving, slide } = useSlideToNext();
  const page = useRef<ScrollView>(null);

  // Undefined when the list is empty, hence the guards in the markup.
  const question = questions[position];
  const chosen = answers[position];
  // Hides the verdict and its Next button while the slide runs, although the current position
  // already has an answer.
  const isAnswered = chosen !== undefined && !isLeaving;

  // Lets the effect call the latest onAnswer without depending on it. The parent passes a new
  // closure on each render, which would otherwise report the same answers again.
  const tellAnswers = useEffectEvent(onAnswer);
  useEffect(() => {
    if (Object.keys(answers).length > 0) tellAnswers(answers);
  }, [answers]);

  // Closing early takes this path too, so the map may have gaps or be empty.
  const end = () => onEnd(answers);
  // With 4 questions, positions 0 to 2 slide on and position 3 ends the quiz.
  const next = () => (position < questions.length - 1 ? slide(() => setPosition(position + 1)) : end());

  return (
    <FullScreenModal visible aria-label="Quiz" onClose={end}>
      <NightScreen>
        <CloseButton
          width={56}
          height={56}
          opacity={0.65}
          iconProps={{ width: 25, fill: 'textInverse' }}
          onPress={end}
        />
        <ScrollView
          ref={page}
          contentContainerStyle={{ gap: 16, padding: 24, paddingTop: 0 }}
          onContentSizeChange={() => isAnswered && page.current?.scrollToEnd()}
        >
          <Text role="heading" variant="title" textAlign="center" color="textInverse">
            {title}
          </Text>
          <Text variant="captionStrong" letterSpacing={1} textAlign="center" color="yellow002">
            {`QUESTION ${position + 1} OF ${questions.length}`}
          </Text>
          <Animated.View style={slideStyle}>
            {question && (
              <QuestionBlock
                question={question}
                chosen={chosen}
                colors={OPTION_COLORS}
                onChoose={(option) => setAnswers((given) => ({ [position]: option, ...given }))}
              />
            )}
          </Animated.View>
          {isAnswered && (
            <AnswerFeedback isRight={chosen === question?.answer}>
              <Button text="Next" alignSelf="flex-start" minWidth={140} height={48} onPress={next} />
            </AnswerFeedback>
          )}
        </ScrollView>
      </NightScreen>
    </FullScreenModal>
  );
}
