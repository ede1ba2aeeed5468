import { renderHook } from '@testing-library/react-native';

import { useCardLook } from './useCardLook';

const table = {
  default: { width: 240, footerProps: { padding: 8, priceProps: { color: 'red', fontSize: 14 } } },
};

interface Given {
  priceProps?: { color: string };
  replacesParts?: boolean;
}

it.each<[Given, object]>([
  [{}, { color: 'red', fontSize: 14 }],
  [{ priceProps: { color: 'blue' } }, { color: 'blue', fontSize: 14 }],
  [{ priceProps: undefined }, { color: 'red', fontSize: 14 }],
  [{ priceProps: { color: 'blue' }, replacesParts: true }, { color: 'blue' }],
])('finds a part however deep it lies, with what the caller says of it: %j', (given, expected) => {
  const { replacesParts, ...props } = { margin: 4, ...given };
  const { result } = renderHook(() => useCardLook(table, 'default', props, { replacesParts }));
  expect(result.current.parts.priceProps).toEqual(expected);
  expect(result.current.parts.footerProps).toEqual({ padding: 8 });
  expect(result.current.box).toEqual({ width: 240, margin: 4 });
});
