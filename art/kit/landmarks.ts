import { colours, darker, faded, lighter } from './colours';
import { palm } from './landscape';
import { box, circle, draw, each, ellipse, line, path, place, range } from './svg';

// Sights of the regions whose languages the app's people speak. All stand on (0, 0), are centred on it and
// about 100 high.

const ball = (x: number, y: number, r: number, colour: string) =>
  path(
    `M${x - r},${y}C${x - r * 1.5},${y - r * 1.2} ${x - r * 0.2},${y - r * 1.5} ${x},${y - r * 2}C${x + r * 0.2},${y - r * 1.5} ${x + r * 1.5},${y - r * 1.2} ${x + r},${y}Z`,
    colour,
  );

const opening = (x: number, width: number, height: number, colour: string, floor = 0) =>
  path(
    `M${x - width / 2},${floor}V${floor - height + width * 0.55}Q${x - width / 2},${floor - height + 2} ${x},${floor - height}Q${x + width / 2},${floor - height + 2} ${x + width / 2},${floor - height + width * 0.55}V${floor}Z`,
    colour,
  );

/** 190 wide: a steel bridge over a river, hung from two towers. */
export const riverBridge = (colour: string = colours.slate) =>
  draw(
    path('M-95,-6 H95 V4 H-95 Z', colours.aqua),
    line('M-92,-30 L-46,-88 C-24,-58 24,-58 46,-88 L92,-30', colour, 7),
    line('M-92,-30 H92', darker(colour, 0.2), 8),
    line('M-46,-88 V0 M46,-88 V0', darker(colour, 0.2), 9),
    line(
      'M-69,-58 V-30 L-46,-74 M69,-58 V-30 L46,-74 M-23,-69 V-30 L-46,-78 M23,-69 V-30 L46,-78',
      colour,
      3.6,
    ),
    line('M0,-65 V-30 L-23,-66 M0,-30 L23,-66', colour, 3.6),
  );

export const clockTower = (colour = '#E3B778') =>
  draw(
    box(-16, -74, 32, 74, colour),
    box(4, -74, 12, 74, darker(colour, 0.12)),
    line('M-8,-50 V-4 M0,-50 V-4 M8,-50 V-4', darker(colour, 0.24), 2.6),
    box(-20, -82, 40, 30, lighter(colour, 0.2), 2),
    circle(0, -67, 11, colours.white),
    line('M0,-74 V-67 L5,-64', colours.ink, 2.6),
    path('M-20,-82 L-11,-96 H11 L20,-82 Z', colours.slate),
    path('M-9,-96 L0,-120 L9,-96 Z', colours.dusk),
  );

/** 120 wide: a royal palace with red domes. */
export const royalPalace = (colour = '#F0C27A') =>
  draw(
    box(-58, -38, 116, 38, colour),
    box(-20, -66, 40, 66, lighter(colour, 0.2)),
    each([-48, -34, 34, 48], (x) => opening(x, 9, 22, darker(colour, 0.45), -6)),
    opening(0, 18, 34, darker(colour, 0.5)),
    each([-9, 0, 9], (x) => opening(x, 5, 12, darker(colour, 0.4), -44)),
    each([-52, 52], (x) => draw(box(x - 8, -50, 16, 14, colour), ball(x, -50, 7, colours.crimson))),
    ball(0, -66, 15, colours.coral),
    line('M0,-94 V-104', colours.yellow, 3),
  );

/** 110 wide: an arch of honey-coloured stone at the harbour. */
export const harbourArch = (colour = '#DDAA6B') =>
  draw(
    box(-54, -64, 108, 64, colour),
    box(-20, -78, 40, 78, lighter(colour, 0.16)),
    box(-58, -68, 116, 6, darker(colour, 0.2)),
    opening(0, 26, 54, darker(colour, 0.6)),
    each([-38, 38], (x) => opening(x, 15, 36, darker(colour, 0.45))),
    each([-50, -24, 24, 50], (x) =>
      draw(
        box(x - 5, -82, 10, 16, colour),
        path(`M${x - 6},-82 Q${x},-94 ${x + 6},-82 Z`, darker(colour, 0.2)),
      ),
    ),
    path('M-20,-78 Q0,-96 20,-78 Z', darker(colour, 0.12)),
  );

/** A carved wheel of a stone chariot, 96 across. */
export const stoneWheel = (colour = '#D2935A') =>
  place(
    draw(
      circle(0, 0, 48, darker(colour, 0.18)),
      circle(0, 0, 42, colour),
      circle(0, 0, 30, darker(colour, 0.45)),
      each(range(16), (i) => place(circle(0, -36, 2.6, darker(colour, 0.3)), { rotate: i * 22.5 })),
      each(range(8), (i) =>
        place(path('M-3,0 L-6,-19 L-2.4,-33 H2.4 L6,-19 L3,0 Z', lighter(colour, 0.2)), { rotate: i * 45 }),
      ),
      circle(0, 0, 11, colour),
      circle(0, 0, 5, darker(colour, 0.3)),
    ),
    { y: -48 },
  );

/** 130 wide: a gilded shrine amid its pool. */
export const goldenShrine = (colour: string = colours.yellow) =>
  draw(
    ellipse(0, -3, 66, 9, colours.aqua),
    box(-38, -12, 76, 8, colours.white, 2),
    box(-34, -42, 68, 32, colour),
    box(12, -42, 22, 32, darker(colour, 0.1)),
    box(-24, -62, 48, 20, lighter(colour, 0.2)),
    each([-24, -8, 8, 24], (x) => opening(x, 9, 20, colours.amber, -12)),
    box(-38, -45, 76, 5, colours.amber, 2),
    each([-30, 30], (x) => ball(x, -45, 6, colours.amber)),
    ball(0, -62, 14, colour),
    line('M0,-88 V-100', colours.amber, 3.4),
  );

/** 90 wide: a gate between four minarets. */
export const fourMinarets = (colour = '#EBCB98') =>
  draw(
    box(-32, -56, 64, 56, colour),
    opening(0, 32, 40, darker(colour, 0.55)),
    each([-20, -7, 7, 20], (x) => opening(x, 7, 10, darker(colour, 0.4), -45)),
    box(-35, -60, 70, 5, darker(colour, 0.2)),
    each([-36, 36], (x) =>
      draw(
        box(x - 6, -94, 12, 94, lighter(colour, 0.2)),
        box(x + 1, -94, 5, 94, faded(darker(colour, 0.4), 0.3)),
        each([-34, -62, -86], (y) => box(x - 9, y, 18, 5, darker(colour, 0.16), 1)),
        ball(x, -94, 6, darker(colour, 0.1)),
      ),
    ),
  );

/** 160 wide: a thatched boat below a palm. */
export const houseboat = () =>
  draw(
    place(palm(112), { x: 34, y: -4 }),
    box(-84, -9, 168, 12, colours.aqua, 5),
    path(
      'M-80,-24 C-66,-14 46,-14 66,-28 L76,-36 C74,-16 56,-4 36,-4 H-42 C-62,-4 -76,-12 -80,-24 Z',
      '#7A4A2C',
    ),
    path('M-52,-18 V-38 C-48,-62 30,-62 36,-38 V-18 Z', '#D9A55F'),
    path('M-30,-20 V-34 Q-22,-42 -14,-34 V-20 Z M-4,-20 V-34 Q4,-42 12,-34 V-20 Z', '#7A4A2C'),
    line('M-52,-38 C-48,-62 30,-62 36,-38', '#B98248', 4),
  );
