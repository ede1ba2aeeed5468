import { brandMark } from '#art/kit/brand';
import { colours, faded } from '#art/kit/colours';
import { box, circle, draw, gradient, place } from '#art/kit/svg';
import type { PictureTable } from '#art/picture';

// The app's own icons lie beside the folder of pictures, where the build looks for them.
export const pictures: PictureTable = {
  '../../icon.png': {
    width: 1024,
    height: 1024,
    draw: () =>
      draw(
        box(0, 0, 1024, 1024, gradient('#0D6B4C', '#063727', 60)),
        circle(512, 512, 424, faded(colours.green, 0.1)),
        place(brandMark(), { x: 485, y: 494, scale: 6.4 }),
      ),
  },
  // Phones cut it to a shape of their own: nothing may lie outside the inner two thirds.
  '../../adaptive-icon.png': {
    width: 1024,
    height: 1024,
    draw: () => place(brandMark(), { x: 489, y: 497, scale: 5.2 }),
  },
  '../../splash-icon.png': {
    width: 600,
    height: 600,
    draw: () => place(brandMark(), { x: 279, y: 286, scale: 4.8 }),
  },
  // Android uses only its outline, so it is all white.
  '../../notification-icon.png': {
    width: 96,
    height: 96,
    draw: () => place(brandMark(colours.white, colours.white), { x: 44, y: 46, scale: 0.8 }),
  },
  '../../favicon.png': {
    width: 96,
    height: 96,
    draw: () => place(brandMark(), { x: 44, y: 46, scale: 0.86 }),
  },
};
