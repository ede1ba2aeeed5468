/*
 * Offers the location permission and a single position through the browser's geolocation, with its
 * callbacks turned into promises.
 */
import type { Coordinates } from './Coordinates';
import type { RuntimePermission } from './RuntimePermission';

/**
 * "prompt" becomes "denied" because the user can still be asked; a browser's "denied" is final for
 * the page, hence "blocked".
 */
const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

/**
 * `request` starts a reading just to raise the question. Its 1 ms timeout ends the search early,
 * and any error but a refusal counts as agreement.
 */
export const locationPermission: RuntimePermission = {
  type: 'geolocation',
  async check() {
    if (!('geolocation' in navigator)) return 'unavailable';
    return statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];
  },
  // A browser only asks when a position is wanted.
  request: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        (error) => resolve(error.code !== error.PERMISSION_DENIED),
        { timeout: 1 },
      ),
    ),
};

export function readPosition(timeout: number): Promise<Coordinates> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: true, timeout },
    ),
  );
}
