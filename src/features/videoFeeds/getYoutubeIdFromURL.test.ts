/*
 * Checks the id taken from each form of link. The shorts link with `www` comes back whole, because
 * only the prefix without it is cut off.
 */
import { getYoutubeIdFromURL } from './getYoutubeIdFromURL';

test.each([
  ['https://youtu.be/aB3_x-9?t=12', 'aB3_x-9'],
  ['https://www.youtube.com/embed/aB3_x-9/more', 'aB3_x-9'],
  ['https://www.youtube.com/v/aB3_x-9/more', 'aB3_x-9'],
  ['https://www.youtube.com/watch?feature=share&v=aB3_x-9&t=3', 'aB3_x-9'],
  ['https://youtube.com/shorts/aB3_x-9?feature=share', 'aB3_x-9'],
  ['https://www.youtube.com/shorts/aB3_x-9', 'https://www.youtube.com/shorts/aB3_x-9'],
  ['aB3_x-9', 'aB3_x-9'],
])('%s gives %s', (link, id) => {
  expect(getYoutubeIdFromURL(link)).toBe(id);
});
