import { startTransition, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Each } from '#/ui/common/errors/Each';
import { readRecords } from '#/ui/common/utils/readRecords';
import { Box } from '#/ui/primitives/Box';

export interface CardStripProps<Item> {
  /** As the back end lists them. One that can't be drawn is left out. */
  of: readonly Item[] | undefined;
  cardWidth: number;
  gap?: number;
  /** The others follow when the strip begins to move. Two fill the screen. */
  drawnAtFirst?: number;
  children: (item: Item, index: number) => ReactNode;
}

/** Cards side by side, from one edge of the screen to the other. */
export function CardStrip<Item>({
  of: items,
  cardWidth,
  gap = 16,
  drawnAtFirst = 2,
  children,
}: CardStripProps<Item>) {
  const [isMoved, setIsMoved] = useState(false);
  const cards = readRecords(items);
  const drawn = isMoved ? cards : cards.slice(0, drawnAtFirst);
  const missingWidth = (cards.length - drawn.length) * (cardWidth + gap);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={isMoved ? undefined : () => startTransition(() => setIsMoved(true))}
      scrollEventThrottle={16}
      contentContainerStyle={[styles.content, { gap, paddingRight: 16 + missingWidth }]}
    >
      <Each of={drawn}>{(item, index) => <Box width={cardWidth}>{children(item, index)}</Box>}</Each>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingLeft: 16 } });
