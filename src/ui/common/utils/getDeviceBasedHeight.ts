import { getWindowSize } from '#/platform/display/window';

/** Scales a size of a drawing made for a phone 360 wide. */
export function getDeviceBasedHeight(size = 0): number {
  return (size * getWindowSize().width) / 360;
}
