import { ActivityIndicator, ScrollView } from 'react-native';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';

import { ActivityFeedbackRow } from './ActivityFeedbackRow';
import { DayReviewCard } from './DayReviewCard';
import { useDayReview } from './useDayReview';

export function OnTripDailyFeedBackScreen(props: ScreenProps<'OnTripDailyFeedBack'>) {
  const { navigation, route } = props;
  const { date, footerDetails } = route.params;
  const { day, activities, propsOf, hasWords, submit, isSubmitting } = useDayReview(props);
  const hasQuestions = day !== undefined || activities.length > 0;

  const goBack = useConfirmedBack(hasWords, 'textEditor', navigation);

  const submitButton = (
    <GradientButton
      aria-label="Submit"
      aria-busy={isSubmitting}
      text={isSubmitting ? '' : 'Submit'}
      alignSelf="stretch"
      margin={16}
      onPress={() => void submit()}
    >
      {isSubmitting && <ActivityIndicator color={theme.colors.textInverse} />}
    </GradientButton>
  );

  return (
    <Screen
      header={<Header title="Day Review" leftAction={goBack} />}
      footer={hasQuestions && submitButton}
      backgroundColor="primary020"
      avoidKeyboard
      isSending={isSubmitting}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ gap: 12, padding: 16 }}>
        {!hasQuestions && <EmptyState text="There is nothing to review for this day." />}
        {day && <DayReviewCard date={date} cityName={footerDetails.cityName} {...propsOf(day)} />}
        {activities.length > 0 && (
          <Text role="heading" variant="subheading" marginTop={12} color="textPrimary">
            Rate Your Activities
          </Text>
        )}
        {activities.map((activity) => (
          <ActivityFeedbackRow key={activity.identifier} activity={activity} {...propsOf(activity)} />
        ))}
      </ScrollView>
    </Screen>
  );
}
