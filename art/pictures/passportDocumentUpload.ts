/*
 * Draws sample pages for an upload step, plus a sheet of four snapshots comparing one good photo
 * with three spoilt ones. Each snapshot clips its content to a rounded frame, then draws the
 * border over it so that the paper can't hide the edge. The badge and label stay outside the clip,
 * because they reach beyond the frame.
 */
import { colours, faded } from '#art/kit/colours';
import { passportAddressPage, passportDataPage, taxCard } from '#art/kit/papers';
import { blurred } from '#art/kit/shading';
import { check, cross, signBadge } from '#art/kit/shapes';
import { box, circle, clip, draw, ellipse, glow, place, roundedBox, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type PictureTable } from '#art/picture';

/** A snapshot of a paper, good or spoilt, with what is wrong about it. */
const snapshot = (x: number, y: number, label: string, isGood: boolean, content: Drawing) =>
  place(
    draw(
      box(0, 0, 146, 82, isGood ? colours.mintPale : colours.blush, 8),
      clip(roundedBox(0, 0, 146, 82, 8), content),
      box(0, 0, 146, 82, 'none', 8, { stroke: isGood ? colours.green : colours.rose, 'stroke-width': 2 }),
      place(signBadge(9, isGood ? colours.green : colours.coral, isGood ? check(11) : cross(11)), {
        x: 140,
        y: 6,
      }),
      text(label, 73, 97, 12, colours.dusk),
    ),
    { x, y },
  );

/**
 * At 0.21 a page 480 wide comes to about 101, which fits inside the 146 frame from x = 22. At 0.36
 * it is about 173 wide and starts at -46, so the frame cuts it off.
 */
const paper = (scale: number) => place(passportDataPage(), { scale });

/**
 * The scale 328 / 480 makes a page 480 wide fill the picture's width.
 */
export const pictures: PictureTable = {
  'passportFront.png': shownAt(328, 221, 2.5, () => place(passportDataPage(), { scale: 328 / 480 })),
  'passportBack.png': shownAt(328, 221, 2.5, () => place(passportAddressPage(), { scale: 328 / 480 })),
  'pancardFront.png': shownAt(328, 221, 2.5, () => place(taxCard(), { x: 0, y: 8, scale: 328 / 480 })),
  'allDocuments.png': shownAt(328, 221, 2.5, () =>
    draw(
      snapshot(8, 10, 'Sharp and complete', true, place(paper(0.21), { x: 22, y: 7 })),
      snapshot(174, 10, 'Blurred', false, blurred(2.6, place(paper(0.21), { x: 22, y: 7 }))),
      snapshot(8, 118, 'Cut off', false, place(paper(0.36), { x: -46, y: 14 })),
      snapshot(
        174,
        118,
        'Glare',
        false,
        draw(
          place(paper(0.21), { x: 22, y: 7 }),
          ellipse(84, 36, 44, 34, glow(colours.white, faded(colours.white, 0))),
          circle(84, 36, 16, colours.white),
        ),
      ),
    ),
  ),
};
