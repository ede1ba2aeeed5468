/*
 * Booked trips are listed as cards that can be pulled to refresh, with a placeholder when there
 * are none. The parent owns the trips and the loading state; this list reports a refresh, a picked
 * trip or the wish to plan one through callbacks. A failed load and an empty result lead to
 * different placeholders.
 */
import { readRecords } from '#/foundation/utils/readRecords';
import type { TripSummary } from '#/stores/records/Booking';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyPlaceholder } from '#/ui/common/layout/EmptyPlaceholder';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_noBookingsIllus } from '#/ui/tokens/images';

import { BookingCard } from './BookingCard';

interface UpcomingBookingsListProps {
  trips: readonly TripSummary[];
  isLoading: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
  onPick: (itineraryId: string) => void;
  onPlanTrip: () => void;
}

export function UpcomingBookingsList({
  trips,
  isLoading,
  hasFailed,
  onRefresh,
  onPick,
  onPlanTrip,
}: UpcomingBookingsListProps) {
  // Used only while the list is empty: if a refresh fails with trips still there, the trips stay
  // on screen and this message is not shown.
  const placeholder = hasFailed ? <LoadFailed onRetry={onRefresh} /> : <NoBookings onPlanTrip={onPlanTrip} />;
  // While loading, an empty list shows no placeholder, so "No active bookings" does not flash up
  // before the first answer. Each card has its own boundary to keep a broken record from taking
  // the whole list down. The itinerary's id is the key and must be unique among the trips.
  // flexGrow lets the placeholder fill the height.
  return (
    <RefreshScrollView
      scrollComponent="FlatList"
      data={readRecords(trips)}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <BookingCard trip={item} onPress={() => onPick(item.itineraryId)} />
        </WidgetBoundary>
      )}
      keyExtractor={({ itineraryId }) => itineraryId}
      ListEmptyComponent={isLoading ? null : placeholder}
      refreshing={isLoading}
      onRefresh={onRefresh}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: trips.length > 0 ? 32 : 0 }}
    />
  );
}

function NoBookings({ onPlanTrip }: { onPlanTrip: () => void }) {
  return (
    <EmptyPlaceholder
      image={CONSTANT_noBookingsIllus}
      title="No active bookings"
      body="Lets Zelvorune."
      buttonText="Plan a trip"
      buttonAction={onPlanTrip}
      buttonContainerStyle={{ marginTop: 24 }}
      buttonTextStyle={{ fontSize: 17 }}
      buttonProps={{ textColor: CONSTANT_white, color: CONSTANT_firstColor, hasBorder: false }}
    />
  );
}
