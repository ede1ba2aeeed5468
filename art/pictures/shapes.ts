/*
 * Draws small background shapes and marks: flag ends, banners, a ribbon, a quotation mark and two
 * rosettes. Shapes that come in several colours have a helper that takes the colour, while the
 * others are written out in the table. Sizes and path coordinates belong together, so a picture
 * can't be resized by its width and height alone.
 */
import { colours, darker, faded } from '#art/kit/colours';
import { smoothLoop } from '#art/kit/shapes';
import { box, circle, clip, draw, path, place, range, type Point } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type Picture, type PictureTable } from '#art/picture';

/** The forked end of the flag that names a package's region; it continues the flag's plain colour. */
const flagTail = (colour: string): Picture =>
  shownAt(9.5, 24, 4, () => path('M0,0 H9.5 L3.6,12 L9.5,24 H0 Z', colour));

/**
 * Gives a wavy ring around 0,0 with 12 bumps, as 24 points lie by turns outside and inside the
 * radius. With r 40 and depth 4 they reach 44 and 36, and 44 is just half of the rosette's 88. The
 * rosette turns its inner ring by 15 degrees, one point, so that its bumps face the dents of the
 * outer one.
 */
const scallop = (r: number, depth: number) =>
  smoothLoop(
    range(24).map((i): Point => {
      const angle = (i / 24) * Math.PI * 2;
      // Even points go out and odd ones in. The count must stay even, or two outer points would
      // meet where the loop closes.
      const reach = i % 2 ? r - depth : r + depth;
      return [Math.cos(angle) * reach, Math.sin(angle) * reach];
    }),
  );

/** A rosette behind a white thumb. It may turn, so it is lit alike from all sides. */
const rosette = (colour: string): Picture =>
  shownAt(88, 88, 3, () =>
    place(
      draw(
        path(scallop(40, 4), faded(colour, 0.22)),
        place(path(scallop(33, 3.4), colour), { rotate: 15 }),
        circle(0, 0, 24.5, darker(colour, 0.12)),
        circle(0, 0, 28, 'none', {
          stroke: faded(colours.white, 0.55),
          'stroke-width': 1.4,
          'stroke-dasharray': '0.1 4.3',
          'stroke-linecap': 'round',
        }),
      ),
      { x: 44, y: 44 },
    ),
  );

export const pictures: PictureTable = {
  'hiring_topic.png': {
    width: 40,
    height: 16,
    densities: [1, 2, 3],
    // The white fills the box except for a dip at the top, which is 13.8 deep at x 20 and leaves
    // 2.2 of white below it.
    draw: () =>
      path('M0,0 H3 C6,0 6.4,1.4 7,3 C12,17.4 28,17.4 33,3 C33.6,1.4 34,0 37,0 H40 V16 H0 Z', colours.white),
  },
  'banner_white.png': shownAt(181.25, 47.5, 4, () =>
    path('M0,0 H150 C158,0 162,4 165,10 L181.25,47.5 H0 Z', colours.white),
  ),
  'coming-soon.png': shownAt(120, 32, 3, () =>
    draw(
      path('M0,4 H14 V30 L7,24 L0,30 Z', colours.plum),
      path('M120,4 H106 V30 L113,24 L120,30 Z', colours.plum),
      clip(
        'M8,0 H112 V24 H8 Z',
        box(8, 0, 104, 24, colours.violet),
        box(8, 17, 104, 7, darker(colours.violet, 0.12)),
      ),
      text('COMING SOON', 60, 16.6, 12, colours.white, { weight: 700, spacing: 1 }),
    ),
  ),
  'package-shape-pink.png': flagTail(colours.coral),
  'package-shape-blue.png': flagTail(colours.blue),
  'package-shape-gold.png': flagTail(colours.yellow),
  'quotation-mark.png': {
    width: 20,
    height: 20,
    densities: [1, 2, 3],
    // The second mark repeats the first with 9.6 added to each x, so a change to one has to be
    // made in both.
    draw: () =>
      path(
        'M8.6,4 C4.2,5 1.6,8 1.6,12.2 C1.6,15 3.2,16.6 5.4,16.6 C7.4,16.6 8.9,15.2 8.9,13.2 C8.9,11.2 7.5,9.9 5.6,9.9 ' +
          'C5.9,8.2 7.2,6.8 9.2,6.1 Z M18.2,4 C13.8,5 11.2,8 11.2,12.2 C11.2,15 12.8,16.6 15,16.6 C17,16.6 18.5,15.2 18.5,13.2 ' +
          'C18.5,11.2 17.1,9.9 15.2,9.9 C15.5,8.2 16.8,6.8 18.8,6.1 Z',
        colours.green,
      ),
  },
  'positive-background.png': rosette(colours.green),
  'negative-background.png': rosette(colours.coral),
};
