import { openPostBookingHome } from '#/features/shared/homeRouting/openPostBookingHome';
import { openSOFeedback } from '#/features/shared/homeRouting/postBookingRoute';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_openSOFeedbackLoadFailureText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastCenter } from '#/foundation/utils/toasts';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import { rootStore } from '#/stores/rootStore';
import { IntroCarousel } from '#/ui/common/intro/IntroCarousel';

/** Tells a traveller once what the app does for a booked trip. */
export function PostBookingIntroScreen({ navigation, route }: ScreenProps<'PostBookingIntro'>) {
  const [leave, isLeaving] = useSubmit(async () => {
    const { selectedItinerary, selectedItineraryId } = rootStore.itineraries;
    if (isStaycation(selectedItinerary)) return openPostBookingHome();
    const isOpened = await openSOFeedback(selectedItineraryId, navigation);
    if (!isOpened) toastCenter(CONSTANT_openSOFeedbackLoadFailureText.message);
  });

  return (
    <IntroCarousel
      introData={route.params?.introData ?? []}
      nextScreen={() => void leave()}
      isLeaving={isLeaving}
      descriptionTextStyle={{ textAlign: 'center' }}
    />
  );
}
