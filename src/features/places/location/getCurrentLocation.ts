import type { Coordinates } from '#/platform/position/Coordinates';
import { locationPermission, readPosition } from '#/platform/position/position';

import { checkAndRequestPermission } from './checkAndRequestPermission';

const TIMEOUT = 5000;

interface CurrentLocation {
  /** Missing after any failure. */
  coords?: Coordinates;
  /** The permission is blocked. The user can only give it in the system's settings. */
  isRefused?: boolean;
}

/** Asks for the permission if need be. Never rejects. */
export async function getCurrentLocation(): Promise<CurrentLocation> {
  const outcome = await checkAndRequestPermission(locationPermission);
  if (outcome !== 'granted') return { isRefused: outcome === 'blocked' };
  return { coords: await readPosition(TIMEOUT).catch(() => undefined) };
}
