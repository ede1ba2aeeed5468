import type { PdgSelectedValue } from '#/stores/records/TripPlanner';

export type CitySelection = Pick<PdgSelectedValue, 'cities' | 'allCityKeys'>;

export interface CitySelectionChange extends CitySelection {
  add?: true;
  /** The pick was refused at the limit, and the selection is as before. */
  maxSelect?: true;
}
