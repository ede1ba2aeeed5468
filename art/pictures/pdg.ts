/*
 * Draws small round pictures for choosing a trip by its length or by who is travelling. Length
 * pictures go through a helper that stacks backdrop, ground, shadow and luggage; the others hand
 * portraits and plain shapes straight to the round frame. Inside the frame 0,0 is the middle,
 * while backdrops are laid out from a top left corner and have to be shifted first. The drawings
 * are built as the table is created, and just the clipping and final scaling wait for draw.
 */
import { cast } from '#art/kit/cast';
import { colours, faded } from '#art/kit/colours';
import { cloud, hills, mountain, palm, sea, sky, sun } from '#art/kit/landscape';
import { backpack, suitcase } from '#art/kit/objects';
import { headAndShoulders } from '#art/kit/person';
import { heart } from '#art/kit/shapes';
import { box, clip, disc, draw, ellipse, path, place, type Drawing } from '#art/kit/svg';
import { shownAt, type PictureTable } from '#art/picture';

/** A round picture, 70 across on the screen; drawn on 140 x 140 around the middle. */
const medallion = (...content: Drawing[]) =>
  shownAt(70, 70, 3, () => place(clip(disc(0, 0, 70), ...content), { x: 35, y: 35, scale: 0.5 }));

/**
 * Moves a 140 x 140 backdrop so that its point 70,70 falls on the middle of the frame. A sun at
 * 100,42 ends up at 30,-28.
 */
const scenery = (content: Drawing) => place(content, { x: -70, y: -70 });

/** The longer the trip, the more luggage stands on the ground. */
const luggage = (backdrop: Drawing, ground: string, bags: Drawing) =>
  medallion(
    scenery(backdrop),
    path('M-72,36 Q0,24 72,36 V72 H-72 Z', ground),
    ellipse(0, 50, 46, 5, faded(colours.navy, 0.16)),
    bags,
  );

/**
 * The height is the distance from the drawing's origin down to its base, before scaling.
 * Subtracting the scaled height puts the base at y = 50, level with the shadow, whatever the size:
 * a suitcase of 48 at 0.62 gets y = 20.24, and a backpack of 44 at 0.8 gets 14.8. A wrong height
 * would make the bag float or sink.
 */
const bag = (drawing: Drawing, x: number, size: number, height = 42) =>
  place(drawing, { x, y: 50 - height * size, scale: size });

/**
 * Bags given later stand in front of earlier ones. The yellow backpack in the fourth picture is
 * placed by hand because it rides on the coral suitcase instead of the ground: its base comes to
 * about -27.6, and the suitcase drawn after it covers the place where they meet. In the portraits,
 * settings written after the spread replace those of the cast member, so they must stay behind it.
 */
export const pictures: PictureTable = {
  'durationOne.png': luggage(
    draw(
      sky(140, 140),
      sun(100, 42, 13),
      place(cloud(), { x: 42, y: 54, scale: 0.5 }),
      hills(140, 88, 140, '#8FDCBB', 3),
    ),
    '#5CC99A',
    bag(backpack(colours.coral), 0, 0.8, 44),
  ),
  'durationTwo.png': luggage(
    draw(
      sky(140, 140, 'dawn'),
      sun(36, 44, 13),
      sea(140, 88, 140),
      place(palm(104), { x: 112, y: 112, flip: true }),
    ),
    '#FBE3B5',
    draw(bag(suitcase(colours.violet), -13, 0.8, 48), bag(backpack(colours.green), 23, 0.56, 44)),
  ),
  'durationThree.png': luggage(
    draw(
      sky(140, 140),
      place(mountain(116, 82, colours.slate), { x: 40, y: 108 }),
      place(mountain(120, 96, '#7F8FC0'), { x: 100, y: 110 }),
    ),
    '#3DB987',
    draw(
      bag(suitcase(colours.yellow), 4, 0.84, 48),
      bag(suitcase(colours.coral), -30, 0.62, 48),
      bag(backpack(colours.violet), 36, 0.5, 44),
    ),
  ),
  'durationFour.png': luggage(
    draw(sky(140, 140, 'sunset'), sun(70, 62, 34, '#FFE9A8'), hills(140, 92, 140, '#D9745F', 5)),
    '#F0C58C',
    draw(
      bag(suitcase(colours.greenDark), -27, 0.7, 48),
      bag(suitcase(colours.violet), 28, 0.74, 48),
      place(backpack(colours.yellow), { x: 1, y: -47, scale: 0.44 }),
      bag(suitcase(colours.coral), 0, 0.78, 48),
      bag(backpack(colours.sea), -44, 0.4, 44),
    ),
  ),
  'honeymoon.png': medallion(
    box(-70, -70, 140, 140, colours.rose),
    place(path(heart(150), colours.blush), { y: 0 }),
    place(headAndShoulders({ ...cast.arjun, pose: { tilt: 5 } }), { x: -23, y: 0, scale: 1.3 }),
    place(headAndShoulders({ ...cast.meera, mood: 'laugh', pose: { tilt: -7 } }), {
      x: 25,
      y: 8,
      scale: 1.3,
    }),
    place(path(heart(18), colours.coral), { x: 0, y: -48 }),
  ),
  'family.png': medallion(
    box(-70, -70, 140, 140, colours.straw),
    ellipse(0, -6, 60, 54, colours.cream),
    place(headAndShoulders({ ...cast.arjun, topColour: colours.greenDark }), { x: -25, y: -14, scale: 1.04 }),
    place(headAndShoulders({ ...cast.kavya }), { x: 27, y: -8, scale: 1.04 }),
    place(headAndShoulders({ ...cast.tara, mood: 'laugh' }), { x: -4, y: 36, scale: 0.9 }),
  ),
  'friends.png': medallion(
    box(-70, -70, 140, 140, colours.lilac),
    ellipse(0, -6, 60, 54, colours.lilacPale),
    place(headAndShoulders({ ...cast.harpreet }), { x: -34, y: -2, scale: 1 }),
    place(headAndShoulders({ ...cast.joseph, mood: 'laugh' }), { x: 34, y: -4, scale: 1 }),
    place(headAndShoulders({ ...cast.zoya, glasses: 'sun', mood: 'laugh' }), { x: 0, y: 14, scale: 1.1 }),
  ),
  'solo.png': medallion(
    box(-70, -70, 140, 140, colours.mint),
    ellipse(0, -6, 60, 54, colours.mintPale),
    place(mountain(96, 66, colours.mintDeep), { x: 38, y: 44 }),
    place(mountain(96, 62, colours.mintDeep), { x: -42, y: 44 }),
    path('M-72,40 Q0,26 72,38 V72 H-72 Z', '#5CC99A'),
    place(
      headAndShoulders({
        ...cast.zoya,
        topColour: colours.yellow,
        backpack: colours.greenDark,
        hat: 'cap',
        hatColour: colours.coral,
      }),
      { x: 0, y: -2, scale: 1.5 },
    ),
  ),
};
