import { ferrisWheel, palace } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, faded } from '#art/kit/colours';
import { parasol, sea } from '#art/kit/landscape';
import { person, poses } from '#art/kit/person';
import type { Scene } from '#art/kit/scenes';
import { cityScene, mountainScene } from '#art/kit/scenes';
import { groundShadow } from '#art/kit/shading';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, line, path, place } from '#art/kit/svg';
import { balloon, sailboat } from '#art/kit/vehicles';

import type { Canvas, Draw } from './canvas';
import { across, pick, standing, timeOf } from './canvas';
import { oldHouse, stall, streetLamp } from './inTown';
import { cableCar } from './onLand';
import { longtail, surfer } from './onTheWater';
import type { Setting } from './settings';
import { heavens, oldQuarter, openSea, parkland, reef } from './settings';
import { basilica, chateau, fountain, gallery, glassPyramid, museum, royalTemple } from './sights';

type Size = readonly [width: number, height: number];

/** A white palace at the end of its canal; at night with lamps on both sides. */
export const marblePalace: Draw = (canvas) => {
  const { width, height } = canvas;
  const time = timeOf(canvas);
  const isNight = time === 'night';
  const lawn = isNight ? '#2B5E6E' : '#6CC79B';
  return draw(
    parkland(width, height, time),
    box(0, height * 0.7, width, height * 0.3, lawn),
    path(
      `M${width * 0.46},${height * 0.7}H${width * 0.54}L${width * 0.68},${height}H${width * 0.32}Z`,
      isNight ? colours.indigo : colours.sky,
    ),
    standing(palace(), [166, 124], canvas, { ground: 0.73, fill: 0.56 }),
    isNight &&
      each([0, 1, 2, 3], (i) =>
        each([-1, 1], (side) => {
          const x = width * (0.5 + side * (0.07 + i * 0.045));
          const y = height * (0.76 + i * 0.07);
          const r = height * (0.007 + i * 0.004);
          return draw(circle(x, y, r * 3, faded(colours.straw, 0.3)), circle(x, y, r, colours.yellow));
        }),
      ),
  );
};

/** One of the kit's scenes in the light of some hour, as seen from one side or the other. */
export const landscape =
  (scene: Scene, times?: Parameters<typeof timeOf>[1]): Draw =>
  (canvas) => {
    const drawing = scene(canvas.width, canvas.height, timeOf(canvas, times));
    return canvas.random() < 0.5 ? drawing : place(drawing, { x: canvas.width, flip: true });
  };

/** A thing of this size in the middle of its setting. */
export const at =
  (
    setting: Setting | Scene,
    subject: Drawing | ((canvas: Canvas) => Drawing),
    size: Size,
    where?: Parameters<typeof standing>[3],
  ): Draw =>
  (canvas) =>
    draw(
      setting(canvas.width, canvas.height, timeOf(canvas)),
      standing(typeof subject === 'string' ? subject : subject(canvas), size, canvas, where),
    );

export const onLake = { ground: 0.8, fill: 0.46 };
const inWater = { ground: 0.56, fill: 0.4 };

export const royalGarden: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 420);
  const cone = (x: number, y: number, scale: number) =>
    place(
      draw(
        path('M-13,0L0,-50L13,0Z', colours.greenDark),
        path('M3,0L0,-50L13,0Z', colours.pine),
        box(-3, 0, 6, 5, colours.brown),
      ),
      { x: width / 2 + x * unit, y, scale: unit * scale },
    );
  return draw(
    heavens(width, height, timeOf(canvas)),
    box(0, height * 0.54, width, height * 0.46, '#7ED3A4'),
    standing(chateau(), [270, 104], canvas, { ground: 0.57, fill: 0.36 }),
    path(
      `M${width * 0.47},${height * 0.57}H${width * 0.53}L${width * 0.76},${height}H${width * 0.24}Z`,
      '#F3E3C0',
    ),
    each([-1, 1], (side) =>
      draw(
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 74 * unit, 17 * unit, '#4DB684'),
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 52 * unit, 10.5 * unit, '#FF9DB0'),
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 26 * unit, 5 * unit, colours.yellow),
        cone(side * 74, height * 0.66, 0.7),
        cone(side * 116, height * 0.83, 1.1),
        cone(side * 180, height * 0.97, 1.6),
      ),
    ),
    place(fountain(), { x: width / 2, y: height * 0.9, scale: unit * 1.5 }),
  );
};

export const oldTown: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 330);
  const paints = ['#F6C98F', '#F7DFC5', '#EFA08B', '#BFE3D0', '#F9E2A0', '#B9CDEB'];
  const first = Math.floor(canvas.random(0, 6));
  return draw(
    oldQuarter(width, height, timeOf(canvas)),
    each([-200, -134, -68, 70, 136, 202], (x, i) =>
      place(oldHouse(paints[(first + i) % 6] ?? '', 134 + ((i * 2 + first) % 3) * 20), {
        x: width / 2 + x * unit,
        y: height * 0.86,
        scale: unit * 1.08,
      }),
    ),
    place(fountain(), { x: width / 2, y: height * 0.94, scale: unit * 1.15 }),
    each([-112, 112], (x) => place(streetLamp(), { x: width / 2 + x * unit, y: height * 0.94, scale: unit })),
  );
};

/** Houses along a quay. */
export const row = draw(
  each(['#EFA08B', '#F9E2A0', '#BFE3D0', '#F6C98F', '#B9CDEB'], (paint, i) =>
    place(oldHouse(paint, 104 + ((i * 2) % 3) * 16), { x: (i - 2) * 64 }),
  ),
  box(-170, -4, 340, 9, '#CFC4B4', 2),
);

const fruit = ['#FFC933', '#EF435D', '#00C684', '#FF8A3C', '#7867E4'];

export const market: Draw = (canvas) => {
  const { width, height, random } = canvas;
  const unit = Math.min(height / 360, width / 300);
  const time = timeOf(canvas);
  const cloths = [colours.coral, colours.sea, colours.amber, colours.greenDark];
  const first = Math.floor(random(0, 4));
  const lamps = [0.04, 0.16, 0.28, 0.4, 0.52, 0.64, 0.76, 0.88, 0.98];
  return draw(
    oldQuarter(width, height, time),
    line(`M0,${height * 0.2}Q${width / 2},${height * 0.36} ${width},${height * 0.2}`, colours.dusk, 2),
    each(lamps, (x, i) =>
      circle(
        width * x,
        height * (0.2 + 0.32 * x * (1 - x)) + 8 * unit,
        8 * unit,
        [colours.coral, colours.yellow, colours.mintDeep][i % 3] ?? '',
      ),
    ),
    each([-150, 0, 150], (x, i) =>
      place(stall(cloths[(first + i) % 4] ?? '', [...fruit.slice(i), ...fruit]), {
        x: width / 2 + x * unit,
        y: height * (i === 1 ? 0.94 : 0.9),
        scale: unit * (i === 1 ? 1.28 : 1.1),
      }),
    ),
  );
};

export const floatingMarket = longtail(
  each([-44, -30, 26, 40, 54], (x, i) =>
    draw(circle(x, -24, 8, fruit[i] ?? ''), circle(x + 6, -30, 7, fruit[(i + 2) % 5] ?? '')),
  ),
);

export const surfing: Draw = (canvas) => {
  const { width: w, height: h } = canvas;
  return draw(
    openSea(w, h, timeOf(canvas)),
    path(
      `M0,${h * 0.72}C${w * 0.3},${h * 0.8} ${w * 0.56},${h * 0.66} ${w * 0.66},${h * 0.36}C${w * 0.7},${h * 0.2} ${w * 0.86},${h * 0.1} ${w},${h * 0.14}V${h}H0Z`,
      '#2FB3C6',
    ),
    path(
      `M${w * 0.3},${h}C${w * 0.6},${h * 0.86} ${w * 0.74},${h * 0.56} ${w * 0.8},${h * 0.3}C${w * 0.84},${h * 0.2} ${w * 0.92},${h * 0.16} ${w},${h * 0.2}V${h}Z`,
      '#1A8FB0',
    ),
    line(
      `M${w * 0.58},${h * 0.5}C${w * 0.64},${h * 0.22} ${w * 0.8},${h * 0.08} ${w},${h * 0.13}`,
      colours.white,
      h * 0.045,
    ),
    each(
      [
        [0.575, 0.51, 0.035],
        [0.62, 0.4, 0.03],
        [0.56, 0.57, 0.022],
        [0.68, 0.28, 0.034],
        [0.77, 0.18, 0.036],
        [0.88, 0.13, 0.036],
      ] as const,
      ([x, y, r]) => circle(w * x, h * y, h * r, colours.white),
    ),
    path(`M0,${h * 0.9}C${w * 0.2},${h * 0.82} ${w * 0.5},${h * 0.98} ${w},${h * 0.88}V${h}H0Z`, '#BDEBF0'),
    place(surfer(), { x: w * 0.4, y: h * 0.8, scale: Math.min(h / 300, w / 230), rotate: -9 }),
  );
};

/** A boat passes the landmark of a city. */
export const cruise =
  (landmark: Drawing, size: Size, boat: Drawing, setting: Setting): Draw =>
  (canvas) =>
    draw(
      setting(canvas.width, canvas.height, timeOf(canvas)),
      standing(landmark, size, canvas, { ground: 0.74, x: 0.32, fill: 0.6 }),
      sea(canvas.width, canvas.height * 0.72, canvas.height),
      standing(boat, [236, 58], canvas, { ground: 0.89, fill: 0.3, x: 0.54 }),
    );

export const inTheAir: Draw = (canvas) => {
  const { width, height } = canvas;
  return draw(
    mountainScene(width, height, timeOf(canvas, ['dawn', 'sunset'])),
    place(balloon(), { x: across(canvas, 0.4), y: height * 0.42, scale: height / 260 }),
    place(balloon(colours.violet, colours.mint), {
      x: across(canvas, 0.76),
      y: height * 0.3,
      scale: height / 480,
    }),
  );
};

export const snow: Draw = (canvas) => {
  const { width, height } = canvas;
  const size = Math.min(height / 260, width / 220);
  return draw(
    mountainScene(width, height, 'day'),
    path(
      `M0,${height * 0.72}C${width * 0.3},${height * 0.64} ${width * 0.6},${height * 0.86} ${width},${height * 0.74}V${height}H0Z`,
      colours.white,
    ),
    path(
      `M0,${height * 0.88}C${width * 0.4},${height * 0.8} ${width * 0.7},${height * 0.96} ${width},${height * 0.86}V${height}H0Z`,
      colours.fog,
    ),
    line(`M0,${height * 0.34}L${width},${height * 0.12}`, colours.dusk, 2.4),
    place(cableCar(), { x: width * 0.5, y: height * 0.23, scale: size }),
    place(cableCar(colours.amber), { x: width * 0.9, y: height * 0.142, scale: size * 0.46 }),
  );
};

export const walker = (canvas: Canvas) =>
  person({
    ...pick(canvas.random, [cast.joseph, cast.arjun, cast.zoya]),
    pose: poses.walk,
    backpack: colours.amber,
  });

export const pond: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = height / 360;
  return draw(
    parkland(width, height, timeOf(canvas)),
    ellipse(width * 0.5, height * 0.88, Math.min(width * 0.42, 200 * unit), 32 * unit, '#CFEFDB'),
    ellipse(width * 0.5, height * 0.88, Math.min(width * 0.39, 186 * unit), 27 * unit, '#58BEDB'),
    place(sailboat(), { x: width * 0.42, y: height * 0.88, scale: unit * 0.6 }),
    place(sailboat(colours.violet), { x: width * 0.62, y: height * 0.9, scale: unit * 0.44 }),
  );
};

export const parks: readonly Draw[] = [
  pond,
  at(parkland, fountain(), [110, 74], { ground: 0.92, fill: 0.4 }),
  at(parkland, ferrisWheel(), [118, 116], { ground: 0.88 }),
  at(parkland, (canvas) => draw(groundShadow(0, 0, 70), walker(canvas)), [110, 206], {
    ground: 0.94,
    fill: 0.6,
  }),
];

/** A palace that is a museum now, as it would stand in this part of the world. */
const formerPalace: Draw = (canvas) => {
  if (/bangkok|krabi/.test(canvas.name))
    return at(parkland, royalTemple(), [170, 152], { fill: 0.78 })(canvas);
  if (/dubai|goa|maldives/.test(canvas.name)) return marblePalace(canvas);
  return at(oldQuarter, chateau(), [270, 110])(canvas);
};

export const museums: readonly Draw[] = [
  at(
    parkland,
    ({ random }) => museum(pick(random, [colours.coral, colours.violet, colours.sea])),
    [222, 112],
  ),
  at(
    cityScene,
    ({ random }) => gallery(pick(random, [colours.violet, colours.coral, colours.greenDark])),
    [200, 104],
  ),
  formerPalace,
  at(oldQuarter, draw(gallery(), place(glassPyramid(), { x: 0, y: 12, scale: 0.7 })), [200, 116]),
  at(parkland, basilica(), [208, 140]),
];

export const sandbank: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 340);
  return draw(
    openSea(width, height, timeOf(canvas)),
    ellipse(width / 2, height * 0.8, 190 * unit, 34 * unit, '#A9EDE4'),
    ellipse(width / 2, height * 0.79, 160 * unit, 24 * unit, '#FBE7C0'),
    place(parasol(150), { x: width / 2 + 16 * unit, y: height * 0.8, scale: unit }),
    place(
      draw(
        path('M-44,0L-30,-14H44L34,0Z', colours.coral),
        path('M-34,-4L-28,-10H34L29,-4Z', colours.white),
        box(-8, -26, 24, 17, '#B98248', 3),
      ),
      {
        x: width / 2 - 50 * unit,
        y: height * 0.82,
        scale: unit,
      },
    ),
  );
};

export const underWater =
  (swimmer: Drawing, size: Size): Draw =>
  (canvas) =>
    draw(reef(canvas.width, canvas.height), standing(swimmer, size, canvas, inWater));
