import dayjs from 'dayjs';

import type { GuestRoom } from '#/stores/records/Hotel';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

interface Rooms {
  selectedHotelConfig?: readonly GuestRoom[];
  dealHotelConfig?: readonly GuestRoom[];
}

/** Room by room, as many adults and children. The children's ages don't matter. */
export function checkIsPaxEqual({ selectedHotelConfig = [], dealHotelConfig = [] }: Rooms): boolean {
  const count = (rooms: readonly GuestRoom[]) =>
    rooms.map(({ adultCount, childAges }) => `${adultCount}+${childAges?.length ?? 0}`).join();
  return count(selectedHotelConfig) === count(dealHotelConfig);
}

/** The first of these days that lies after tomorrow, or else tomorrow. */
export function getFirstCheckInDate(availableDates: readonly string[] = []): string {
  const tomorrow = dayjs().add(1, 'day');
  return (
    availableDates.find((date) => tomorrow.isBefore(date, 'day')) ??
    tomorrow.format(CONSTANT_voucherDateFormat)
  );
}

export const isDateAvailable = (date: string, availableDates: readonly string[] = []) =>
  availableDates.includes(date) && !dayjs().isAfter(date, 'day');
