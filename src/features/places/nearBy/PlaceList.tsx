/*
 * Lists places as pressable entries, each a photo over a summary card, and reports when the end of
 * the list comes near. It keeps no data of its own: the caller supplies the places and both
 * loading flags, and answers `onEndReached` and `onSelect`. The loading image appears in the
 * middle while the list is empty and in the footer once there are entries. Each entry has its own
 * error boundary.
 */
import { FlatList } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import type { Place } from '#/stores/records/Place';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_loadingIcon } from '#/ui/tokens/images';

import { PlaceSummaryCard } from './PlaceSummaryCard';

interface PlaceListProps {
  places: readonly Place[];
  isLoading: boolean;
  isNextPageLoading: boolean;
  /**
   * Fires when the end is within one screen length, as the threshold is 1. It may come more than
   * once, so the caller decides whether there is anything to load.
   */
  onEndReached: () => void;
  onSelect: (place: Place) => void;
}

export function PlaceList({ places, isLoading, isNextPageLoading, onEndReached, onSelect }: PlaceListProps) {
  const { height } = useWindowSize();

  // The index is part of the key because a place id may turn up twice, and equal keys would
  // confuse the list. The empty state is placed by the window: at a height of 800 its top margin
  // is 800 * 0.4 - 56 = 264.
  return (
    <FlatList
      data={places}
      keyExtractor={({ placeId }, index) => `${placeId} ${index}`}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <PlaceEntry place={item} onPress={() => onSelect(item)} />
        </WidgetBoundary>
      )}
      ListEmptyComponent={
        <Box alignItems="center" marginTop={height * 0.4 - 56}>
          {isLoading ? loadingImage : <EmptyState text="No items found for you current filters..." />}
        </Box>
      }
      // The footer keeps its height: a list that changes its length reports its end again, and would repeat a
      // failed request.
      ListFooterComponent={
        <Box alignItems="center" justifyContent="center" height={56}>
          {places.length > 0 && (isLoading || isNextPageLoading) && loadingImage}
        </Box>
      }
    />
  );
}

function PlaceEntry({ place, onPress }: { place: Place; onPress: () => void }) {
  // Only the first photo is used. A place without photos, or whose first one has no URL, shows
  // just its card.
  const photoUrl = place.photos?.[0]?.photoUrl;
  return (
    <Touchable activeOpacity={0.8} onPress={onPress}>
      {photoUrl ? <SmartImage source={{ uri: photoUrl }} style={{ width: '100%', height: 160 }} /> : null}
      <PlaceSummaryCard place={place} />
    </Touchable>
  );
}

/**
 * One element serves both the empty state and the footer. It can stand below the components
 * because they read it only when they render, after the module has been evaluated.
 */
const loadingImage = (
  <Picture source={CONSTANT_loadingIcon} accessibilityLabel="Loading" style={{ width: 40, height: 40 }} />
);
