import { Dimensions, useWindowDimensions } from 'react-native';

import type { WindowSize } from './window';

/** In a wider browser the app stands in a frame of this width. */
export const FRAME_WIDTH = 430;

export function getWindowSize(): WindowSize {
  return frameWithin(Dimensions.get('window'));
}

export function useWindowSize(): WindowSize {
  return frameWithin(useWindowDimensions());
}

function frameWithin({ width, height }: WindowSize): WindowSize {
  return { width: Math.min(width, FRAME_WIDTH), height };
}
