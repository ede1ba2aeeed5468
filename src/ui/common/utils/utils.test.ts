/*
 * Checks the pure text helpers of this folder with tables of input and expected output.
 */
import { buildInclusions } from './buildInclusions';
import { formatEnumLabel } from './formatEnumLabel';
import { setRgbaAlpha } from './setRgbaAlpha';

// The first row covers an empty list and a null flag, both of which must add nothing.
test.each([
  [
    {
      flightsIncluded: true,
      hotelsIncluded: true,
      activities: [],
      transferIncluded: null,
      visaType: 'ON_ARRIVAL',
    },
    ['Flights included', 'Hotels', 'Flights', 'Visa on arrival'],
  ],
  [{ activities: [{}], transferIncluded: false }, ['Activities', 'Visa fees']],
  [{ transferIncluded: true }, ['Transfers', 'Visa fees']],
  [{}, ['Visa fees']],
])('a package %j includes %j', (contents, texts) => {
  expect(buildInclusions(contents)).toEqual(texts.map((text) => ({ text, type: true })));
});

test.each([
  ['LAID_BACK', 'Laid back'],
  ['', ''],
])('the label of "%s" is "%s"', (value, label) => {
  expect(formatEnumLabel(value)).toBe(label);
});

// Only the number right before the closing bracket is replaced, so spaces between the channels
// survive. "white" has no such ending and comes back unchanged.
test.each([
  ['rgba(0,198,132,1)', 0.4, 'rgba(0,198,132,0.4)'],
  ['rgba(239, 249, 242, 0.25)', 1, 'rgba(239, 249, 242, 1)'],
  ['white', 0.5, 'white'],
])('%s at %d is %s', (color, alpha, result) => {
  expect(setRgbaAlpha(color, alpha)).toBe(result);
});
