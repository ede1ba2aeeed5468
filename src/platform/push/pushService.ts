import { AppState } from 'react-native';

import { onDeviceEvent } from '#/platform/device/deviceEvents';

import type { PushMessage } from './push';

/** Messages from the service that stands in for the phone's own messaging. */
export function onServiceMessage(
  when: 'open' | 'background',
  tell: (message: PushMessage) => void,
): () => void {
  return onDeviceEvent('push', (message) => {
    const isInBackground = AppState.currentState === 'background';
    if (isInBackground === (when === 'background')) tell(message);
  });
}
