import { createFlow } from '#/foundation/flow/createFlow';

import { getOTAHotelAction } from './getOTAHotelAction';
import { otaHotelInitialState } from './StayState';

export const { Provider: OTAHotelProvider, useFlow: useOTAHotelContext } = createFlow(
  'stay',
  otaHotelInitialState,
  getOTAHotelAction,
);
