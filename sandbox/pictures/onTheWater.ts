import { cast } from '#art/kit/cast';
import { colours, darker, faded, lighter, skin } from '#art/kit/colours';
import { limb } from '#art/kit/limb';
import { headAndShoulders, person, type Person } from '#art/kit/person';
import type { Drawing } from '#art/kit/svg';
import { box, circle, clip, draw, each, ellipse, line, path, place } from '#art/kit/svg';

// Boats float on (0, 0) and head to the right. Swimmers have their middle there.

const aboard = (who: Person, x: number, y: number, scale = 0.36) =>
  place(headAndShoulders(who, 70), { x, y, scale });

const foam = (from: number, to: number, y = 2) => line(`M${from},${y}H${to}`, faded(colours.white, 0.85), 5);

/** 190 wide, 64 high, at full speed. */
export const speedboat = () =>
  draw(
    path('M-60,2C-84,-6 -92,-22 -112,-18C-104,-12 -112,-8 -124,-6C-108,4 -84,8 -56,8Z', colours.white),
    place(
      draw(
        box(-74, -26, 15, 26, colours.ink, 4),
        aboard(cast.harpreet, -34, -36),
        aboard(cast.meera, -8, -37),
        path('M6,-18L16,-42H22L44,-17Z', colours.sky),
        line('M6,-18L18,-42L44,-17', colours.dusk, 3),
        path('M-66,-18H26C54,-18 78,-24 94,-34C88,-10 66,6 34,8H-52C-62,8 -66,-6 -66,-18Z', colours.white),
        path('M-65,-8H40C62,-9 78,-15 89,-21C80,-4 62,7 34,8H-52C-60,8 -64,0 -65,-8Z', colours.coral),
        path('M-60,1H56C50,5 42,8 34,8H-52C-56,8 -58,5 -60,1Z', darker(colours.coral, 0.2)),
      ),
      { rotate: -6 },
    ),
    foam(-96, 30, 8),
  );

/** 220 wide, 78 high: a slender wooden boat with ribbons at its prow. */
export const longtail = (cargo: Drawing = '') => {
  const wood = '#A8642F';
  return draw(
    line('M-96,-12L-132,4', colours.dusk, 3.4),
    line('M-50,-12V-50M34,-12V-50', colours.brown, 3),
    path('M-62,-48C-30,-60 18,-60 46,-48L40,-42C14,-52 -28,-52 -56,-42Z', '#3FA7C9'),
    path('M-8,-57C14,-57 32,-54 46,-48L40,-42C28,-47 10,-50 -8,-50Z', darker('#3FA7C9', 0.14)),
    aboard(cast.zoya, -24, -32),
    aboard(cast.joseph, 10, -32),
    cargo,
    path(
      'M-104,-20C-60,-12 40,-12 68,-22C88,-30 98,-48 102,-72L109,-71C108,-38 98,-10 66,4H-78C-92,2 -102,-8 -104,-20Z',
      wood,
    ),
    path('M-100,-10C-60,-2 50,-2 92,-22C86,-10 78,-2 66,4H-78C-88,2 -96,-4 -100,-10Z', darker(wood, 0.22)),
    each([colours.coral, colours.yellow, colours.violet], (colour, i) =>
      line(`M${101 - i * 2},${-62 + i * 5}q10,${8 + i * 2} ${7 + i * 2},${24 - i * 3}`, colour, 4.4),
    ),
    foam(-92, 78, 5),
  );
};

/** 230 wide, 54 high: a glass roof over rows of seats, for trips on a river. */
export const riverBoat = (colour: string = colours.navy) =>
  draw(
    box(-92, -44, 156, 26, colours.sky, 8),
    path('M-92,-38C-92,-42 -88,-44 -84,-44H56C60,-44 64,-42 64,-38Z', colours.white),
    each([-70, -48, -26, -4, 18, 40], (x) => line(`M${x},-40V-18`, colours.white, 3)),
    each([-59, -37, -15, 7, 29], (x, i) =>
      draw(
        circle(x, -27, 5, [skin.wheat, skin.fair, skin.deep][i % 3] ?? ''),
        box(x - 6, -22, 12, 8, [colours.coral, colours.yellow, colours.violet][i % 3] ?? '', 3),
      ),
    ),
    box(68, -38, 22, 20, colours.white, 4),
    box(76, -34, 12, 9, colours.sea, 2),
    path('M-110,-20H116C108,-6 96,4 80,4H-88C-102,4 -108,-8 -110,-20Z', colour),
    line('M-108,-14H110', colours.yellow, 3),
    foam(-100, 92, 5),
  );

/** 220 wide, 100 high: with cars on its deck. */
export const ferry = () => {
  const car = (x: number, colour: string) =>
    draw(
      path(`M${x - 13},-24v-6l6,-1l4,-7h9l5,7l4,1v6Z`, colour),
      path(`M${x - 4},-31l2,-4h5l3,4Z`, colours.sky),
      each([x - 7, x + 9], (wheel) => circle(wheel, -24, 2.8, colours.ink)),
    );
  return draw(
    box(-30, -98, 16, 24, colours.greenDark, 2),
    box(-30, -92, 16, 5, colours.white),
    path('M-12,-92C0,-104 10,-98 18,-106', 'none'),
    box(-58, -78, 84, 18, colours.white, 4),
    each([-50, -38, -26, -14, -2, 10], (x) => box(x, -73, 8, 8, colours.sea, 2)),
    box(4, -92, 26, 16, colours.white, 3),
    box(14, -88, 16, 7, colours.navy, 1.5),
    box(-86, -62, 128, 7, colours.greenDark, 2),
    each([-80, -44, -8, 32], (x) => line(`M${x},-56V-22`, colours.white, 4)),
    car(-62, colours.coral),
    car(-26, colours.yellow),
    car(12, colours.violet),
    car(58, colours.coral),
    line('M46,-38H84', colours.steel, 2),
    path('M-104,-24H84L108,-36C108,-14 92,6 74,6H-84C-98,4 -104,-10 -104,-24Z', colours.white),
    path('M-103,-12H98C92,-2 84,6 74,6H-84C-96,4 -101,-4 -103,-12Z', colours.greenDark),
    foam(-96, 86, 7),
  );
};

/** 170 wide, 66 high, for two. */
export const kayak = (colour: string = colours.yellow) => {
  const paddler = (who: Person, x: number) =>
    draw(
      aboard(who, x, -42, 0.52),
      line(`M${x - 24},-4L${x + 26},-40`, colours.dusk, 3),
      each([[x - 27, -2] as const, [x + 29, -42] as const], ([px, py]) =>
        place(ellipse(0, 0, 9, 4.4, colours.coral), { x: px, y: py, rotate: -36 }),
      ),
    );
  return draw(
    paddler(cast.kavya, -28),
    paddler(cast.arjun, 28),
    path('M-92,-16C-50,-8 50,-8 92,-16C74,4 40,8 0,8C-40,8 -74,4 -92,-16Z', colour),
    path('M-82,-6C-40,0 40,0 82,-6C66,5 36,8 0,8C-36,8 -66,5 -82,-6Z', darker(colour, 0.16)),
    foam(-74, 74, 8),
  );
};

/** 110 wide, 190 high: one who rides a wave. */
export const surfer = () =>
  draw(
    ellipse(0, 5, 84, 9, colours.white),
    ellipse(0, 2, 82, 7, colours.yellow),
    line('M-74,2H74', colours.coral, 2.6),
    place(
      person({
        ...cast.zoya,
        bottomColour: colours.navy,
        shoes: skin.fair,
        turn: 1,
        pose: { leftLeg: [-46, 10], rightLeg: [50, -18], leftArm: [-96, -78], rightArm: [88, 104], lean: 12 },
      }),
      { y: 19 },
    ),
  );

const fin = (x: number, y: number, rotate: number) =>
  place(path('M4,-5L-36,-14C-42,-6 -42,8 -36,13L4,5Z', colours.yellow), { x, y, rotate });

const mask = (x: number, y: number) =>
  draw(box(x - 7, y - 7, 16, 13, colours.coral, 5), box(x - 4, y - 4.5, 11, 8, colours.sky, 3));

/** 210 wide, 70 high: in a suit, with a tank. */
export const diver = (suit: string = colours.navy) =>
  draw(
    fin(-76, 16, -10),
    limb(darker(suit, 0.2), { at: [-10, 2], r: 10 }, { at: [-44, 16], r: 7.6 }, { at: [-78, 16], r: 5.4 }),
    fin(-80, -8, 8),
    limb(suit, { at: [-10, -2], r: 11 }, { at: [-46, -6], r: 8.4 }, { at: [-80, -8], r: 5.6 }),
    place(draw(box(-30, -8, 58, 17, colours.yellow, 8), box(22, -4, 12, 8, colours.steel, 2)), {
      x: 6,
      y: -24,
      rotate: -5,
    }),
    limb(suit, { at: [-10, 0], r: 13.5 }, { at: [28, -5], r: 14.5 }),
    line('M-14,-11C4,-8 20,-12 32,-18', colours.coral, 4),
    line('M38,-24C52,-40 74,-24 68,-4', colours.ink, 3),
    circle(53, -12, 14.5, suit),
    path('M54,-24C66,-24 70,-14 67,-6C64,2 56,3 50,0Z', skin.honey),
    mask(62, -14),
    box(61, -5, 10, 7, colours.ink, 3),
    limb(skin.honey, { at: [66, 20], r: 3.6 }, { at: [76, 18], r: 4.4 }),
    limb(lighter(suit, 0.1), { at: [24, 0], r: 7 }, { at: [42, 18], r: 5.6 }, { at: [67, 20], r: 4.6 }),
    each(
      [
        [78, -22, 4],
        [86, -36, 5.5],
        [80, -52, 7],
      ] as const,
      ([x, y, r]) =>
        draw(
          circle(x, y, r, faded(colours.white, 0.55)),
          circle(x - r * 0.3, y - r * 0.3, r * 0.3, colours.white),
        ),
    ),
  );

/** 200 wide, 60 high: just below the surface, with a snorkel above it. */
export const snorkeller = () =>
  draw(
    fin(-76, 12, -12),
    limb(
      darker(skin.wheat, 0.12),
      { at: [-12, 4], r: 8.6 },
      { at: [-44, 14], r: 6.6 },
      { at: [-78, 12], r: 4.8 },
    ),
    fin(-80, -6, 6),
    limb(skin.wheat, { at: [-12, 0], r: 9.4 }, { at: [-46, -2], r: 7 }, { at: [-80, -6], r: 5 }),
    limb(colours.indigo, { at: [-14, 1], r: 11 }, { at: [-34, 0], r: 9.6, hem: true }),
    limb(colours.coral, { at: [-12, 0], r: 12 }, { at: [28, -2], r: 13 }),
    line('M57,2C50,8 72,8 66,-12L60,-34', colours.yellow, 4.4),
    circle(50, -6, 14, '#2B1E1A'),
    path('M52,-16C64,-16 67,-8 64,0C61,8 52,8 47,5Z', skin.wheat),
    mask(59, -7),
    limb(skin.wheat, { at: [24, 6], r: 5.6 }, { at: [44, 22], r: 4.6 }, { at: [66, 18], r: 4 }),
  );

/** 170 wide, 100 high, seen from above. */
export const manta = () =>
  draw(
    path('M0,30C2,54 -4,70 6,86', 'none', {
      stroke: colours.navy,
      'stroke-width': 3,
      'stroke-linecap': 'round',
    }),
    path(
      'M-10,-26L-16,-42L-5,-30H5L16,-42L10,-26C34,-24 58,-6 86,20C54,8 26,14 0,36C-26,14 -54,8 -86,20C-58,-6 -34,-24 -10,-26Z',
      '#2E4C86',
    ),
    path('M-10,-26C-34,-24 -58,-6 -86,20C-60,6 -34,4 -18,6C-24,-4 -20,-18 -10,-26Z', '#3E64A8'),
    path('M-18,-8C-26,-4 -34,2 -38,4M18,-8C26,-4 34,2 38,4', 'none', {
      stroke: colours.mist,
      'stroke-width': 5,
      'stroke-linecap': 'round',
    }),
  );

/** 130 wide, 70 high: in the middle of its leap. */
export const dolphin = () => {
  const body =
    'M-58,40C-50,0 -14,-30 26,-24C44,-21 54,-10 60,0C70,2 74,6 72,9C62,12 50,10 42,10C14,4 -22,14 -44,44C-40,52 -44,60 -50,66C-54,58 -60,54 -72,56C-68,48 -64,44 -58,40Z';
  return draw(
    path('M-4,-26C-10,-42 -22,-46 -30,-44C-24,-36 -22,-28 -20,-20Z', '#4C7FA8'),
    path(body, '#5B95C0'),
    clip(body, path('M-60,60C-30,10 20,-2 74,6V30H-60Z', '#D8ECF6')),
    path('M18,4C16,18 6,26 -2,28C-2,18 0,10 6,4Z', '#4C7FA8'),
    circle(46, -5, 2.4, colours.ink),
  );
};

/** 160 wide, 100 high. */
export const turtle = () => {
  const skinColour = '#7CBF6B';
  const shell = 'M-52,10C-50,-34 -6,-44 24,-32C44,-24 52,-6 50,8C30,24 -30,26 -52,10Z';
  return draw(
    path('M-44,8C-60,8 -70,20 -76,30C-60,32 -44,24 -36,14Z', darker(skinColour, 0.14)),
    path('M20,10C26,30 14,54 -8,62C-12,44 -4,24 4,12Z', darker(skinColour, 0.14)),
    path('M44,-6C52,-20 76,-24 84,-10C88,0 74,10 48,10Z', skinColour),
    circle(73, -10, 2.8, colours.ink),
    path(shell, '#3E8E5A'),
    clip(
      shell,
      path('M-60,10C-30,22 30,22 60,4V40H-60Z', '#F1DDA0'),
      each([-34, -6, 22], (x) => path(`M${x - 11},-14l8,-11h9l8,11l-8,13h-9Z`, '#63B272')),
      each([-47, -20, 8, 36], (x) => path(`M${x - 7},4l5,-6h6l5,6l-5,7h-6Z`, '#63B272')),
    ),
    path('M26,8C36,24 36,44 22,60C8,48 4,26 8,10Z', skinColour),
  );
};
