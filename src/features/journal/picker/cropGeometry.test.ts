/*
 * Checks the crop functions on photos narrower and wider than the frame, comparing whole pixels.
 * The expected numbers rest on a frame shaped 540 to 336.
 */
import { inWholePixels, moveCrop, widestCrop, zoomCrop } from './cropGeometry';

const upright = { width: 540, height: 1000 };
const panorama = { width: 4000, height: 336 };

// The last case wants a width of 270 / 0.1 = 2700, is held to 540, and then fits only at x = 0.
it.each([
  ['starts in the middle of an upright photo', widestCrop(upright), [0, 332, 540, 336]],
  ['starts in the middle of a panorama', widestCrop(panorama), [1730, 0, 540, 336]],
  ['stops at the edges', moveCrop(upright, widestCrop(upright), -50, 5000), [0, 664, 540, 336]],
  ['zooms around its centre', zoomCrop(upright, widestCrop(upright), 2), [135, 416, 270, 168]],
  [
    'stays inside when zoomed out in a corner',
    zoomCrop(upright, { x: 270, y: 0, width: 270, height: 168 }, 0.1),
    [0, 0, 540, 336],
  ],
])('the crop %s', (_, crop, [x, y, width, height]) => {
  expect(inWholePixels(crop)).toEqual({ x, y, width, height });
});
