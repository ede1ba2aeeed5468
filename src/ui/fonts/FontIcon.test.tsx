/*
 * Checks icons together with the real loading hook, with just the font loader of expo-font
 * replaced. The hook remembers loaded families for the whole module, so the order of these tests
 * matters.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';
import { StyleSheet, type TextStyle } from 'react-native';

import { AmenityIcon } from './AmenityIcon';
import { FontIcon } from './FontIcon';

jest.unmock('./useIconFont');
jest.mock('expo-font', () => ({ loadAsync: jest.fn(async () => {}) }));

const hidden = { includeHiddenElements: true };
const familyOf = (icon: { props: { style?: TextStyle } }) => StyleSheet.flatten(icon.props.style)?.fontFamily;

// Has to come before the other tests that draw this font: once it is loaded, an icon shows its
// glyph from the first render and the placeholder can't be seen.
it('holds its place empty until the font has come', async () => {
  let finish = () => {};
  jest.mocked(loadAsync).mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  render(<FontIcon name="bell" size={16} label="Notifications" />);
  expect(screen.getByLabelText('Notifications').props.children).toBe('\u2003');

  finish();
  expect(await screen.findByText('\ue9a5')).toBeOnTheScreen();
});

// 0xe938 is 59704, which both maps use, so only the font family tells the two glyphs apart.
it('draws the same code point in the font it belongs to', async () => {
  render(
    <>
      <FontIcon name="checkmark-active" size={16} />
      <AmenityIcon name="spa" size={16} />
    </>,
  );
  await waitFor(() =>
    expect(screen.getAllByText('\ue938', hidden).map(familyOf)).toEqual(['ostrel', 'hotel-amenities']),
  );
});

// Names are case-sensitive: the font has "Faq", not "faq".
it.each([['faq'], [undefined]])('draws nothing for the name %s', async (name) => {
  render(<FontIcon name={name} size={16} label="Help" />);
  expect(screen.toJSON()).toBeNull();
});

it('tells a screen reader only what it has a label for', async () => {
  render(
    <>
      <FontIcon name="bell" size={16} />
      <FontIcon name="close" size={16} label="Close" />
    </>,
  );
  expect(await screen.findByRole('img', { name: 'Close' })).toBeOnTheScreen();
  expect(screen.queryByText('\ue9a5')).toBeNull();
  // The unlabelled icon is still drawn; only queries that skip hidden elements miss it.
  expect(screen.getByText('\ue9a5', hidden)).toBeOnTheScreen();
});
