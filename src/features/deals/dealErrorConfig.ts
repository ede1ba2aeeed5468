import dayjs from 'dayjs';

import { getCostedItems } from '#/features/shared/itinerary/getCostedItems';
import type { DealInfo, ItineraryDetail } from '#/stores/records/Itinerary';

/** `livePrice` is set by the app when the record comes from a live-price reply. */
export type DealRecord = ItineraryDetail & { readonly livePrice?: boolean };

/**
 * Whether a deal can't be booked today. True, too, when the time for booking hasn't begun or can't be read.
 */
export function isDealDateExpired({ dealInfo }: { dealInfo?: DealInfo }): boolean {
  const { start, end } = dealInfo?.bookingDates ?? {};
  if (!start || !end || !dayjs(start).isValid() || !dayjs(end).isValid()) return true;
  return dayjs().isBefore(start, 'day') || dayjs().isAfter(end, 'day');
}

/** Whether a part of the deal is sold out, which only a record with a live price can tell. */
export function isDealSoldOut({ itineraryInfo: deal }: { itineraryInfo: DealRecord }): boolean {
  const items = [
    ...getCostedItems(deal.allHotelCostingRefs, deal.hotelCostings),
    ...getCostedItems(deal.allActivityCostingRefs, deal.activityCostings),
  ];
  return deal.livePrice === true && items.some(({ status }) => status !== 'SUCCESS');
}

interface DealState {
  itineraryInfo: DealRecord;
  livePriceError?: boolean;
  /** The text before the date, in place of the usual one. */
  soldOutText?: string;
}

/** The reason why a deal can't be booked. Empty when it can. */
export function dealErrorConfig({ itineraryInfo, livePriceError, soldOutText }: DealState): {
  errorText?: string;
  isDateExpired?: boolean;
  isSoldOut?: boolean;
} {
  const isDateExpired = isDealDateExpired(itineraryInfo.itinerary);
  const isSoldOut = isDealSoldOut({ itineraryInfo });
  const date = itineraryInfo.costingConfiguration?.departureDate ?? '';
  const error = (errorText: string) => ({ errorText, isDateExpired, isSoldOut });

  if (livePriceError) return error('Unable to fetch the information. Please try again.');
  if (isDateExpired) return error('Sorry, this deal has expired');
  if (!isSoldOut) return {};
  if (soldOutText) return error(`${soldOutText} ${date}`);
  return error(`Sorry, the deals are sold out for ${date}. Please select another date!`);
}
