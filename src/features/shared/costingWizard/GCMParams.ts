import type { ParamList, PlainRouteName } from '#/foundation/navigation/RouteParams';

import type { GCMState } from './GCMState';

/** What follows when the traveller completes a step. */
export interface StepParams {
  /** Receives the whole state, this step's choice included. The wizard never closes itself. */
  cta?: (state: GCMState) => void;
  nextScreen?: PlainRouteName | null;
  /** Replaces the step's own analytics event. */
  eventName?: string;
  /** Passed on when `nextScreen` is the login. */
  loginScreenParams?: ParamList['AppLogin'];
}

export interface DateStepParams extends StepParams {
  title?: string;
  isRange?: boolean;
  /** "YYYY-MM-DD" */
  minDate?: string;
  /** A year from today unless given. */
  maxDate?: string;
}

export interface CityStepParams extends StepParams {
  title?: string;
  /** Lists Indian cities, which have airport codes, rather than all. On unless given. */
  domesticCities?: boolean;
  showTrendingCities?: boolean;
  enableDepartOutsideIndia?: boolean;
}

export interface PaxStepParams extends StepParams {
  /** On unless given. */
  editRoomCount?: boolean;
}

export interface GCMParams extends Pick<StepParams, 'loginScreenParams'> {
  initialState?: Partial<GCMState>;
  /** The date step unless given. */
  initialScreen?: 'DatePicker' | 'CitySelection' | 'PaxConfig';
  dateScreenParams?: DateStepParams;
  cityScreenParams?: CityStepParams;
  paxScreenParams?: PaxStepParams;
}
