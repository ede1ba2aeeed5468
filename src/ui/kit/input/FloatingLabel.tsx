/*
 * Slides and shrinks a label between its place in an empty field and its place above the text. The
 * label is always laid out in its resting style; one value running from 0 to 1 drives the shift
 * and the scale that make it look like the raised style.
 */
import { Animated } from 'react-native';

import type { TextStyleProps } from '#/ui/primitives/StyleProps';
import { useTextProps } from '#/ui/primitives/useTextProps';
import { text } from '#/ui/theme/text';

import { useSwitchValue } from './useSwitchValue';

interface FloatingLabelProps {
  text: string;
  isRaised: boolean;
  resting: TextStyleProps;
  raised: TextStyleProps;
}

/** A placeholder that makes room for the text by rising above it. */
export function FloatingLabel({ text: label, isRaised, resting, raised }: FloatingLabelProps) {
  const progress = useSwitchValue(isRaised, 'timing');
  const from = useTextProps(text.default, resting).style;
  const to = useTextProps(text.default, resting, raised).style;
  const run = (end: number, start = 0) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });

  // Sizes and places can't be animated by the phone itself; scaling and moving the label comes to the same.
  const scale = size(to.fontSize) / size(from.fontSize);
  // Scaling from the top left leaves the top edge in place, so the middles of the two lines are
  // compared. Resting at top 16 with line height 20, raised at top 6 with line height 16 and a
  // scale of 0.75: 14 - 23.5 moves it by -9.5.
  const down = middle(to) - middle(from, scale);
  return (
    <Animated.Text
      aria-hidden
      allowFontScaling={false}
      numberOfLines={1}
      style={[
        from,
        isRaised && { color: to.color },
        {
          position: 'absolute',
          pointerEvents: 'none',
          transformOrigin: 'top left',
          transform: [
            { translateX: run(size(to.left) - size(from.left)) },
            { translateY: run(down) },
            { scale: run(scale, 1) },
          ],
        },
      ]}
    >
      {label}
    </Animated.Text>
  );
}

/**
 * Missing counts as 0. Positions must be plain numbers, as "50%" would become NaN.
 */
const size = (value: unknown) => Number(value ?? 0);

function middle(
  { top, lineHeight, fontSize }: { top?: unknown; lineHeight?: number; fontSize?: number },
  scale = 1,
) {
  return size(top) + (size(lineHeight ?? fontSize) * scale) / 2;
}
