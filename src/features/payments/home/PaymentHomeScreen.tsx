import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { recordPaymentClick } from '#/features/payments/recordPaymentClick';
import { fetchPaymentMeta } from '#/features/payments/requests';
import { useRefreshIndicator } from '#/features/payments/useRefreshIndicator';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_PAYMENT_SUMMARY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { readRecords } from '#/foundation/utils/readRecords';
import type { TripSummary } from '#/stores/records/Booking';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { BookingPaymentCard } from './BookingPaymentCard';

const NO_BOOKINGS =
  'No active bookings found on this number. If the booking is made by someone else, you need an invite from them to proceed.';

/** The booked trips, each with how far it is paid. */
export const PaymentHomeScreen = observer(function PaymentHomeScreen({ navigation }: ScreenProps) {
  const store = rootStore.yourBookingsStore;
  const meta = useLoad(fetchPaymentMeta, []);
  const isRefreshing = useRefreshIndicator(meta) || store.isLoading;
  // A trip may just have been booked.
  useEffect(() => void store.getUpcomingItineraries(), [store]);

  const trips = readRecords(store.upcomingItineraries);
  const listed = trips.filter(({ itineraryId, completed }) => completed || meta.data?.[itineraryId]);
  const hasFailed = trips.length === 0 ? store.hasError : meta.hasFailed && !meta.data;

  function refresh() {
    void store.getUpcomingItineraries();
    void meta.reload();
  }
  useReturn(refresh);

  function open({ itineraryId, itineraryName }: TripSummary) {
    recordPaymentClick('selectItinerary');
    navigation.navigate(SCREEN_PAYMENT_SUMMARY, { itineraryId, itineraryName });
  }

  const notice = hasFailed ? (
    <LoadFailed onRetry={refresh} />
  ) : (
    trips.length === 0 && <EmptyState text={NO_BOOKINGS} />
  );

  return (
    <Screen header={renderStackHeader({ headerText: 'Payments', leftAction: navigation.goBack })}>
      <RefreshScrollView
        scrollComponent="FlatList"
        refreshing={isRefreshing}
        onRefresh={refresh}
        data={listed}
        keyExtractor={({ itineraryId }) => itineraryId}
        contentContainerStyle={styles.list}
        ListHeaderComponent={(!store.isLoading && notice) || null}
        renderItem={({ item: trip }) => (
          <WidgetBoundary data={meta.data}>
            <BookingPaymentCard trip={trip} meta={meta.data?.[trip.itineraryId]} onPress={() => open(trip)} />
          </WidgetBoundary>
        )}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({ list: { gap: 16, padding: 24 } });
