import { View } from 'react-native';

import type { BoxProps } from './Box';
import { useNativeProps } from './useNativeProps';

const column = { flexDirection: 'column' } as const;

/** Children below each other, `gap` apart. */
export function Column(props: BoxProps) {
  return <View {...useNativeProps(column, props)} />;
}
