import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';

import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { isAskingOnBack } from '#/foundation/navigation/askingScreens';
import { isOpenedAbove } from '#/foundation/navigation/navigationService';
import { resetToExploreTab } from '#/foundation/navigation/resetActions';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

import { UpcomingBookingsList } from './UpcomingBookingsList';

const { event, click } = analyticsEvents.YourBookings;

/** Every trip that the traveller has booked. */
export const YourBookingsScreen = withErrorBoundary({ isRoot: true })(
  observer(function YourBookingsScreen({ navigation, route }: ScreenProps) {
    const { yourBookingsStore, itineraries } = rootStore;
    const isLoggedIn = useIsLoggedIn();
    /** The trip that was tapped last, and the same while it is loading. */
    const tappedId = useRef('');
    const loadingId = useRef('');

    useEffect(() => void rootStore.yourBookingsStore.getUpcomingItineraries(), []);

    // Whichever screen comes to the front, a trip that is still loading is given up.
    useEffect(() => {
      const giveUp = () => {
        loadingId.current = '';
      };
      const stopListening = navigation.addListener('blur', giveUp);
      return () => {
        stopListening();
        giveUp();
      };
    }, [navigation]);

    const planTrip = () => navigation.dispatch(resetToExploreTab());
    function close() {
      // The reset would drop what was begun beneath.
      const isBegunBeneath = navigation.getState().routes.some(({ key }) => isAskingOnBack(key));
      if (isBegunBeneath || isOpenedAbove(route.key)) navigation.goBack();
      else planTrip();
    }
    useBackButton(true, close);

    async function pick(itineraryId: string) {
      recordEvent(event, { click: click.selectItinerary });
      tappedId.current = itineraryId;
      loadingId.current = itineraryId;
      const selectedId = await itineraries.selectItinerary(itineraryId);
      // Another trip was tapped meanwhile, or the screen was left or covered.
      if (loadingId.current !== itineraryId) return;
      const isStillWanted = () => tappedId.current === itineraryId;
      if (selectedId) await postBookingRoute(selectedId, navigation, isStillWanted);
      else showAlert('Error!', 'Unable to fetch Itinerary Details...');
    }

    return (
      <Screen
        header={
          <SimpleHeader
            title="My Bookings"
            navigation={navigation}
            LeftButton={<BookingsCloseButton onClose={close} />}
          />
        }
      >
        {isLoggedIn ? (
          <UpcomingBookingsList
            trips={yourBookingsStore.itineraries}
            isLoading={yourBookingsStore.isLoading}
            hasFailed={yourBookingsStore.hasError}
            onRefresh={() => void yourBookingsStore.getUpcomingItineraries()}
            onPick={(itineraryId) => void pick(itineraryId)}
            onPlanTrip={planTrip}
          />
        ) : (
          <LoginRequiredPlaceholder params={{}} />
        )}
      </Screen>
    );
  }),
);

function BookingsCloseButton({ onClose }: { onClose: () => void }) {
  const press = () => {
    recordEvent(event, { click: click.closeButton });
    onClose();
  };
  return (
    <Touchable aria-label="Close" width={62} paddingLeft={16} onPress={press}>
      <FontIcon name={CONSTANT_closeIcon} size={24} color={CONSTANT_black2} />
    </Touchable>
  );
}
