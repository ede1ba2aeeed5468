import { useEffect, useRef, useState } from 'react';
import { Keyboard, LayoutAnimation } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { rememberTrip } from '#/stores/machinery/trips';
import { rootStore } from '#/stores/rootStore';

/**
 * The reviews by the identifiers of their options. An option is selected while it has an entry, even an empty
 * one.
 */
type Reviews = Readonly<Record<string, string>>;

const withoutBlanks = (reviews: Reviews): Reviews =>
  Object.fromEntries(
    Object.entries(reviews)
      .map(([option, text]) => [option, text.trim()])
      .filter(([, text]) => text),
  );

/** Undefined when the question has been replaced by another. */
function findAnswer(identifier: string) {
  const { feedbackData, isFeedbackPositive } = rootStore.feedbackPrompt;
  const [question] = feedbackData;
  const item = question?.items?.[isFeedbackPositive ? 0 : 1];
  if (question?.identifier !== identifier || !item) return undefined;
  return { itineraryId: question.itineraryId, identifier, responseType: item.title, url: question.url };
}

/**
 * What is written in answer to a question, starting with the words of a try that failed.
 * It is sent once, at the latest when the screen goes away.
 */
export function usePromptReviews(identifier: string) {
  const { feedbackPrompt } = rootStore;
  const [inItsTrip] = useState(rememberTrip);
  const [reviews, setReviews] = useState<Reviews>(() => {
    const answer = findAnswer(identifier);
    return answer ? feedbackPrompt.draftOf(answer) : {};
  });
  const [focusedOption, setFocusedOption] = useState<string>();
  const isFinished = useRef(false);

  const write = (option: string, text: string) => setReviews((before) => ({ ...before, [option]: text }));

  function startWriting(option: string) {
    LayoutAnimation.easeInEaseOut();
    setFocusedOption(option);
    write(option, reviews[option] ?? '');
  }

  function stopWriting() {
    Keyboard.dismiss();
    LayoutAnimation.easeInEaseOut();
    setFocusedOption(undefined);
    setReviews(withoutBlanks);
  }

  function remove(option: string) {
    write(option, '');
    stopWriting();
  }

  /**
   * Tells the store that the panel is closed, and sends the reviews if there are any. Going back is up to the
   * caller.
   */
  function finish() {
    feedbackPrompt.feedbackPanelClosed();
    if (isFinished.current) return;
    isFinished.current = true;
    inItsTrip(send);
  }

  function send() {
    const found = findAnswer(identifier);
    if (!found) return;
    const { url, ...answer } = found;
    const written = withoutBlanks(reviews);
    if (Object.keys(written).length === 0) feedbackPrompt.discardDraft(answer);
    else void feedbackPrompt.submitFeedback({ ...answer, reviews: written }, url);
  }

  const onKeyboardHidden = useEffectEvent(stopWriting);
  const onRemoved = useEffectEvent(() => {
    feedbackPrompt.resetAnimationFeedback();
    finish();
  });
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onKeyboardHidden());
    return () => {
      subscription.remove();
      onRemoved();
    };
  }, []);

  const hasReviews = Object.keys(reviews).length > 0;
  return { reviews, hasReviews, focusedOption, startWriting, write, stopWriting, remove, finish };
}
