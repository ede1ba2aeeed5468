import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_FEEDBACK_SUCCESS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import type { FeedbackType } from '#/stores/records/TripOwner';
import { rootStore } from '#/stores/rootStore';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_infoRed, CONSTANT_quarts } from '#/ui/tokens/images';
import { mirrored } from '#/ui/tokens/mirrored';

import { AgentRatingCard } from './AgentRatingCard';

const ratedParties: Record<FeedbackType, string> = {
  SALES_OWNER: 'our Travel Expert',
  POST_BOOKING_SUPPORT: 'our Trip Custodian',
  ON_TRIP_SUPPORT: 'Quilmora',
  VISA_OWNER: 'our Visa Expert',
};

/** Asks for stars and a review of one of the people who look after the selected trip. */
export const AgentFeedbackScreen = observer(function AgentFeedbackScreen({
  navigation,
  route,
}: ScreenProps<'AgentFeedback'>) {
  const feedbackType = route.params?.fbType ?? 'SALES_OWNER';
  const { soFeedbackStore, itineraries } = rootStore;
  const { selectedItineraryId } = itineraries;
  const [rating, setRating] = useState(0);
  const [notes, setNotes] = useState('');
  const [wasRefused, setWasRefused] = useState(false);
  const isNarrow = useWindowSize().width < 360;
  const hasReview = notes.trim() !== '';
  const isReviewMissing = wasRefused && !hasReview;
  useConfirmedBack(hasReview && navigation.canGoBack(), 'textEditor', navigation);

  const findAgent = () => soFeedbackStore.ownerOf(selectedItineraryId, feedbackType);
  const loadAgent = () => soFeedbackStore.loadSODetails(selectedItineraryId, feedbackType);
  useLoad(loadAgent, [selectedItineraryId, feedbackType]);
  const agent = findAgent();

  async function save() {
    if (feedbackType === 'VISA_OWNER')
      return soFeedbackStore.saveSODetail(selectedItineraryId, { rating, feedbackType, notes });
    if (!agent && !(await loadAgent())) return false;
    const ownerId = findAgent()?.ownerId;
    return soFeedbackStore.saveSODetail(selectedItineraryId, { ownerId, notes, rating, feedbackType });
  }

  const [submit, isSubmitting] = useSubmit(async () => {
    setWasRefused(!hasReview);
    if (!hasReview) return;
    if (!(await save())) return showAlert('Error', 'Unable to submit feedback!');
    await untilFocused(navigation);
    navigation.replace(SCREEN_FEEDBACK_SUCCESS, { selectedItineraryId, goodRating: rating > 2 });
  });

  return (
    <Screen backgroundColor="accent001" avoidKeyboard isSending={isSubmitting}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Row justifyContent="center" gap={8} marginBottom={32}>
          <Picture source={CONSTANT_quarts} contentFit="contain" accessibilityLabel="" style={styles.quote} />
          <Text
            role="heading"
            variant="title"
            {...(isNarrow ? undefined : { fontSize: 26, lineHeight: 32 })}
            marginTop={12}
            textAlign="center"
            color="grey017"
          >
            {`Rate your Experience\nwith ${ratedParties[feedbackType]}`}
          </Text>
          <Picture
            source={CONSTANT_quarts}
            contentFit="contain"
            accessibilityLabel=""
            style={[styles.quote, mirrored]}
          />
        </Row>
        <AgentRatingCard
          name={agent?.name ?? ''}
          image={agent?.imageUrl ?? ''}
          rating={rating}
          review={notes}
          isReviewMissing={isReviewMissing}
          onRate={setRating}
          onReviewChange={setNotes}
        />
        <Row alignItems="center" justifyContent="center" gap={6} height={20} marginVertical={16}>
          {isReviewMissing && (
            <>
              <Picture source={CONSTANT_infoRed} accessibilityLabel="" style={styles.info} />
              <Text role="alert" color="danger">
                Please Provide feedback to continue
              </Text>
            </>
          )}
        </Row>
        <PrimaryButton
          text="Submit"
          icon={
            isSubmitting ? { element: <ActivityIndicator color={theme.colors.textInverse} /> } : undefined
          }
          disable={rating === 0}
          clickAction={() => void submit()}
          buttonStyle={[styles.button, (rating === 0 || !hasReview || isSubmitting) && styles.pale]}
        />
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  quote: { width: 19, height: 23 },
  info: { width: 16, height: 16 },
  button: { height: 48, borderRadius: 8, backgroundColor: theme.colors.green010 },
  pale: { backgroundColor: theme.colors.green012 },
});
