import { useRef } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { openPostBookingHome } from '#/shell/launch/openPostBookingHome';
import { openSOFeedback } from '#/shell/launch/postBookingRoute';
import { IntroCarousel, type IntroPage } from '#/shell/onboarding/intro/IntroCarousel';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import { rootStore } from '#/stores/rootStore';

/** Tells a traveller once what the app does for a booked trip. */
export function PostBookingIntroScreen({ route }: ScreenProps<{ introData?: readonly IntroPage[] }>) {
  const isLeaving = useRef(false);

  async function leave() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    const { selectedItinerary, selectedItineraryId } = rootStore.itineraries;
    if (isStaycation(selectedItinerary)) await openPostBookingHome();
    else await openSOFeedback(selectedItineraryId);
    isLeaving.current = false;
  }

  return (
    <IntroCarousel
      introData={route.params?.introData ?? []}
      nextScreen={() => void leave()}
      descriptionTextStyle={{ textAlign: 'center' }}
    />
  );
}
