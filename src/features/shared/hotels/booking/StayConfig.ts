import dayjs from 'dayjs';

import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import type { GuestRoom } from '#/stores/records/Hotel';
import { rootStore } from '#/stores/rootStore';
import { countDays } from '#/ui/common/dates/calendarRules';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

/** The dates and travellers of a stay. */
export interface StayConfig {
  /** The day of checking in, such as "2024-03-05". Empty while it isn't known. */
  readonly departureDate: string;
  readonly nights: number;
  readonly hotelGuestRoomConfigurations: readonly GuestRoom[];
}

export const toStayConfig = (checkIn: string, checkOut: string, rooms: readonly GuestRoom[]): StayConfig => ({
  departureDate: checkIn,
  nights: countDays(checkIn, checkOut),
  hotelGuestRoomConfigurations: rooms,
});

export const getCheckOutDate = ({ departureDate, nights }: StayConfig) =>
  dayjs(departureDate).add(nights, 'day').format(CONSTANT_voucherDateFormat);

export const NO_AIRPORT = '$$$';

/** The stay in the form that a costing takes, without flights. */
export const toRequestedConfig = (
  config: StayConfig,
  nationality = rootStore.deviceLocaleStore.deviceLocale.toUpperCase(),
): RequestedCostingConfig => ({
  departureAirport: NO_AIRPORT,
  arrivalAirport: NO_AIRPORT,
  departureDate: toCostingDate(config.departureDate),
  hotelGuestRoomConfigurations: config.hotelGuestRoomConfigurations,
  nights: config.nights,
  nationality,
});
