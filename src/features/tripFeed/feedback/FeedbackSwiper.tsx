/*
 * Lets the traveller swipe through questions and answer them with a thumb and a few words. A thumb
 * opens FeedbackModal for that question; its text goes to the back end through answer, and success
 * sends the card off the stack. Swiping a card away reports it as dismissed. While the modal is
 * open the feed's widgets are held, so that a reload does not disturb the writing.
 */
import { useEffect, useState } from 'react';

import { SwipeCardStack } from '#/features/shared/feedWidgets/alerts/SwipeCardStack';
import { recordWidget, type FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { sendAnswer } from '#/features/tripFeed/requests';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom, toastCenter } from '#/foundation/utils/toasts';
import type { FeedbackSwiperData } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_secondColor } from '#/ui/tokens/colors';

import { FeedbackModal } from './FeedbackModal';
import { QuestionCard } from './QuestionCard';

export type Question = FeedbackSwiperData['elements'][number];

interface FeedbackSwiperProps extends FeedWidgetProps, FeedbackSwiperData {
  toggleScrollLock?: (isEnabled: boolean) => void;
  /** Called once the back end has taken a positive answer. */
  onPraised?: () => void;
  /** Keeps the card where it is until what is written on it has been sent. */
  holdWidgets?: (isHeld: boolean) => void;
}

/** Questions about what the traveller has just done, to be answered or swiped away. */
export function FeedbackSwiper({
  elements,
  widgetName,
  callback,
  containerStyle,
  toggleScrollLock,
  onPraised,
  holdWidgets,
}: FeedbackSwiperProps) {
  // Closing sets isOpen to false but keeps the rest, so the modal stays mounted and its unsent
  // text survives. Its key is the question's url, so another question starts with an empty field.
  const [review, setReview] = useState<{ question: Question; isNegative: boolean; isOpen: boolean }>();
  const [answered, setAnswered] = useState<Question>();
  const isWriting = review?.isOpen;
  useEffect(() => {
    if (!isWriting) return undefined;
    holdWidgets?.(true);
    // The cleanup runs on closing and on unmounting alike, so the hold does not outlive the modal.
    return () => holdWidgets?.(false);
  }, [isWriting, holdWidgets]);

  const questions = readRecords(elements);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (questions.length === 0) return null;

  function openFeedBackModal(question: Question, isNegative: boolean) {
    recordWidget(widgetName);
    callback?.();
    setReview({ question, isNegative, isOpen: true });
  }

  async function submitFeedBack(text: string): Promise<boolean> {
    if (!review) return false;
    const { question, isNegative } = review;
    const isTaken = await answer(question, isNegative ? 'NEGATIVE' : 'POSITIVE', text);
    // Closes the modal whether or not the answer was taken; the result decides just the toast and
    // what follows.
    setReview({ ...review, isOpen: false });
    if (!isTaken) {
      toastBottom('Unable to collect feedback. Please try after sometime...');
      return false;
    }
    toastCenter('Thanks for the feedback!');
    // Handing the question to the stack as its leaving card is what makes it go after an answer.
    setAnswered(question);
    if (!isNegative) onPraised?.();
    return true;
  }

  function swipedCard(question: Question) {
    recordWidget(widgetName, '_DISMISSED');
    // An answered question must not be reported as dismissed too, so its url is compared before
    // sending.
    if (question.url !== answered?.url) void answer(question, 'DISMISSED');
  }

  return (
    <>
      <SwipeCardStack
        cards={questions}
        colorOf={() => CONSTANT_secondColor}
        cardHeight={112}
        emptyText="All caught up!"
        leavingCard={answered}
        style={containerStyle}
        onDrag={(isDragging) => toggleScrollLock?.(!isDragging)}
        onCardSwiped={swipedCard}
      >
        {(question) => (
          <QuestionCard {...question} onAnswer={(isNegative) => openFeedBackModal(question, isNegative)} />
        )}
      </SwipeCardStack>
      {review && (
        <FeedbackModal
          key={review.question.url}
          isVisible={review.isOpen}
          isNegative={review.isNegative}
          title={review.question.title}
          submit={submitFeedBack}
        />
      )}
    </>
  );
}

/** Resolves to whether the answer was taken. */
function answer(
  { url }: Question,
  responseType: 'POSITIVE' | 'NEGATIVE' | 'DISMISSED',
  review = '',
): Promise<boolean> {
  // The trip is the one selected at the moment of sending.
  const { selectedItineraryId: itineraryId } = rootStore.itineraries;
  // Turns a rejected request into false, so callers need no catch and a dismissal can ignore the
  // outcome.
  return sendAnswer(url, { itineraryId, review, responseType }).then(
    () => true,
    () => false,
  );
}
