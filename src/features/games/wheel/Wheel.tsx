/*
 * Draws a wheel of equal slices as SVG, one for each label, and turns it with an animated value
 * owned by the caller. The slices and their labels share one drawing inside the rotating view,
 * while the hub picture lies outside it and stays still. The geometry fixes where a slice sits at
 * rotation 0, and useSpin relies on that to stop at the winner.
 */
import { arc } from 'd3-shape';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Text as SvgText } from 'react-native-svg';

import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';
import { CONSTANT_SpinCenter } from '#/ui/tokens/images';

interface WheelProps {
  /**
   * Their order has to match the options of the draw, because the winner is known by its position.
   * The slices are equally wide whatever the odds.
   */
  labels: readonly string[];
  size: number;
  /** In degrees. At 0 the middle of the first slice is at the top. */
  rotation: Animated.Value;
}

const { game001, game002, game003, game004, game005, game006, textInverse } = theme.colors;
/**
 * Colours repeat after six slices, so the seventh takes the first colour again.
 */
const SLICE_COLORS = [game001, game002, game003, game004, game005, game006];
const toSlice = arc();

export function Wheel({ labels, size, rotation }: WheelProps) {
  const radius = size / 2;
  // The same angle in two units, since d3 measures arcs in radians and SVG rotates in degrees.
  // Eight labels give 45 degrees each.
  const degrees = 360 / labels.length;
  const radians = (2 * Math.PI) / labels.length;
  // d3 counts angles clockwise from the top, so of eight slices the first spans 0 to 45 degrees.
  // The group below is turned back by half a slice, 22.5 degrees, which brings its middle to the
  // top. The centroid is where the label goes.
  const slices = labels.map((label, index) => {
    const shape = {
      innerRadius: 25,
      outerRadius: radius,
      startAngle: index * radians,
      endAngle: (index + 1) * radians,
      padAngle: 0.01,
    };
    return { label, outline: toSlice(shape) ?? '', centroid: toSlice.centroid(shape) };
  });
  // Values beyond 360 are extended in the same proportion by default, so 1800 becomes five full
  // turns and not a stop at one.
  const rotate = rotation.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });

  // Paint order matters here: slices, then the pale disc that leaves a rim of 30 uncovered, then
  // the labels on top. To assistive technology the wheel is one image that names its labels.
  return (
    <Box
      accessible
      role="img"
      aria-label={`Wheel: ${labels.join(', ')}`}
      alignItems="center"
      justifyContent="center"
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={size} height={size}>
          <G transform={`translate(${radius} ${radius}) rotate(${-degrees / 2})`}>
            {slices.map(({ outline }, index) => (
              <Path key={index} d={outline} fill={SLICE_COLORS[index % SLICE_COLORS.length]} />
            ))}
            <Circle r={radius - 30} fill={CONSTANT_whiteAlpha(0.12)} />
            {slices.map(({ label, centroid: [x, y] }, index) => (
              <SvgText
                key={index}
                transform={`translate(${x} ${y}) rotate(${index * degrees + 295})`}
                y={5}
                textAnchor="middle"
                fontFamily={CONSTANT_primarySemiBold}
                fontSize={15}
                fill={textInverse}
              >
                {label}
              </SvgText>
            ))}
          </G>
        </Svg>
      </Animated.View>
      <Picture source={CONSTANT_SpinCenter} contentFit="contain" style={styles.hub} />
    </Box>
  );
}

const styles = StyleSheet.create({
  // The picture's pointer sticks out at the right, so its middle is not the hub's.
  hub: { position: 'absolute', width: 78, height: 70, transform: [{ translateX: 6 }] },
});
