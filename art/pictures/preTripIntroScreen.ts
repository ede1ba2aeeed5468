/*
 * Draws the four cover pictures of the trip intro pages as SVG scenes on a 720 by 640 stage. Each
 * scene function returns one drawing built from the shared kit, and the cover helper lays it over
 * a blob of pale colour and gives it the stage size. Scenes use stage coordinates directly, with
 * the ground near y 590, so a moved figure may need its shadow or props moved too. Whatever comes
 * later in a draw call is painted over what came before, so the order of the arguments is the
 * order of depth.
 */
import { brandMark } from '#art/kit/brand';
import { palace, temple } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, lighter } from '#art/kit/colours';
import { bush, cloud, palm, skyline } from '#art/kit/landscape';
import { mascot } from '#art/kit/mascot';
import { backpack, camera, coin, coinStack, magnifier, pin, rupee, shield, suitcase } from '#art/kit/objects';
import { headAndShoulders, person, poses } from '#art/kit/person';
import { groundShadow } from '#art/kit/shading';
import { blob, check, confetti, dashed, heart, sparkle, speechBubble, star } from '#art/kit/shapes';
import { box, circle, clip, draw, each, line, path, place, roundedBox, type Drawing } from '#art/kit/svg';
import { aeroplane, balloon, paperPlane } from '#art/kit/vehicles';
import type { Picture, PictureTable } from '#art/picture';

/** Covers of the intro pages: a tall stage with a horizon, transparent around it. */
const cover = (backdrop: string, seed: number, content: Drawing): Picture => ({
  width: 720,
  height: 640,
  // The blob comes first so that it stays behind the scene, and the seeds 21 to 24 give the covers
  // different outlines. The content is a finished drawing, so calling draw only wraps it.
  draw: () => draw(place(path(blob(620, 520, seed), backdrop), { x: 360, y: 310 }), content),
});

/**
 * Six people stand in a row before a city. The clip holds the buildings inside a rounded window
 * from x 92 to 604 and y 300 to 590, whatever their own size. The camera and its two strap lines
 * are drawn separately, centred on x 426 like the woman in sunglasses, so all three must move
 * together. In each person call the cast entry is spread first, so the pose, mood or hat written
 * after it wins.
 */
const travellers = () =>
  draw(
    clip(
      roundedBox(92, 300, 512, 290, 40),
      place(skyline(520, 0, 150, '#BFE9D8', 4), { x: 90, y: 590 }),
      place(temple('#BFE3C9'), { x: 200, y: 590, scale: 1.9, opacity: 0.55 }),
      place(palace('#F4FFFB'), { x: 470, y: 590, scale: 1.5, opacity: 0.9 }),
    ),
    place(aeroplane(), { x: 380, y: 130, scale: 1.15, rotate: -10 }),
    place(balloon(colours.violet, colours.yellow), { x: 590, y: 190, scale: 0.8 }),
    groundShadow(360, 592, 600),
    place(person({ ...cast.gopal, pose: poses.stand }), { x: 122, y: 590, scale: 1.5 }),
    place(person({ ...cast.lakshmi, pose: poses.wave }), { x: 206, y: 592, scale: 1.45 }),
    place(
      person({ ...cast.harpreet, backpack: colours.coral, pose: { rightArm: [150, 170] }, mood: 'laugh' }),
      { x: 318, y: 590, scale: 1.6 },
    ),
    place(person({ ...cast.zoya, glasses: 'sun', pose: poses.handsOnHips }), { x: 426, y: 592, scale: 1.52 }),
    place(person({ ...cast.kabir, pose: poses.cheer, mood: 'laugh' }), { x: 512, y: 594, scale: 1.5 }),
    place(person({ ...cast.kavya, hat: 'sunhat', hatColour: colours.straw, pose: { leftArm: [-20, -12] } }), {
      x: 598,
      y: 592,
      scale: 1.5,
    }),
    place(suitcase(colours.yellow), { x: 258, y: 560, scale: 0.78 }),
    draw(
      line('M408,356 L418,404 M444,356 L434,404', colours.ink, 2),
      place(camera(), { x: 426, y: 412, scale: 0.34 }),
    ),
  );

/**
 * The desk is drawn after the enlarged bust and so hides its lower edge. Its top runs from y 506
 * to 528, which is why the mascot, placed at y 508, seems to stand on it. The brand mark sits at y
 * 566, halfway down the front between 520 and 612. Each round badge is grouped around 0,0 first,
 * so that one place call moves disc and sign together.
 */
const concierge = () =>
  draw(
    dashed('M110,430 C40,200 260,60 360,90 S690,220 612,430', colours.mintDeep, 5, '1 13'),
    place(headAndShoulders({ ...cast.agentNisha, pose: poses.stand }, 100), { x: 360, y: 250, scale: 3.1 }),
    path('M110,520 H610 L584,600 Q580,612 566,612 H154 Q140,612 136,600 Z', colours.greenDark),
    box(92, 506, 536, 22, colours.pine, 11),
    place(brandMark(colours.white, colours.yellow), { x: 358, y: 566, scale: 0.62 }),
    place(mascot({ mood: 'excited' }), { x: 560, y: 508, scale: 0.95 }),
    place(draw(circle(0, 0, 52, colours.rose), place(pin(), { scale: 0.7 })), { x: 120, y: 300 }),
    place(draw(circle(0, 0, 52, colours.sky), place(aeroplane(), { scale: 0.42, rotate: -14 })), {
      x: 190,
      y: 130,
    }),
    place(
      draw(
        speechBubble(132, 82, colours.yellow),
        each([-28, 0, 28], (x) => circle(x, 0, 8, colours.white)),
      ),
      { x: 544, y: 138 },
    ),
    place(draw(circle(0, 0, 44, colours.coral), path(heart(44), colours.white)), { x: 620, y: 270 }),
    place(suitcase(colours.violet), { x: 170, y: 462, scale: 0.9 }),
  );

/**
 * One line of the bill, in the bill's own coordinates, where x runs from -124 to 124. The label
 * starts at -56 and the price always spans 62 to 92, so a label of width 96 ends at 40 and leaves
 * a gap of 22. A width above 118 would run into the price.
 */
const priceRow = (y: number, colour: string, width: number) =>
  draw(
    circle(-84, y, 13, colour),
    place(check(13), { x: -84, y }),
    line(`M-56,${y} h${width}`, colours.mist, 10),
    line(`M62,${y} h30`, colours.steel, 10),
  );

/**
 * The bill is drawn around its own 0,0 and only then tilted, scaled and moved to 330,300, so its
 * parts stay aligned. Its rows lie 44 apart, from -100 to 32, above the dotted line at 70 and the
 * total at 96. The torn lower edge zigzags between y 196 and 180. The magnifier is handed to the
 * person instead of being placed on the stage, so its offset of -30,-30 isn't a stage position.
 */
const pricing = () =>
  draw(
    groundShadow(360, 588, 560),
    place(
      draw(
        path(
          'M-124,-200 H124 V196 L103,180 L83,196 L62,180 L41,196 L21,180 L0,196 L-21,180 L-41,196 L-62,180 L-83,196 L-103,180 L-124,196 Z',
          colours.white,
        ),
        box(-124, -200, 248, 62, colours.greenDark, 0),
        place(paperPlane(colours.white), { x: -84, y: -170, scale: 0.5 }),
        line('M-46,-176 h110 M-46,-160 h60', lighter(colours.greenDark, 0.5), 8),
        priceRow(-100, colours.green, 70),
        priceRow(-56, colours.green, 96),
        priceRow(-12, colours.green, 56),
        priceRow(32, colours.green, 84),
        dashed('M-98,70 H98', colours.steel, 4, '1 9'),
        box(-98, 96, 196, 54, colours.mintPale, 12),
        place(rupee(34, colours.forest), { x: -68, y: 123 }),
        line('M-34,123 h100', colours.forest, 14),
      ),
      { x: 330, y: 300, rotate: -3, scale: 1.06 },
    ),
    place(shield(), { x: 150, y: 210, scale: 1.1, rotate: -8 }),
    place(coinStack(7), { x: 116, y: 576, scale: 1.3 }),
    place(coinStack(4), { x: 186, y: 582, scale: 1.3 }),
    place(coin(), { x: 600, y: 130, scale: 0.72, rotate: 12 }),
    place(
      person({
        ...cast.arjun,
        pose: { leftArm: [-70, -128], rightArm: [12, 4] },
        turn: -1,
        inLeftHand: place(magnifier(colours.coral), { x: -30, y: -30, scale: 0.8 }),
      }),
      {
        x: 570,
        y: 586,
        scale: 1.6,
      },
    ),
  );

/**
 * Five stars form an arch over the cheering people. The step moves them sideways by 86, its square
 * lowers them and its sign tilts them: step -2 gives x 188, y 160 and -18 degrees, step 0 gives x
 * 360, y 112 and no tilt. Step 0 is also falsy, which makes the middle star the larger one, 42
 * instead of 34. The stroke in the fill's colour rounds the points.
 */
const experience = () =>
  draw(
    place(confetti(560, 190, 36, 21), { x: 80, y: 50 }),
    place(cloud(), { x: 186, y: 240, scale: 1.1 }),
    place(palm(330), { x: 96, y: 584 }),
    place(bush(110, colours.greenDark), { x: 630, y: 586 }),
    groundShadow(360, 592, 560),
    place(person({ ...cast.meera, pose: poses.cheer, mood: 'laugh' }), { x: 252, y: 590, scale: 1.75 }),
    place(person({ ...cast.joseph, pose: poses.cheer, mood: 'laugh' }), { x: 500, y: 590, scale: 1.75 }),
    place(person({ ...cast.tara, pose: poses.jump, mood: 'laugh' }), { x: 378, y: 560, scale: 1.75 }),
    each([-2, -1, 0, 1, 2], (step) =>
      place(
        path(star(step ? 34 : 42, 5, 0.52), colours.yellow, {
          stroke: colours.yellow,
          'stroke-width': 8,
          'stroke-linejoin': 'round',
        }),
        { x: 360 + step * 86, y: 112 + step * step * 12, rotate: step * 9 },
      ),
    ),
    place(backpack(colours.coral), { x: 610, y: 540, scale: 0.95 }),
    sparkle(120, 190, 18, colours.white),
  );

/**
 * The keys become the names of the image files. The scenes are called right here, so importing
 * this module already builds all four.
 */
export const pictures: PictureTable = {
  '1-travellers.png': cover(colours.mintPale, 21, travellers()),
  '2-concierge-support.png': cover(colours.lilacPale, 22, concierge()),
  '3-transparent-pricing.png': cover('#E3F7FF', 23, pricing()),
  '4-cx.png': cover('#FFF3D1', 24, experience()),
};
