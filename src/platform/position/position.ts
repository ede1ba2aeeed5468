import * as Location from 'expo-location';

import type { Coordinates } from './Coordinates';
import type { RuntimePermission } from './RuntimePermission';

export const locationPermission: RuntimePermission = {
  type: 'android.permission.ACCESS_FINE_LOCATION',
  // Only a request tells whether the user may still be asked: `canAskAgain` is false after "Only this time", too.
  check: async () => ((await Location.getForegroundPermissionsAsync()).granted ? 'granted' : 'denied'),
  request: async () => (await Location.requestForegroundPermissionsAsync()).granted,
};

/** One position of high accuracy. Rejects when there is none within `timeout` milliseconds. */
export async function readPosition(timeout: number): Promise<Coordinates> {
  // The system offers to switch location on. The time that the user takes for that doesn't count.
  if (!(await Location.hasServicesEnabledAsync())) await Location.enableNetworkProviderAsync();

  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position was found in time')), timeout);
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High, mayShowUserSettingsDialog: false })
      .then(({ coords }) => resolve(coords), reject)
      .finally(() => clearTimeout(timer));
  });
}
