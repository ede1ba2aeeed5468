import { runDeferred } from '#/foundation/logging/runDeferred';
import { useReturn } from '#/foundation/navigation/useReturn';

import { refreshBookingData } from './refreshBookingData';

const refresh = () => refreshBookingData({ itinerary: true, voucher: true });

/** Has the selected trip and its vouchers loaded again for whoever comes back to a page about them. */
export const useLatestTrip = () => useReturn(() => runDeferred(refresh));
