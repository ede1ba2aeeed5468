import { View } from 'react-native';

import type { BoxProps } from './Box';
import { useNativeProps } from './useNativeProps';

const row = { flexDirection: 'row' } as const;

/** Children side by side, `gap` apart. */
export function Row(props: BoxProps) {
  return <View {...useNativeProps(row, props)} />;
}
