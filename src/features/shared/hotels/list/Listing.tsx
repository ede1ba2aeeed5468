/*
 * Merges the exclusive hotels and the others into the rows of one virtualised list, leaving out
 * those that `isListed` rejects. Each row remembers its list and its position there, which is what
 * `onPress` reports. Scrolling is tracked here and passed to the cards, which put off mounting
 * their sliders until the list rests.
 */
import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { WishListIcon } from '#/features/shared/wishList/WishListIcon';
import type { Hotel } from '#/stores/records/Hotel';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Box } from '#/ui/primitives/Box';

import { HotelCard } from './HotelCard';
import { isListed, type HotelCardModel } from './mapHotelCards';
import { useIsScrolling } from './useIsScrolling';

interface ListingProps {
  isLoading?: boolean;
  topHotelList?: readonly HotelCardModel[];
  allHotelData?: readonly HotelCardModel[];
  /** Shows a text when both lists are empty. */
  isHotelDataAvailable?: boolean;
  /**
   * Follows "/night" after a dash, and is shown only if `perNight` is on.
   */
  paxText?: string;
  perNight?: boolean;
  showWishlistIcon?: boolean;
  /** `index` is the hotel's position in its list, hidden hotels included. */
  onPress: (hotel: Hotel, index: number, isTop: boolean) => void;
}

/**
 * The value that phones have by default. With the browser's, which is twice that, each render in a fling
 * takes too long.
 */
const DRAW_DISTANCE = 250;

/**
 * One shared array, because a new default on each render would make `useMemo` build the rows again
 * each time.
 */
const none: readonly HotelCardModel[] = [];

/**
 * The index is taken before filtering: if the first of two hotels is hidden, the second still has
 * index 1. Swapping the steps would shift the positions that `onPress` reports.
 */
const toRows = (cards: readonly HotelCardModel[], isTop: boolean) =>
  cards.map((card, index) => ({ card, index, isTop })).filter(({ card }) => isListed(card));

/** A list of the exclusive hotels, followed by all others. It fills its parent. */
export function Listing({
  isLoading,
  topHotelList = none,
  allHotelData = none,
  isHotelDataAvailable,
  paxText,
  perNight = true,
  showWishlistIcon,
  onPress,
}: ListingProps) {
  const rows = useMemo(
    () => [...toRows(topHotelList, true), ...toRows(allHotelData, false)],
    [topHotelList, allHotelData],
  );
  const { isScrolling, onScroll } = useIsScrolling();
  // Counts hidden hotels too, so a list with nothing but hidden ones stays blank instead of saying
  // that no hotels were found.
  const isEmpty = topHotelList.length + allHotelData.length === 0;
  // Gives "/night - 2 Adults" for the text "2 Adults", and just "/night" without one.
  const paxDetails = perNight ? ['/night', paxText].filter(Boolean).join(' - ') : '';

  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (isLoading) return <LoadingCards />;

  // Both lists count from 0, so the keys include `isTop`: "true 0" and "false 0" are different
  // rows. The item type keeps dark and light cards from being recycled into each other.
  return (
    <FlashList
      data={rows}
      keyExtractor={({ index, isTop }) => `${isTop} ${index}`}
      getItemType={({ isTop }) => (isTop ? 'top' : 'other')}
      maintainVisibleContentPosition={{ disabled: true }}
      onScroll={onScroll}
      drawDistance={DRAW_DISTANCE}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingVertical: 8 }}
      ListEmptyComponent={
        isEmpty && isHotelDataAvailable ? (
          <EmptyState text="No hotels found for the selected filters" />
        ) : null
      }
      ListFooterComponent={<FindCoinWidget />}
      renderItem={({ item: { card, index, isTop } }) => (
        <Box marginHorizontal={16} marginVertical={8}>
          <WidgetBoundary data={card}>
            <HotelCard
              card={card}
              isTop={isTop}
              paxDetails={paxDetails}
              isMoving={isScrolling}
              onPress={() => onPress(card.hotelData, index, isTop)}
            />
            {showWishlistIcon && (
              <WishListIcon
                planningToolId={card.hotelData.planningToolId}
                cost={card.hotelData.publishedCost}
              />
            )}
          </WidgetBoundary>
        </Box>
      )}
    />
  );
}
