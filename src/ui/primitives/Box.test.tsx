/*
 * Renders a `Box` with three sets of shadow props and compares its flattened style with the one
 * `boxShadow` text expected for each.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { propertyDetailsCard } from '#/ui/theme/propertyDetailsCard';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

import { Box, type BoxProps } from './Box';

const { shadowOffset, shadowOpacity, shadowRadius } = propertyDetailsCard.default;

// Android ignores the "shadow" values, and `elevation` looks different from them.
it.each<[string, BoxProps, string | undefined]>([
  ['of the presets', CONSTANT_elevationFive, '0px 0px 5px rgba(204,204,204, 0.500)'],
  ['of the cards', { shadowOffset, shadowOpacity, shadowRadius }, '3px 3px 12px rgba(0,0,0, 0.200)'],
  ['that can’t be seen', { ...CONSTANT_elevationFive, shadowOpacity: 0 }, undefined],
])('draws shadows %s as box shadows', (_, props, boxShadow) => {
  // `toEqual` passes over keys that are undefined, so the last row expects no shadow at all, and a
  // leftover `elevation` or `shadowOpacity` would fail any row.
  render(<Box testID="box" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style)).toEqual({ boxShadow });
});
