import { DAY_MS, formatTripDay } from '#/foundation/utils/tripDays';
import { CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

/**
 * "07 Apr 1990", wherever the phone is. The back end's timestamp is the midnight that began the day, in UTC or where
 * the user was, so the UTC midnight nearest to it tells the day.
 */
export const formatBirthday = (dateOfBirth: string) =>
  formatTripDay(new Date(dateOfBirth).getTime() + DAY_MS / 2, CONSTANT_GCMDateFormat);
