/*
 * Lays out the bookings tab of the selected trip: calendar, voucher lists, the button for the file
 * with all vouchers, and the way to reschedule or get support. The data lives in the root store,
 * and the observer redraws the screen when it changes. Loads start on mount, on return, on a pull
 * and on a retry, and they all lead to the same refresh, whose progress is read back from the two
 * stores.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { reloadTrip } from '#/features/shared/bookedTrip/loadTripFeed';
import { OfflineBanner } from '#/features/shared/bookedTrip/OfflineBanner';
import { PostBookingHeader } from '#/features/shared/bookedTrip/PostBookingHeader';
import { refreshBookingData } from '#/features/shared/bookedTrip/refreshBookingData';
import { SCREEN_RESCHEDULE_STATUS } from '#/foundation/constants/routeNames';
import { CONSTANT_vouchersMissingText } from '#/foundation/constants/uiTexts';
import { runDeferred } from '#/foundation/logging/runDeferred';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { getDeviceToken, registerFcmRefreshListener } from '#/foundation/push/getDeviceToken';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { BookingCalendar } from './calendar/BookingCalendar';
import { TripVouchersButton } from './download/TripVouchersButton';
import { OutlinedButton } from './frame/OutlinedButton';
import { VoucherAccordion } from './list/VoucherAccordion';

/**
 * Asks for the itinerary and the vouchers together, so the lists and the details shown with them
 * are renewed in one go.
 */
const refresh = () => reloadTrip(() => refreshBookingData({ itinerary: true, voucher: true }));
const refreshSoon = () => runDeferred(refresh);

/** The tab with everything that is booked for the selected trip. */
export const VouchersScreen = withErrorBoundary({ isRoot: true })(
  observer(function VouchersScreen({ navigation }: ScreenProps) {
    const { itineraries, voucherStore } = rootStore;
    const { selectedItineraryId } = itineraries;
    // Before a trip is loaded there may be no itinerary, and all three fields are then undefined.
    // The calendar still shows in that case, and the button reads 'Cancel/Reschedule'.
    const { openDate, revisedItineraryUrlKey, cancelled } = itineraries.selectedItinerary.itinerary ?? {};

    // The empty dependency lists make both effects run on mount and not on later renders. Coming
    // back to a mounted screen is covered by useReturn.
    useEffect(enablePushNotificationServices, []);
    useEffect(refreshSoon, []);
    useReturn(refreshSoon);

    // The calendar is left out for trips with an open date or a revised itinerary, and its
    // WidgetBoundary keeps an error there from taking down the rest of the tab. The key on
    // TripVouchersButton gives another trip a fresh button, so local state of one trip's download
    // isn't carried over to the next.
    return (
      <Screen header={<PostBookingHeader navigation={navigation} />} edges={['top']}>
        <OfflineBanner />
        <RefreshScrollView
          horizontalPadding={24}
          showsVerticalScrollIndicator={false}
          refreshing={itineraries.isLoading || voucherStore.isLoading}
          onRefresh={refresh}
          contentContainerStyle={{ paddingBottom: 24 }}
        >
          {!openDate && !revisedItineraryUrlKey && (
            <WidgetBoundary data={itineraries.selectedItinerary}>
              <BookingCalendar />
            </WidgetBoundary>
          )}
          {selectedItineraryId ? <SectionHeader sectionName="Trip Vouchers" /> : null}
          {voucherStore.areVouchersMissing && (
            <LoadFailed message={CONSTANT_vouchersMissingText} onRetry={refresh} paddingVertical={16} />
          )}
          <VoucherAccordion navigation={navigation} />
          {selectedItineraryId ? (
            <TripVouchersButton key={selectedItineraryId} itineraryId={selectedItineraryId} />
          ) : null}
          <OutlinedButton
            text={cancelled ? 'Raise a support ticket' : 'Cancel/Reschedule'}
            containerStyle={{ marginTop: 16, opacity: 0.8 }}
            action={() => navigation.navigate(SCREEN_RESCHEDULE_STATUS)}
          />
        </RefreshScrollView>
      </Screen>
    );
  }),
);

/**
 * Both calls are made inside withStoredToken, which decides when they run. Neither waits for the
 * other, and the screen waits for neither.
 */
function enablePushNotificationServices() {
  void withStoredToken(() => {
    void getDeviceToken(registerFcmRefreshListener);
    void rootStore.deviceDetailsStore.setDeviceDetails();
  });
}
