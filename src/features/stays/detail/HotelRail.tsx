/*
 * Shows hotel cards side by side in a titled section that scrolls sideways, or nothing when there
 * are none. Each card has its own boundary, and a press hands back the card together with the
 * rail's isTop, so one handler can serve several rails.
 */
import { FlatList } from 'react-native';

import { HotelCard } from '#/features/shared/hotels/list/HotelCard';
import type { HotelCardModel } from '#/features/shared/hotels/list/mapHotelCards';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getRoomText } from '#/features/shared/hotels/stayTexts';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';

interface HotelRailProps {
  title: string;
  cards?: readonly HotelCardModel[];
  /**
   * Goes to each card and back through onPress. It also lifts the minimum height of 398 that other
   * cards have.
   */
  isTop?: boolean;
  onPress: (card: HotelCardModel, isTop: boolean) => void;
}

export function HotelRail({ title, cards, isTop = false, onPress }: HotelRailProps) {
  // At a window width of 390 a card is 320 wide; at 340 it shrinks to 300.
  const cardWidth = Math.min(320, useWindowSize().width - 40);
  const data = readRecords(cards);
  if (data.length === 0) return null;
  // The negative margin lets the cards scroll to the edges, past the section's sides, and the
  // equal padding of 20 brings the first card back in line. Keys are positions, so a hotel that is
  // listed twice causes no clash.
  return (
    <SectionContainer title={title}>
      <FlatList
        horizontal
        data={data}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -20 }}
        contentContainerStyle={{ gap: 12, paddingHorizontal: 20 }}
        renderItem={({ item: card }) => (
          <Box width={cardWidth} minHeight={isTop ? undefined : 398}>
            <WidgetBoundary data={card}>
              <HotelCard
                card={card}
                isTop={isTop}
                isStill
                paxDetails={`/night - ${getRoomText(card.hotelData?.roomsInHotel?.length)}`}
                onPress={() => onPress(card, isTop)}
              />
            </WidgetBoundary>
          </Box>
        )}
      />
    </SectionContainer>
  );
}
