import dayjs from 'dayjs';

import type { GuestRoom } from '#/stores/records/Hotel';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

/** When and for whom. */
export interface StayConfig {
  /** The day of checking in, such as "2024-03-05". Empty while it isn't known. */
  readonly departureDate: string;
  readonly nights: number;
  readonly hotelGuestRoomConfigurations: readonly GuestRoom[];
}

export const toStayConfig = (checkIn: string, checkOut: string, rooms: readonly GuestRoom[]): StayConfig => ({
  departureDate: checkIn,
  nights: dayjs(checkOut).diff(checkIn, 'day'),
  hotelGuestRoomConfigurations: rooms,
});

export const getCheckOutDate = ({ departureDate, nights }: StayConfig) =>
  dayjs(departureDate).add(nights, 'day').format(CONSTANT_voucherDateFormat);
