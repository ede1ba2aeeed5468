import { openPostBookingHome } from '#/features/shared/homeRouting/openPostBookingHome';
import { openSOFeedback } from '#/features/shared/homeRouting/postBookingRoute';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import { rootStore } from '#/stores/rootStore';
import { IntroCarousel } from '#/ui/common/intro/IntroCarousel';

/** Tells a traveller once what the app does for a booked trip. */
export function PostBookingIntroScreen({ route }: ScreenProps<'PostBookingIntro'>) {
  const [leave] = useSubmit(async () => {
    const { selectedItinerary, selectedItineraryId } = rootStore.itineraries;
    if (isStaycation(selectedItinerary)) await openPostBookingHome();
    else await openSOFeedback(selectedItineraryId);
  });

  return (
    <IntroCarousel
      introData={route.params?.introData ?? []}
      nextScreen={() => void leave()}
      descriptionTextStyle={{ textAlign: 'center' }}
    />
  );
}
