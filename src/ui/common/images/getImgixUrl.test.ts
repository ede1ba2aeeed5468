/*
 * Checks which addresses are moved to the image CDN and which parameters they get. The hosts are
 * set in the environment first, then the tested function is loaded and shared by the tests, with
 * the pixel ratio of the phone fixed at 3. A table covers the rewritten addresses, and a separate
 * test covers testimonials and the addresses that come back unchanged.
 */
import { PixelRatio } from 'react-native';

import type * as Module from './getImgixUrl';

const HOSTS = {
  EXPO_PUBLIC_ENVIRONMENT: 'staging',
  EXPO_PUBLIC_IMAGE_CDN_URL: 'https://cdn.example/',
  EXPO_PUBLIC_TESTIMONIAL_CDN_URL: 'https://people.example/',
  EXPO_PUBLIC_MEDIA_HOST: 'media.example',
  EXPO_PUBLIC_TESTIMONIAL_HOST: 'faces.example',
  EXPO_PUBLIC_STORAGE_HOST: 'storage.example',
  EXPO_PUBLIC_BUCKET_HOST: 'marevo-new.storage.example',
};

let getImgixUrl: typeof Module.getImgixUrl;

// The environment has to be filled before the module is loaded, because the module takes its
// picture hosts once, while loading. The import at the top is of types alone and loads nothing.
beforeAll(() => {
  Object.assign(process.env, HOSTS);
  ({ getImgixUrl } = jest.requireActual<typeof Module>('./getImgixUrl'));
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
});

const auto = 'auto=format,compress,enhance';

// A `DPR` of 0 counts as not given, so the ratio is 3 again. At a ratio of 1 the default quality
// of 20 becomes 40, while a quality of 30 stays 30.
test.each([
  ['media host', { src: 'https://media.example/misc/a.jpg' }, `/images/misc/a.jpg?dpr=3&${auto}&q=20`],
  ['bucket', { src: '//marevo-new.storage.example/b/a.jpg' }, `/b/a.jpg?dpr=3&${auto}&q=20`],
  ['path of a bucket', { src: 'http://storage.example/marevo-new/a.jpg' }, `/a.jpg?dpr=3&${auto}&q=20`],
  ['other bucket', { src: 'http://storage.example/other/a.jpg' }, `/other/a.jpg?dpr=3&${auto}&q=20`],
  ['CDN', { src: 'https://cdn.example/a.jpg', imgFactor: 'h=1' }, `/a.jpg?h=1&dpr=3&${auto}&q=20`],
  ['ratio of 1', { src: 'https://cdn.example/a.jpg', DPR: 1 }, `/a.jpg?dpr=1&${auto}&q=40`],
  ['own quality', { src: 'https://cdn.example/a.jpg', DPR: 1, q: 30 }, `/a.jpg?dpr=1&${auto}&q=30`],
  [
    'no ratio',
    { src: 'https://cdn.example/a.jpg', DPR: 0, enhance: false },
    '/a.jpg?dpr=3&auto=format,compress&q=20',
  ],
  [
    'team',
    { src: 'https://cdn.example/a.jpg', imgFactor: 'isTeamSlide' },
    `/a.jpg?w=240&${auto}&dpr=2&${auto}&q=20`,
  ],
])('asks the CDN for a picture: %s', (_, options, path) => {
  expect(getImgixUrl(options)).toBe(`https://cdn.example${path}`);
});

test('leaves other addresses alone, and has a CDN of its own for testimonials', () => {
  expect(getImgixUrl({ src: 'https://faces.example/a.jpg' })).toMatch(
    /^https:\/\/people\.example\/a\.jpg\?dpr=3/,
  );
  expect(getImgixUrl({ src: 'https://elsewhere.example/a.jpg' })).toBe('https://elsewhere.example/a.jpg');
  // Without "https:" the address doesn't contain the CDN's base address, so it gets no parameters
  // even though the host is the CDN's.
  expect(getImgixUrl({ src: '//cdn.example/a.jpg' })).toBe('//cdn.example/a.jpg');
  expect(getImgixUrl({ src: null })).toBe('');
});
