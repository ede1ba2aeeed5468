/**
 * A position in degrees, which its readers can't change.
 */
export interface Coordinates {
  readonly latitude: number;
  readonly longitude: number;
}
