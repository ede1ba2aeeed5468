/*
 * Checks that `useCardLook` splits a nested look into a box and a flat set of parts, with the
 * caller's props laid over both.
 */
import { renderHook } from '@testing-library/react-native';

import type { Color } from '#/ui/primitives/StyleProps';

import { useCardLook } from './useCardLook';

const table = {
  default: { width: 240, footerProps: { padding: 8, priceProps: { color: 'black', fontSize: 14 } } },
} as const;

interface Given {
  priceProps?: { color: Color };
  replacesParts?: boolean;
}

// A part given as undefined counts as not given, so the variant's stays whole. With
// `replacesParts` the variant's `fontSize` of 14 goes too.
it.each<[Given, object]>([
  [{}, { color: 'black', fontSize: 14 }],
  [{ priceProps: { color: 'white' } }, { color: 'white', fontSize: 14 }],
  [{ priceProps: undefined }, { color: 'black', fontSize: 14 }],
  [{ priceProps: { color: 'white' }, replacesParts: true }, { color: 'white' }],
])('finds a part however deep it lies, with what the caller says of it: %j', (given, expected) => {
  // `margin` is no part, so it must end up in `box` beside the variant's `width`.
  const { replacesParts, ...props } = { margin: 4, ...given };
  const { result } = renderHook(() => useCardLook(table, 'default', props, { replacesParts }));
  expect(result.current.parts.priceProps).toEqual(expected);
  expect(result.current.parts.footerProps).toEqual({ padding: 8 });
  expect(result.current.box).toEqual({ width: 240, margin: 4 });
});
