import type { Destination } from '#/stores/records/Destination';

/** A destination, or with the type "THEME" a theme. */
export interface PackageTile extends Omit<Destination, 'countryId'> {
  /** Of a theme's listing. */
  readonly slug?: string;
}
