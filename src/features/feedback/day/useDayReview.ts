import { useRef, useState } from 'react';

import { sendDayReview } from '#/features/feedback/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_feedbackFooterText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { readRecords } from '#/foundation/utils/readRecords';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom } from '#/foundation/utils/toasts';
import { watchReset } from '#/stores/machinery/defineStore';
import type { DayFeedbackOption } from '#/stores/records/DayFeedback';
import { rootStore } from '#/stores/rootStore';

import type { DayAnswer, DayAnswerProps } from './DayAnswer';

/** Answers by the identifier of the option that they are about. */
type Answers = Record<string, DayAnswer>;

const isComplete = ({ isLiked, comment }: DayAnswer) => isLiked !== undefined && comment.trim() !== '';

/** The answers about a day and its activities, which go out as one list of likes and one of dislikes. */
export function useDayReview({ navigation, route }: ScreenProps<'OnTripDailyFeedBack'>) {
  const { data, isUserLiked, isUserDisliked, footerDetails } = route.params;
  const options = readRecords(data[0]?.items?.[0]?.options).filter(({ identifier }) => identifier);
  const day = options.find(({ identifier }) => identifier.includes('DAYREVIEW'));

  const [answers, setAnswers] = useState<Answers>(() =>
    day && (isUserLiked || isUserDisliked) ? { [day.identifier]: { isLiked: isUserLiked, comment: '' } } : {},
  );
  const [marksMissing, setMarksMissing] = useState(false);
  /** What the back end has taken already isn't sent again with the next try. */
  const accepted = useRef<Answers>({});

  const answerTo = ({ identifier }: DayFeedbackOption) => answers[identifier] ?? { comment: '' };

  /** Resolves to whether nothing of the list is left to send. */
  async function sendList(isLiked: boolean) {
    const unsent = Object.entries(answers).filter(
      ([id, answer]) => answer.isLiked === isLiked && !isDeepEqual(answer, accepted.current[id]),
    );
    if (unsent.length === 0) return true;
    const { status } = await sendDayReview({
      itineraryId: footerDetails.itineraryId,
      userId: rootStore.userStore.userDisplayDetails.userId,
      identifier: footerDetails.identifier,
      reviews: Object.fromEntries(unsent.map(([id, { comment }]) => [id, comment])),
      responseType: isLiked ? 'Yay!' : 'Meh.',
    });
    if (status === 'SUCCESS') Object.assign(accepted.current, Object.fromEntries(unsent));
    return status === 'SUCCESS';
  }

  const [submit, isSubmitting] = useSubmit(async () => {
    if (!options.map(answerTo).every(isComplete)) return setMarksMissing(true);
    const hasLoggedOut = watchReset(rootStore.userStore);
    try {
      // After a logout the rest would go out for whoever has signed in since.
      const isSent = (await sendList(true)) && !hasLoggedOut() && (await sendList(false));
      if (hasLoggedOut()) return;
      if (isSent) {
        toastBottom(CONSTANT_feedbackFooterText.submitSuccessful);
        // Loads the question in the footer of the feed again, since it is about the same day.
        void rootStore.feedbackPrompt.fetchFeedBackData();
        await untilFocused(navigation);
        navigation.goBack();
      } else if (Object.keys(accepted.current).length > 0) {
        showAlert('Something Went Wrong with the negative feedback');
      } else {
        showAlert('Something Went Wrong, please try later');
      }
    } catch (error) {
      logError(error);
      showAlert('error occurred');
    }
  });

  const propsOf = (option: DayFeedbackOption): DayAnswerProps => ({
    answer: answerTo(option),
    marksMissing,
    onChange: (answer) => setAnswers((before) => ({ ...before, [option.identifier]: answer })),
  });

  return {
    day,
    activities: options.filter((option) => option !== day),
    propsOf,
    hasWords: Object.values(answers).some(({ comment }) => comment.trim()),
    submit,
    isSubmitting,
  };
}
