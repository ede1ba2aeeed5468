/*
 * Checks that values are encoded on their way into a path or query, using real endpoint templates,
 * so renaming a placeholder there also breaks these cases.
 */
import { buildPath, encodeSegment, withQuery } from './buildPath';
import {
  CONSTANT_changeTrain,
  CONSTANT_gameItineraryHotelListing,
  CONSTANT_GET_ASSET_URL,
  CONSTANT_getVisaDetails,
  CONSTANT_googleTextSearch,
} from './endpoints';

// "$&" would be expanded by a plain replacement string; a replacer function inserts it literally.
// The value ":visaId" shows that filled text is not filled again.
test.each([
  [buildPath(CONSTANT_changeTrain, { itineraryId: 'i1', trainIdentifier: 2 }), 'train/i1/2'],
  [
    buildPath(CONSTANT_googleTextSearch, { keyword: 'café/$& 100%' }),
    'mobile/places/search/caf%C3%A9%2F%24%26%20100%25',
  ],
  [
    buildPath(CONSTANT_gameItineraryHotelListing, { theme: 'beach', id: 7 }),
    'v1/static/kantera-board/beach/hotels?cityId=7',
  ],
  [buildPath(CONSTANT_GET_ASSET_URL, { asset_key: 'a&b=c.pdf' }), 'assets/url?key=a%26b%3Dc.pdf'],
  [buildPath(CONSTANT_getVisaDetails, { visaId: ':visaId' }), 'mobile/visa/%3AvisaId'],
  [buildPath(CONSTANT_getVisaDetails, { visaId: undefined }), 'mobile/visa/'],
])('fills a path with encoded values: %s', (path, expected) => {
  expect(path).toBe(expected);
});

// "../user" passes because its encoded slash keeps it a single segment.
test('a value cannot lead to another path', () => {
  expect(() => buildPath(CONSTANT_getVisaDetails, { visaId: '..' })).toThrow('another path');
  expect(() => encodeSegment('.')).toThrow('another path');
  expect(encodeSegment('../user')).toBe('..%2Fuser');
});

// Zero stays "0"; null and undefined become empty.
test.each([
  [withQuery('data/page', { pageName: 'a b', tag: '#1&2' }), 'data/page?pageName=a%20b&tag=%231%262'],
  [withQuery('game/exists?userId=1', { gameId: 0 }), 'game/exists?userId=1&gameId=0'],
  [withQuery('city', { name: undefined, region: null }), 'city?name=&region='],
  [withQuery('city', {}), 'city'],
])('adds a query: %s', (path, expected) => {
  expect(path).toBe(expected);
});
