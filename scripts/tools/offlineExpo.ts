/** Keeps Expo's commands from asking a network, reporting usage or fetching tools. */
export const offlineExpo = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
};
