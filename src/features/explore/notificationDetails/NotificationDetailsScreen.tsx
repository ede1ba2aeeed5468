import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useItineraryCost } from '#/features/shared/itinerary/costing/useItineraryCost';
import { fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { expectItinerary } from '#/features/shared/itinerary/state/applyItineraryReply';
import { useItineraryViewModel } from '#/features/shared/itinerary/viewModel/useItineraryViewModel';
import { requireData } from '#/foundation/api/requireData';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_ITINERARY, SCREEN_NOTIFICATION_DETAILS } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { BOTTOM_BUTTON_CONTAINER_HEIGHT, BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { Header } from '#/ui/common/headers/Header';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { ParallaxScrollView } from '#/ui/common/parallax/ParallaxScrollView';
import { BLUR_HEADER_HEIGHT, PARALLAX_BANNER_HEIGHT } from '#/ui/common/parallax/parallaxSizes';
import { Column } from '#/ui/primitives/Column';
import { Screen } from '#/ui/screen/Screen';

import { describeSavedTrip } from './describeSavedTrip';
import { NotificationTimeline } from './NotificationTimeline';
import { fetchTimeline } from './requests';
import { SavedTripDetails } from './SavedTripDetails';

const ROOM_BELOW = BOTTOM_BUTTON_CONTAINER_HEIGHT + PARALLAX_BANNER_HEIGHT - BLUR_HEADER_HEIGHT;

/** An itinerary that was prepared for the user, with its price and its history. */
export const NotificationDetailsScreen = observer(function NotificationDetailsScreen({
  navigation,
  route,
}: ScreenProps<'NotificationDetails'>) {
  const itineraryId = route.params?.itineraryId;
  const itinerary = useItineraryViewModel();
  const { updateItineraryCost } = useItineraryCost();
  const [recosted, setRecosted] = useState<{ itineraryId: string; costedDateMillis: number }>();
  const timeline = useLoad(() => fetchTimeline(itineraryId), [itineraryId]);
  const details = useLoad(() => loadItinerary(itineraryId), [itineraryId], {
    onSuccess: ({ record }) => itinerary.updateItinerary(record),
    onError() {
      toastBottom('Unable to retrieve Itinerary info');
      navigation.goBack();
    },
  });

  const [updateCost, isCosting] = useSubmit(async () => {
    const costingConfig = itinerary.isItineraryLoaded && itinerary.costingConfig;
    if (!costingConfig) return;
    try {
      const isDone = await updateItineraryCost(itineraryId, {
        costingConfig,
        flightsBookedByUserAlready: false,
        itineraryId: '',
        costingType: 'RECOST',
        name: '',
        leadSource: { deviceType: 'Android OS' },
      });
      if (!isDone) return;
      setRecosted({ itineraryId, costedDateMillis: Date.now() });
      void timeline.reload();
      await details.reload();
    } catch {
      toastBottom('Unable to fetch updated cost!');
    }
  });

  if (isCosting || !details.data || !itinerary.isItineraryLoaded) {
    return (
      <Screen header={<Header />}>
        <LoadingAnimation />
      </Screen>
    );
  }

  // The time of costing in the route's parameters belongs to the old price.
  const params = recosted?.itineraryId === itineraryId ? { ...route.params, ...recosted } : route.params;
  const trip = describeSavedTrip(params, itinerary, details.data.displayCurrency);
  return (
    <Screen edges={[]}>
      <FocusAwareStatusBar />
      <ParallaxScrollView
        bannerImage={trip.image}
        titleText={trip.title}
        titleNumberOfLines={2}
        smallText={trip.smallText}
        enableGradient
        backAction={() => navigation.goBack()}
      >
        <Column gap={32} padding={24} paddingBottom={ROOM_BELOW}>
          <SavedTripDetails trip={trip} updateCost={() => void updateCost()} />
          <NotificationTimeline notifData={timeline.data} />
        </Column>
      </ParallaxScrollView>
      <BottomButtonBar
        disableLeftButton
        rightButtonName="View itinerary"
        rightButtonAction={() =>
          navigateTo(SCREEN_ITINERARY, { itineraryId, itinerarySource: SCREEN_NOTIFICATION_DETAILS })
        }
      />
    </Screen>
  );
});

async function loadItinerary(itineraryId: string) {
  const reply = await fetchItineraryDetails(itineraryId);
  return { record: expectItinerary(requireData(reply)), displayCurrency: reply.displayCurrency };
}
