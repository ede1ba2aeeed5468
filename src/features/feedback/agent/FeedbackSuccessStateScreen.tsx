import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Animation } from '#/ui/animations/Animation';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_lowRating_star, CONSTANT_star_animation } from '#/ui/tokens/animations';

export function FeedbackSuccessStateScreen({ navigation, route }: ScreenProps<'FeedbackSuccessState'>) {
  const { selectedItineraryId, goodRating } = route.params;
  const [goOn, isGoingOn] = useSubmit(() => postBookingRoute(selectedItineraryId, navigation));

  return (
    <Screen backgroundColor="accent001">
      <Column flex={1} alignItems="center" justifyContent="center" gap={24}>
        <Animation
          autoPlay
          source={goodRating ? CONSTANT_star_animation : CONSTANT_lowRating_star}
          style={{ width: 160, height: 160 }}
        />
        <Text role="heading" variant="title" lineHeight={28} textAlign="center" color="grey017">
          {goodRating ? ' We’re glad you liked\n the experience' : 'We hope\nit gets better from now!'}
        </Text>
        <Button
          text="Go to Homescreen"
          icon="ChevronRight"
          iconPosition="right"
          width="90%"
          height={48}
          marginTop={16}
          backgroundColor="green010"
          loading={isGoingOn}
          onPress={() => void goOn()}
        />
      </Column>
    </Screen>
  );
}
