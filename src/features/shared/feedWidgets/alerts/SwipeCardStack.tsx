import { useState, type ReactNode } from 'react';
import { LayoutAnimation, type StyleProp, type ViewStyle } from 'react-native';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { Each } from '#/ui/common/errors/Each';
import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { SwipeCard } from './SwipeCard';

interface SwipeCardStackProps<Card> {
  /** The first lies on top. */
  cards: readonly Card[];
  children: (card: Card) => ReactNode;
  /** The colour of a card whose edge shows below the one on top. */
  colorOf: (card: Card) => string;
  cardHeight: number;
  /** Shown for a moment once the last card has gone. */
  emptyText: string;
  canSwipe?: boolean;
  /** While a card is dragged, whatever it lies on must not scroll. */
  onDrag?: (isDragging: boolean) => void;
  /** Called when a card has left, by a finger or by itself. */
  onCardSwiped?: (card: Card) => void;
  /** The card that flies away by itself as soon as it lies on top. */
  leavingCard?: Card;
  style?: StyleProp<ViewStyle>;
}

const EMPTY_TIME = 1000;

/** Cards on top of each other, to be swiped away one by one. A new list starts with its first card. */
export function SwipeCardStack<Card>({
  cards,
  children,
  colorOf,
  cardHeight,
  emptyText,
  canSwipe = true,
  onDrag,
  onCardSwiped,
  leavingCard,
  style,
}: SwipeCardStackProps<Card>) {
  const [stack, setStack] = useState({ cards, round: 0, goneCount: 0, isHidden: false });
  if (!isDeepEqual(cards, stack.cards)) {
    setStack({ cards, round: stack.round + 1, goneCount: 0, isHidden: false });
  }
  if (stack.isHidden) return null;

  const left = stack.cards.slice(stack.goneCount);
  const [top, next, afterNext] = left;

  function dropTop() {
    if (!top) return;
    setStack({ ...stack, goneCount: stack.goneCount + 1 });
    onCardSwiped?.(top);
    if (left.length > 1) return;
    setTimeout(() => {
      LayoutAnimation.easeInEaseOut();
      setStack((current) => (current.round === stack.round ? { ...current, isHidden: true } : current));
    }, EMPTY_TIME);
  }

  return (
    <Box height={cardHeight + (stack.cards.length > 1 ? 16 : 0)} marginHorizontal={24} style={style}>
      {afterNext ? <Shadow bottom={0} scale={0.9} color={setRgbaAlpha(colorOf(afterNext), 0.5)} /> : null}
      {next ? <Shadow bottom={8} scale={0.95} color={setRgbaAlpha(colorOf(next), 0.65)} /> : null}
      {top ? null : (
        <Box alignItems="center" justifyContent="center" height={cardHeight}>
          <Text variant="semiBold" fontSize={21} lineHeight={26} color={CONSTANT_black1}>
            {emptyText}
          </Text>
        </Box>
      )}
      {left.slice(0, 2).map((card, index) => (
        <SwipeCard
          key={`${stack.round} ${stack.goneCount + index}`}
          isOnTop={index === 0}
          isLeaving={index === 0 && isDeepEqual(card, leavingCard)}
          canSwipe={canSwipe}
          height={cardHeight}
          onDrag={onDrag}
          onGone={dropTop}
        >
          <Each of={[card]}>{children}</Each>
        </SwipeCard>
      ))}
    </Box>
  );
}

function Shadow({ bottom, scale, color }: { bottom: number; scale: number; color: Color }) {
  return (
    <Box
      position="absolute"
      bottom={bottom}
      width="100%"
      height={40}
      borderRadius={5}
      backgroundColor={color}
      transform={[{ scaleX: scale }]}
    />
  );
}
