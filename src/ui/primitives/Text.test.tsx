/*
 * Renders `Text` with various props and reads the flattened style of the result, to pin down which
 * source of a style value wins. Two further tests cover a text nested in another and children that
 * React can't draw.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text, type TextProps } from './Text';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

// `toMatchObject` compares only the keys a row names, so each row can look at one rule and leave
// the rest of the default look aside.
it.each<[string, TextProps, object]>([
  [
    'the default look',
    {},
    { fontFamily: 'SourceSansPro-Regular', fontSize: 14, lineHeight: 18, color: '#000000' },
  ],
  [
    'a named style over the default look',
    { variant: 'title' },
    { fontFamily: 'SourceSansPro-SemiBold', fontSize: 20, lineHeight: 24, color: '#000000' },
  ],
  ['a size without the line height of another', { fontSize: 30 }, { fontSize: 30, lineHeight: undefined }],
  [
    'the semi-bold face in place of a weight',
    { fontWeight: '700' },
    { fontFamily: 'SourceSansPro-SemiBold' },
  ],
  ['no weight, which would change the face', { fontWeight: '700' }, { fontWeight: undefined }],
  ['a colour of the palette', { color: 'red002' }, { color: '#EF435D' }],
  ['the earlier value where a later one is missing', { color: undefined }, { color: '#000000' }],
  ['`style` over all else', { color: 'red002', style: [{ color: 'neutral007' }] }, { color: '#333333' }],
])('draws with %s', (_, props, expected) => {
  render(<Text {...props}>Bali</Text>);
  expect(styleOf('Bali')).toMatchObject(expected);
});

it('leaves a text within a text as the text around it', () => {
  render(
    <Text fontSize={17} color="neutral006">
      From <Text fontWeight="600">Bengaluru</Text>
    </Text>,
  );
  // `toEqual` is strict on purpose: a size, line height or colour on the inner text would override
  // the 17 and "neutral006" around it.
  expect(styleOf('Bengaluru')).toEqual({ fontFamily: 'SourceSansPro-SemiBold' });
});

// The children are an array of "From " and the object. One such object blanks the whole text,
// "From " included. `as never` gets it past the type check.
it('renders no text for an object that a reply has in place of one', () => {
  render(<Text testID="price">From {{ amount: 7 } as never}</Text>);
  expect(screen.getByTestId('price')).toBeEmptyElement();
});
