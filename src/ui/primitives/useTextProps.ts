import type { TextStyle } from 'react-native';

import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import { useNativeProps } from './useNativeProps';

const BOLD = new Set<TextStyle['fontWeight']>(['600', '700', '800', '900', 'bold', 600, 700, 800, 900]);

/**
 * Like `useNativeProps`, for text. The app has two faces and chooses them by family: with a weight, Android would
 * leave the family for a system font, and a browser would thicken the semi-bold face once more.
 */
export function useTextProps(...layers: Parameters<typeof useNativeProps>) {
  const native = useNativeProps(...layers);
  const { style } = native;
  if (style.fontWeight !== undefined) {
    if (BOLD.has(style.fontWeight)) style.fontFamily = CONSTANT_primarySemiBold;
    style.fontWeight = undefined;
  }
  return native;
}
