import type { PdgSelectedValue } from '#/stores/records/TripPlanner';

export type CitySelection = Pick<PdgSelectedValue, 'cities' | 'allCityKeys'>;

export interface CitySelectionChange extends CitySelection {
  add?: true;
  /** Set when the limit was reached, so that the pick was refused and the selection is as before. */
  maxSelect?: true;
}
