/*
 * Each case lists the original name, the typed name and the name sent; only the blank one uses the
 * uri.
 */
import { nameOwnFile } from './nameOwnFile';

test.each([
  ['', ' ', 'a1b2.jpg'],
  ['', ' visa ', 'visa.jpg'],
  ['report.final.pdf', 'trip', 'trip.pdf'],
  ['README', 'notes', 'notes'],
  ['scan.pdf', 'Visa 12/05', 'Visa 12-05.pdf'],
])('"%s" named "%s" is sent as %s', (name, typedName, sentName) => {
  expect(nameOwnFile({ name, type: '', uri: 'file:///cache/Camera/a1b2.jpg' }, typedName)).toBe(sentName);
});
