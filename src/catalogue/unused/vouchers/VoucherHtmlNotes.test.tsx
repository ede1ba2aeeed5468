/*
 * Renders notes and compares the texts shown, in order, for plain text, lists, nested lists and
 * empty data.
 */
import { render, screen } from '@testing-library/react-native';

import { VoucherHtmlNotes } from './VoucherHtmlNotes';

const ROW = 'Some Text Goes here';

// The nested list gives one row, as the outer list is replaced whole.
it.each([
  ['Wait in\r\n the lobby', ['Wait in the lobby']],
  ['<div>Be early<ul><li>One</li></ul>Or<ol><li>Two</li></ol></div>', ['Be early', ROW, 'Or', ROW]],
  ['<ul><li>One<ul><li>Two</li></ul></li></ul>', [ROW]],
  ['', []],
])('shows %j with one fixed row for each list', (data, texts) => {
  render(<VoucherHtmlNotes data={data} />);
  // The query form returns an empty array when nothing matches, which the empty case needs;
  // `getAllByText` would throw.
  const shown = screen.queryAllByText(/\w/);
  expect(shown).toHaveLength(texts.length);
  texts.forEach((text, index) => expect(shown[index]).toHaveTextContent(text));
});

it('keeps marked words in their line', () => {
  // The list forces the div to be cut, so the plain and the bold words must be joined again
  // afterwards.
  render(<VoucherHtmlNotes data="<div>Be <b>early</b><ul><li>One</li></ul></div>" />);
  expect(screen.getByText('Be early')).toBeOnTheScreen();
});
