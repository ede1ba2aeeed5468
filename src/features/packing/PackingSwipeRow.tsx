/*
 * Lays a delete button under a row and moves the row aside to uncover it. The preview, the drag
 * and the button's focus all move the same `shift` value, while `restingAt` remembers where the
 * row last came to rest, as the start of the next drag.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { clamp } from '#/foundation/utils/clamp';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { useDrag } from '#/ui/motion/useDrag';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_white, theme } from '#/ui/tokens/colors';
import { CONSTANT_trashCanIcon } from '#/ui/tokens/glyphNames';

import { recordPackingClick } from './recordPackingClick';

const OPEN_WIDTH = 56;
/**
 * Also the button's width, so the preview uncovers nothing beyond it. The right padding of 75 - 56
 * = 19 keeps its content in the part that stays uncovered.
 */
const PREVIEW_WIDTH = 75;

interface PackingSwipeRowProps {
  /** The item's name, for screen readers. */
  name: string;
  /** Whether the row slides open and shut when it appears, to show that it can. */
  showsPreview: boolean;
  onDelete: () => void;
  children: ReactNode;
}

/** A row that is swiped to the right to uncover its delete button. */
export function PackingSwipeRow({ name, showsPreview, onDelete, children }: PackingSwipeRowProps) {
  const [shift] = useState(() => new Animated.Value(0));
  // Keeps the first value, so a later change of the prop neither starts nor cuts off a preview.
  const [playsPreview] = useState(showsPreview);
  const restingAt = useRef(0);

  useEffect(() => {
    if (!playsPreview) return;
    // Waits 500 ms, opens in 200, waits 400 and shuts in 200, which makes 1.3 seconds in all.
    const preview = Animated.sequence([slide(shift, PREVIEW_WIDTH, 500), slide(shift, 0, 400)]);
    preview.start();
    return () => preview.stop();
  }, [playsPreview, shift]);

  // The resting place is noted at once, not when the slide ends, so a drag begun meanwhile counts
  // from the target.
  function rest(at: number) {
    restingAt.current = at;
    slide(shift, at).start();
  }

  // From shut, a drag of 40 gives 40 and one of 100 stops at 56. From open, a drag of -40 gives
  // 16.
  const shiftFor = (right: number) => clamp(restingAt.current + right, 0, OPEN_WIDTH);
  const swipe = useDrag({
    // Small or mostly vertical movements aren't claimed, which leaves them to taps and to the
    // list's scrolling.
    isDrag: ({ right, down }) => Math.abs(right) > 8 && Math.abs(right) > Math.abs(down),
    // `setValue` also stops a slide that is still running, so the row follows the finger.
    onMove: ({ right }) => shift.setValue(shiftFor(right)),
    // More than half of 56 opens: 29 does, 28 goes back to shut.
    onEnd: ({ right }) => rest(shiftFor(right) > OPEN_WIDTH / 2 ? OPEN_WIDTH : 0),
  });

  return (
    <Box overflow="hidden">
      <Animated.View
        {...swipe}
        // The button lies below, and comes next for the Tab key.
        style={{ zIndex: 1, backgroundColor: theme.colors.surface, transform: [{ translateX: shift }] }}
      >
        {children}
      </Animated.View>
      <Touchable
        aria-label={`Delete ${name}`}
        position="absolute"
        top={1}
        bottom={1}
        justifyContent="center"
        width={PREVIEW_WIDTH}
        paddingRight={PREVIEW_WIDTH - OPEN_WIDTH}
        backgroundColor="danger"
        // For those who can't swipe.
        onFocus={() => rest(OPEN_WIDTH)}
        onBlur={() => rest(0)}
        onPress={() => {
          recordPackingClick('removeItem');
          onDelete();
        }}
      >
        <FontIcon name={CONSTANT_trashCanIcon} size={20} color={CONSTANT_white} />
      </Touchable>
    </Box>
  );
}

/**
 * Builds the animation without starting it, so that it can run alone or as part of a sequence.
 */
const slide = (shift: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(shift, { toValue, delay, duration: 200, useNativeDriver: hasNativeAnimation });
