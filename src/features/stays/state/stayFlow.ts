/*
 * Joins the initial state and the actions into one flow, with its provider and hook.
 */
import { createFlow } from '#/foundation/flow/createFlow';

import { getOTAHotelAction } from './getOTAHotelAction';
import { otaHotelInitialState } from './StayState';

export const stayFlow = createFlow('stay', otaHotelInitialState, getOTAHotelAction);

export const { Provider: OTAHotelProvider, useFlow: useOTAHotelContext } = stayFlow;
