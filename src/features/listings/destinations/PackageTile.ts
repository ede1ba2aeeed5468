import type { Destination } from '#/stores/records/Destination';

/** A destination, or a theme when its type is "THEME". */
export interface PackageTile extends Omit<Destination, 'countryId'> {
  /** The slug of a theme's listing. */
  readonly slug?: string;
}
