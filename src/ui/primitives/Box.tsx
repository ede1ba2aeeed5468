import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import type { ViewStyleProps } from './StyleProps';
import { useNativeProps } from './useNativeProps';

export interface BoxProps extends Omit<ViewProps, keyof ViewStyleProps>, ViewStyleProps {
  ref?: Ref<View>;
}

/** A view that takes its style values as props. Colours may be names of the palette. */
export function Box(props: BoxProps) {
  return <View {...useNativeProps(props)} />;
}
