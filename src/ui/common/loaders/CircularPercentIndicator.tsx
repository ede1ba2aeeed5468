/*
 * Draws progress as two circles on top of each other: a full one as the track and a dashed one
 * whose single dash covers the completed share. The percentage stands in the middle unless
 * `textHide` is set.
 */
import Svg, { Circle } from 'react-native-svg';

import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

export interface CircularPercentIndicatorProps {
  /** From 0 to 100. */
  percent: number;
  height: number;
  width: number;
  completedColor: string;
  incompleteColor: string;
  textHide?: boolean;
  lineWidth?: number;
}

/** A ring that fills clockwise from the top. */
export function CircularPercentIndicator({
  percent,
  height,
  width,
  completedColor,
  incompleteColor,
  textHide = false,
  lineWidth = 10,
}: CircularPercentIndicatorProps) {
  // A stroke lies half inside and half outside its path. At 100 by 100 with a line of 10 the
  // radius is 45, so the outer edge just reaches 50.
  const radius = (Math.min(width, height) - lineWidth) / 2;
  // The circumference turns a percentage into a dash length: a radius of 45 gives about 283, so 25
  // percent is a dash of about 71. The gap is a full circumference, so no second dash appears.
  const length = 2 * Math.PI * radius;
  const ring = { cx: width / 2, cy: height / 2, r: radius, strokeWidth: lineWidth, fill: 'none' };
  // A circle's stroke starts at the right, hence the quarter turn back. The spoken value is
  // rounded, the visible one isn't.
  return (
    <Box
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      alignItems="center"
      justifyContent="center"
      width={width}
      height={height}
    >
      <Svg width={width} height={height} style={{ position: 'absolute', transform: [{ rotate: '-90deg' }] }}>
        <Circle {...ring} stroke={incompleteColor} />
        {percent > 0 && (
          <Circle {...ring} stroke={completedColor} strokeDasharray={[(length * percent) / 100, length]} />
        )}
      </Svg>
      {!textHide && (
        <Text variant="semiBold" fontSize={14} color="textInverse">
          {`${percent}%`}
        </Text>
      )}
    </Box>
  );
}
