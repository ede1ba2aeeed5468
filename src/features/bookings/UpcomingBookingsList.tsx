import type { TripSummary } from '#/stores/records/Booking';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyPlaceholder } from '#/ui/common/layout/EmptyPlaceholder';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { readRecords } from '#/foundation/utils/readRecords';
import { CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_noBookingsIllus } from '#/ui/tokens/images';

import { BookingCard } from './BookingCard';

interface UpcomingBookingsListProps {
  trips: readonly TripSummary[];
  isLoading: boolean;
  onRefresh: () => void;
  onPick: (itineraryId: string) => void;
  onClose: () => void;
}

export function UpcomingBookingsList({
  trips,
  isLoading,
  onRefresh,
  onPick,
  onClose,
}: UpcomingBookingsListProps) {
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
      ListEmptyComponent={isLoading ? null : <NoBookings onClose={onClose} />}
      refreshing={isLoading}
      onRefresh={onRefresh}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: trips.length > 0 ? 32 : 0 }}
    />
  );
}

function NoBookings({ onClose }: { onClose: () => void }) {
  return (
    <EmptyPlaceholder
      image={CONSTANT_noBookingsIllus}
      title="No active bookings"
      body="Lets Zelvorune."
      buttonText="Plan a trip"
      buttonAction={onClose}
      buttonContainerStyle={{ marginTop: 24 }}
      buttonTextStyle={{ fontSize: 17 }}
      buttonProps={{ textColor: CONSTANT_white, color: CONSTANT_firstColor, hasBorder: false }}
    />
  );
}
