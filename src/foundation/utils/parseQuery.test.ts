/*
 * Checks the edges of query parsing: the last of two namesakes wins, a second "=" ends the value,
 * "+" and broken escapes stay as they are, and a fragment remains part of the value.
 */
import { parseQuery } from './parseQuery';

test.each([
  ['https://a.example/x', {}],
  ['https://a.example/x?a=1&b=&c&&a=2', { a: '2', b: '', c: '' }],
  ['https://a.example/x?q=one%20two+three', { q: 'one two+three' }],
  ['https://a.example/x?a=1=2&b=3?c=4', { a: '1', b: '3' }],
  ['https://a.example/x?discount=50%&to=%E0%A4%A', { discount: '50%', to: '%E0%A4%A' }],
  ['https://a.example/x?a=1#part', { a: '1#part' }],
])('%s', (url, parameters) => {
  expect(parseQuery(url)).toEqual(parameters);
});
