/*
 * Builds the app's line icons as SVG components. `lineIcon` takes a root's default props and a
 * function that draws the shapes, and returns a component that merges in the caller's props,
 * settles one colour and hands it both to the surrounding group and to the drawing. Shapes inherit
 * the group's stroke and set only what departs from it.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { theme } from './colors';

const { neutral001, neutral004, red015, green010, grey020, purple020 } = theme.colors;

/**
 * An icon drawn in lines. Its colour is the root's `fill`, unless the icon has an `ink` of its own; callers may change
 * whatever a drawing's root takes.
 */
function lineIcon(defaults: SvgProps, draw: (color: SvgProps['fill']) => ReactNode, ink?: string) {
  return function VectorIcon(props: SvgProps) {
    // The caller's props come last and win, even one passed explicitly as `undefined`.
    const root = { ...defaults, ...props };
    // With an `ink`, a caller's `fill` leaves the lines as they are: `DocumentFailure` stays
    // `red015`.
    const color = ink ?? root.fill;
    // The group's `fill="none"` keeps the root's fill from flooding the shapes; a solid shape has
    // to set its own.
    return (
      <Svg {...root}>
        <G fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
          {draw(color)}
        </G>
      </Svg>
    );
  };
}

/**
 * Scales 24 units down to 16, so a stroke of 2 comes out about 1.33 wide.
 */
const small = { width: 16, height: 16, viewBox: '0 0 24 24', fill: neutral004 };
/**
 * With `fill` at `none`, an icon without an `ink`, such as `AutoFill`, gets its visible colour
 * from the caller.
 */
const plain = { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' };

/**
 * A star with four points at distance `r` from the centre. Each curve has the centre as its
 * control point, which bends the sides inwards: `sparkle(6, 5.5, 3.5)` runs from (6, 2) to (9.5,
 * 5.5), (6, 9), (2.5, 5.5) and back.
 */
const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`;

/**
 * The three stars can be joined into one path because each starts with an absolute `M` and closes
 * with `z`.
 */
export const AutoFill = lineIcon(plain, (color) => (
  <>
    <Path fill={color} stroke="none" d={sparkle(6, 5.5, 3.5) + sparkle(14, 4, 2.7) + sparkle(20.3, 12, 3)} />
    <Path strokeWidth={1.5} d="M3.2 18.7l8.2-8.2 2.4 2.4-8.2 8.2a1 1 0 0 1-1.4 0l-1-1a1 1 0 0 1 0-1.4z" />
    <Path
      fill={color}
      strokeWidth={1.5}
      d="M11.4 10.5l2.2-2.2a1 1 0 0 1 1.4 0l1 1a1 1 0 0 1 0 1.4l-2.2 2.2z"
    />
  </>
));

export const Camera = lineIcon(small, () => (
  <>
    <Rect x={2.5} y={7} width={19} height={13.5} rx={2.5} />
    <Circle cx={12} cy={13.7} r={3.5} />
    <Path d="M5 3.5h5" />
  </>
));

export const Checkmark = lineIcon({ width: 16, height: 14, viewBox: '0 0 16 14', fill: neutral004 }, () => (
  <Path d="M2 7.6l4 4 8-9.2" />
));

/**
 * One unit per point here, so the cross has the full stroke of 2, unlike the other `small` icons.
 */
export const Close = lineIcon({ ...small, viewBox: '0 0 16 16' }, () => (
  <Path d="M1.5 1.5l13 13M14.5 1.5l-13 13" />
));

export const Delete = lineIcon(small, () => (
  <Path d="M5 7l1 12.5a2 2 0 0 0 2 1.8h8a2 2 0 0 0 2-1.8L19 7M3 7h18M9 7V4.5A1.5 1.5 0 0 1 10.5 3h3A1.5 1.5 0 0 1 15 4.5V7M10 11.5V17M14 11.5V17" />
));

export const Document = lineIcon({ width: 18, height: 18, viewBox: '0 0 18 18', fill: neutral004 }, () => (
  <>
    <Rect x={1.5} y={1.5} width={15} height={15} rx={2.5} strokeWidth={1.6} />
    <Path strokeWidth={1.6} d="M5 5.6h8M5 9h8M5 12.4h5" />
  </>
));

export const DocumentFailure = lineIcon(
  plain,
  () => (
    <Path d="M10.3 4.3L2.6 17.5a2 2 0 0 0 1.7 3h15.4a2 2 0 0 0 1.7-3L13.7 4.3a2 2 0 0 0-3.4 0zM12 9.5v4M12 17v.1" />
  ),
  red015,
);

export const DocumentSuccess = lineIcon(
  plain,
  () => <Path d="M21 11v1a9 9 0 1 1-5.3-8.2M21.5 4L12 13.5l-3-3" />,
  green010,
);

export const ImageIcon = lineIcon(small, (color) => (
  <>
    <Rect x={2.5} y={7.5} width={14} height={14} rx={2.5} />
    <Path d="M7.5 4a2.5 2.5 0 0 1 2-1.5H19A2.5 2.5 0 0 1 21.5 5v9.5a2.5 2.5 0 0 1-1.5 2M3 18.5l4-4 3 3 2.5-2 3.5 3.5" />
    <Circle cx={12} cy={11.7} r={1.3} fill={color} stroke="none" />
  </>
));

export const Lock = lineIcon({ ...small, fill: neutral001 }, () => (
  <Path d="M5 11h14v10H5zM8 11V7a4 4 0 0 1 8 0v4" />
));

/**
 * Flat ends stop the arms at 4 and 20; the group's round caps would add a unit at each end.
 */
export const Plus = lineIcon(small, () => <Path strokeLinecap="butt" d="M12 4v16M4 12h16" />);

export const RoomTag = lineIcon(
  { ...plain, width: 16, height: 16, viewBox: '0 0 16 16' },
  () => (
    <Path
      strokeWidth={1.4}
      d="M6.2 5.2l5.2-1.4 3.2 9a.9.9 0 0 1-.6 1.1l-3.9 1.3a.9.9 0 0 1-1.1-.6zM8.3 7.3C6 5.5 4.6 1.5 2.7 2.3s.8 3.9 3.7 4.2"
    />
  ),
  purple020,
);

export const UploadDocument = lineIcon(
  plain,
  () => (
    <>
      <Path
        strokeWidth={1.8}
        d="M12 6.5C10 5 6.5 4.3 2.8 4.5v14c3.7-.2 7.2.5 9.2 2 2-1.5 5.5-2.2 9.2-2v-14C17.5 4.3 14 5 12 6.5zv14"
      />
      <Path
        strokeWidth={1.3}
        d="M5.3 8.3c1.5 0 2.9.3 4.2.8M5.3 11.3c1.5 0 2.9.3 4.2.8M5.3 14.3c1.5 0 2.9.3 4.2.8"
      />
    </>
  ),
  grey020,
);

/** The dot tells whether a dish is vegetarian; the square takes the caller's colour. */
const mealMark = (dot: string) =>
  lineIcon({ viewBox: '0 0 24 24', fill: neutral004 }, () => (
    <>
      <Rect x={4.042} y={3.472} width={12.916} height={12.917} rx={0.9} strokeWidth={1.25} />
      <Circle cx={10.5} cy={9.93042} r={3.125} fill={dot} stroke="none" />
    </>
  ));

/**
 * The shared drawing sets no width or height, so the size is the caller's to give.
 */
export const Veg = mealMark(green010);
export const NonVeg = mealMark(red015);
