import { formatTripDay } from '#/foundation/utils/tripDays';
import type { TripCity } from '#/stores/bookedTrip/tripPlan';
import { CONSTANT_shortCommonDateFormat } from '#/ui/tokens/dateFormats';

/** Such as "Jan 05 - Jan 08". */
export const formatStay = ({ startDay, endDay }: TripCity) =>
  [startDay, endDay].map((day) => formatTripDay(day, CONSTANT_shortCommonDateFormat)).join(' - ');
