/*
 * Checks that tags turn into blanks, entities stay encoded, a single line break survives and
 * undefined gives an empty text.
 */
import { htmlToPlainText } from './htmlToPlainText';

test.each([
  ['<p>Hello</p><p>World</p>', 'Hello World'],
  ['<a href="x"\n class="y">Fish &amp; chips</a>', 'Fish &amp; chips'],
  ['one\ntwo', 'one\ntwo'],
  ['', ''],
  [undefined, ''],
])('the plain text of %j', (html, text) => {
  expect(htmlToPlainText(html)).toBe(text);
});
