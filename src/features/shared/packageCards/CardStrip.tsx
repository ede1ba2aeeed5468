import { startTransition, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { readRecords } from '#/foundation/utils/readRecords';
import { Each } from '#/ui/common/errors/Each';

import { WINDOW_WIDTH } from './cardSizes';

export interface CardStripProps<Item> {
  /** The items as the back end lists them. One that can't be drawn is left out. */
  of: readonly Item[] | undefined;
  /** The width of most cards. */
  cardWidth: number;
  gap?: number;
  children: (item: Item, index: number) => ReactNode;
}

const EDGE = 16;

/** Cards side by side, from one edge of the screen to the other. Those beyond it are drawn once the strip moves. */
export function CardStrip<Item>({ of: items, cardWidth, gap = 16, children }: CardStripProps<Item>) {
  const [isMoved, setIsMoved] = useState(false);
  const cards = readRecords(items);
  const seenAtFirst = Math.ceil((WINDOW_WIDTH - EDGE) / (cardWidth + gap));
  const drawn = isMoved ? cards : cards.slice(0, seenAtFirst);
  const missingWidth = (cards.length - drawn.length) * (cardWidth + gap);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={isMoved ? undefined : () => startTransition(() => setIsMoved(true))}
      scrollEventThrottle={16}
      contentContainerStyle={[styles.content, { gap, paddingRight: EDGE + missingWidth }]}
    >
      <Each of={drawn}>{children}</Each>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The padding leaves room for the shadows below the cards.
  content: { paddingLeft: EDGE, paddingBottom: 16 },
});
