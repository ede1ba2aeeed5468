import { AppState } from 'react-native';

import { createReporter } from './createReporter';

const report = createReporter('sessions');

/** Records when the app is in use. What is on the screen never leaves the device. */
export function startRecording(projectKey: string): void {
  report('started', { projectKey });
  AppState.addEventListener('change', (state) => report(state));
}

export function identifyUser(userId: string, properties: object): void {
  report('user', { userId, ...properties });
}
