/*
 * Shows activities as a scrolling list of cards and reports a press with the whole activity. Each
 * card sits in its own WidgetBoundary, which is given the record it draws.
 */
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import type { Activity } from '#/stores/records/Activity';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyState } from '#/ui/common/layout/EmptyState';

import { ActivityCard } from './ActivityCard';

interface ActivityListingProps {
  data: readonly Activity[];
  /** Without it the cards say nothing of bookings and prices. */
  displayCurrency?: string;
  /** Follows the last card, in place of the coin. */
  findCardElement?: ReactElement;
  onPress: (activity: Activity) => void;
}

export function ActivityListing({
  data,
  displayCurrency,
  findCardElement = <FindCoinWidget />,
  onPress,
}: ActivityListingProps) {
  // The index is part of the key because an id may occur twice: id 7 at positions 0 and 3 gives "7
  // 0" and "7 3". The closing element needs at least one card; an empty list shows "No data"
  // alone.
  return (
    <FlatList
      data={data}
      keyExtractor={({ planningToolId }, index) => `${planningToolId} ${index}`}
      initialNumToRender={3}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ gap: 12, padding: 16 }}
      ListEmptyComponent={<EmptyState text="No data" />}
      ListFooterComponent={data.length > 0 ? findCardElement : null}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <ActivityCard activity={item} displayCurrency={displayCurrency} onPress={() => onPress(item)} />
        </WidgetBoundary>
      )}
    />
  );
}
