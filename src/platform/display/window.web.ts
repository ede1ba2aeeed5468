import { Dimensions, useWindowDimensions } from 'react-native';

import type { WindowSize } from './window';

/** In a wider browser the app stands in a frame of this width. "?width=320" makes it a narrow phone. */
export const FRAME_WIDTH = Number(/[?&]width=(\d+)/.exec(window.location.search)?.[1] ?? 430);

export function getWindowSize(): WindowSize {
  return frameWithin(Dimensions.get('window'));
}

export function useWindowSize(): WindowSize {
  return frameWithin(useWindowDimensions());
}

function frameWithin({ width, height }: WindowSize): WindowSize {
  return { width: Math.min(width, FRAME_WIDTH), height };
}
