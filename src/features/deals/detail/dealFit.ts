import dayjs from 'dayjs';

import type { GuestRoom } from '#/stores/records/Hotel';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

interface Rooms {
  selectedHotelConfig?: readonly GuestRoom[];
  dealHotelConfig?: readonly GuestRoom[];
}

/**
 * Whether each room has as many adults and children as that of the deal. The children's ages don't matter.
 */
export function checkIsPaxEqual({ selectedHotelConfig = [], dealHotelConfig = [] }: Rooms): boolean {
  const count = (rooms: readonly GuestRoom[]) =>
    rooms.map(({ adultCount, childAges }) => `${adultCount}+${childAges?.length ?? 0}`).join();
  return count(selectedHotelConfig) === count(dealHotelConfig);
}

/** The first of the available dates after tomorrow, or else tomorrow. */
export function getFirstCheckInDate(availableDates: readonly string[] = []): string {
  const tomorrow = dayjs().add(1, 'day');
  return (
    availableDates.find((date) => tomorrow.isBefore(date, 'day')) ??
    tomorrow.format(CONSTANT_voucherDateFormat)
  );
}

export const isDateAvailable = (date: string, availableDates: readonly string[] = []) =>
  availableDates.includes(date) && !dayjs().isAfter(date, 'day');
