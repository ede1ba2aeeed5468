/*
 * Shows a saved itinerary and renews its price on request. Two loads run side by side: the
 * timeline, and the trip, which goes into the itinerary's view model when it arrives. The texts
 * are then made by `describeSavedTrip` from the route's parameters, brought up to date by
 * `updateParams`, and from that model. Coming back to the screen loads both again, and
 * `updateCost` first makes sure that it holds the latest trip, since it sends that trip's
 * configuration to be costed.
 */
import { observer } from 'mobx-react-lite';

import { useItineraryCost } from '#/features/shared/itinerary/costing/useItineraryCost';
import { useItineraryViewModel } from '#/features/shared/itinerary/viewModel/useItineraryViewModel';
import { useLoad, type Load } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_ITINERARY, SCREEN_NOTIFICATION_DETAILS } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { toastBottom } from '#/foundation/utils/toasts';
import { isLatest } from '#/stores/openWork';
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
import { loadTrip, updateParams, type LoadedTrip } from './savedTrip';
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
  // The timeline has a load of its own, so the trip doesn't wait for it. Until it arrives,
  // `NotificationTimeline` gets undefined and draws nothing.
  const timeline = useLoad(() => fetchTimeline(itineraryId), [itineraryId]);
  // The loader gets the trip that is held so far, which is why `details` occurs in its own
  // definition. TypeScript can't infer a type from that, so it is written out.
  const details: Load<LoadedTrip> = useLoad(() => loadTrip(itineraryId, details.data), [itineraryId], {
    onSuccess: ({ record }) => itinerary.updateItinerary(record),
    onError() {
      // Only a failed first load leaves the screen, as there is nothing to show. After a failed
      // reload the earlier trip stays.
      toastBottom('Unable to retrieve Itinerary info');
      if (!details.data) navigation.goBack();
    },
  });

  // Only the trip's promise is returned, because `catchUp` waits for it. The timeline is left to
  // itself.
  function reload() {
    void timeline.reload();
    return details.reload();
  }
  useReturn(reload);

  /** Loads the trip again unless it is the latest, as after another choice on its itinerary. */
  const catchUp = async () => (!details.data || isLatest(details.data.record) ? details.data : reload());

  const [updateCost, isCosting] = useSubmit(async () => {
    // Catching up comes before the costing. Otherwise the configuration from before a change of
    // date or rooms would be sent, and the price would be for the wrong trip.
    const { itinerary: header, costingConfiguration: costingConfig } = (await catchUp())?.record ?? {};
    // The trip that has just been loaded may turn out to have a fresh price, or there may be no
    // trip at all. Nothing is sent then.
    if (!header?.staleCost || !costingConfig) return;
    try {
      const isDone = await updateItineraryCost(itineraryId, {
        costingConfig,
        flightsBookedByUserAlready: false,
        itineraryId: '',
        costingType: 'RECOST',
        name: '',
        leadSource: { deviceType: 'Android OS' },
      });
      // The costing may have left the record here out of date, in which case the new price is
      // fetched.
      if (isDone) await catchUp();
    } catch {
      toastBottom('Unable to fetch updated cost!');
    }
  });

  // The texts below draw on both `details.data` and the view model, so both must be filled. A
  // running costing also hides the page, and with it the button that started it.
  if (isCosting || !details.data || !itinerary.isItineraryLoaded) {
    return (
      <Screen header={<Header />}>
        <LoadingAnimation />
      </Screen>
    );
  }

  // Must come before the description, which takes the departure and the costing date from the
  // parameters alone. What was chosen since the link was made would otherwise not show.
  const params = updateParams(route.params, details.data);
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
