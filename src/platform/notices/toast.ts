/*
 * Shows a toast through Android's own `ToastAndroid`, unless the same text was shown just before.
 */
import { ToastAndroid } from 'react-native';

import { isRepeatedToast } from './isRepeatedToast';

export interface ToastOptions {
  isLong?: boolean;
  /** By default the system chooses the position. Since Android 11 it always does. */
  position?: 'top' | 'centre' | 'bottom';
}

const GRAVITY = { top: ToastAndroid.TOP, centre: ToastAndroid.CENTER, bottom: ToastAndroid.BOTTOM };

export function showToast(text: string, { isLong = false, position }: ToastOptions = {}): void {
  if (isRepeatedToast(text)) return;
  const duration = isLong ? ToastAndroid.LONG : ToastAndroid.SHORT;
  // Without a position the plain call is used, which leaves the place to the system.
  if (position) ToastAndroid.showWithGravity(text, duration, GRAVITY[position]);
  else ToastAndroid.show(text, duration);
}
