/*
 * Draws a travel bot from flat shapes: a head drawn around its own origin, and a body standing on
 * (0, 0) that places this head 102 units up. The mood is handed from the body to the head, where
 * it picks a ready-made pair of eyes and bends the mouth down for 'sad' and up for the others.
 * Shapes given later cover earlier ones, so argument order is stacking order from back to front.
 */
import { colours, darker, faded, lighter } from './colours';
import { solid } from './shading';
import { box, circle, draw, ellipse, line, path, place, roundedBox, type Drawing } from './svg';

export type MascotMood = 'happy' | 'wink' | 'sad' | 'excited';

/**
 * Coordinates are those of the head, with the open eyes at equal distances from the middle: -17 to
 * -8 and 8 to 17. The Record type keeps a new mood from compiling until it has eyes here.
 */
const eyes: Record<MascotMood, Drawing> = {
  happy: draw(box(-17, -9, 9, 15, colours.mintDeep, 4.5), box(8, -9, 9, 15, colours.mintDeep, 4.5)),
  wink: draw(box(-17, -9, 9, 15, colours.mintDeep, 4.5), line('M7,0 q5.5,-6 11,0', colours.mintDeep, 4)),
  excited: line('M-19,2 q6,-10 12,0 M7,2 q6,-10 12,0', colours.mintDeep, 4.4),
  sad: draw(
    circle(-12, 0, 5, colours.mintDeep),
    circle(12, 0, 5, colours.mintDeep),
    line('M-20,-9 l9,-4 M20,-9 l-9,-4', colours.mintDeep, 3),
  ),
};

/** Zuppo's head around (0, 0), about 100 wide with its ears: a screen face under an explorer's hat. */
export const mascotHead = (mood: MascotMood = 'happy'): Drawing =>
  draw(
    box(-51, -10, 12, 26, colours.yellow, 6),
    box(39, -10, 12, 26, colours.amber, 6),
    solid(roundedBox(-43, -32, 86, 68, 30), colours.white, { depth: 7, shade: colours.mist }),
    box(-33, -19, 66, 44, colours.pine, 20),
    path(
      'M-26,-9 C-22,-17 -10,-18 0,-18 C-12,-12 -22,-4 -28,8 C-30,0 -29,-6 -26,-9 Z',
      faded(colours.white, 0.1),
    ),
    place(eyes[mood], { y: 0 }),
    line(mood === 'sad' ? 'M-6,16 q6,-6 12,0' : 'M-7,12 q7,7 14,0', colours.mintDeep, 3.4),
    ellipse(0, -29, 57, 9, darker(colours.green, 0.2)),
    path('M-33,-31 C-33,-70 33,-70 33,-31 C16,-25 -16,-25 -33,-31 Z', colours.green),
    path(
      'M14,-58 C28,-52 33,-44 33,-31 C27,-28.6 20,-27.4 14,-26.8 C20,-38 20,-48 14,-58 Z',
      darker(colours.green, 0.12),
    ),
    path(
      'M-33,-31 C-33,-34 -32.8,-37 -32.2,-40 C-14,-33 14,-33 32.2,-40 C32.8,-37 33,-34 33,-31 C16,-25 -16,-25 -33,-31 Z',
      colours.yellow,
    ),
    circle(0, -62, 5, lighter(colours.green, 0.2)),
  );

interface Mascot {
  mood?: MascotMood;
  wave?: boolean;
  /** Drawn in the hand on the right of the picture. */
  holds?: Drawing;
}

/** Zuppo, the travel bot, about 110 wide and 170 high, standing on (0, 0). */
export const mascot = ({ mood = 'happy', wave = true, holds }: Mascot = {}): Drawing => {
  const arm = wave || holds ? 'M28,-56 C44,-56 52,-66 54,-80' : 'M28,-56 C42,-52 44,-40 42,-30';
  // Repeats the test made for the arm, because the hand must sit at the end of the chosen path:
  // the raised arm ends at (54, -80) and the hand is centred 4 units beyond. Holding something
  // raises the arm even when wave is false.
  const hand = wave || holds ? { x: 54, y: -84 } : { x: 42, y: -27 };
  return draw(
    box(-21, -16, 15, 16, colours.steel, 6),
    box(6, -16, 15, 16, colours.slate, 6),
    line('M-28,-56 C-42,-52 -44,-40 -42,-30', colours.mist, 10),
    circle(-42, -27, 8, colours.yellow),
    holds && place(holds, hand),
    line(arm, colours.mist, 10),
    circle(hand.x, hand.y, 8, colours.yellow),
    solid(roundedBox(-32, -72, 64, 62, 24), colours.white, { depth: 7, shade: colours.mist }),
    path('M-12,-72 L0,-58 L12,-72 Z', colours.coral),
    circle(0, -38, 11, colours.mint),
    path('M-6,-37 L7,-44 L2,-31 L-0.6,-35 Z', colours.forest),
    place(mascotHead(mood), { y: -102 }),
  );
};
