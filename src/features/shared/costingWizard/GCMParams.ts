import type { ParamList, PlainRouteName } from '#/foundation/navigation/RouteParams';

import type { GCMState } from './GCMState';

/** What happens when the traveller completes a step. */
export interface StepParams {
  /** Receives the whole state, including the choice made in this step. The wizard never closes itself. */
  cta?: (state: GCMState) => void;
  nextScreen?: PlainRouteName | null;
  /** The name of the analytics event that replaces the step's own. */
  eventName?: string;
  /** The login's parameters, when `nextScreen` is the login. */
  loginScreenParams?: ParamList['AppLogin'];
}

export interface DateStepParams extends StepParams {
  title?: string;
  isRange?: boolean;
  /** The first day that can be chosen, as "YYYY-MM-DD". */
  minDate?: string;
  /** The last day that can be chosen, a year from today unless given. */
  maxDate?: string;
}

export interface CityStepParams extends StepParams {
  title?: string;
  /** Lists only Indian cities, which have airport codes. Defaults to true. */
  domesticCities?: boolean;
  showTrendingCities?: boolean;
  enableDepartOutsideIndia?: boolean;
}

export interface PaxStepParams extends StepParams {
  /** Whether rooms can be added and removed. Defaults to true. */
  editRoomCount?: boolean;
}

export interface GCMParams extends Pick<StepParams, 'loginScreenParams'> {
  initialState?: Partial<GCMState>;
  /** Defaults to the date step. */
  initialScreen?: 'DatePicker' | 'CitySelection' | 'PaxConfig';
  dateScreenParams?: DateStepParams;
  cityScreenParams?: CityStepParams;
  paxScreenParams?: PaxStepParams;
}
