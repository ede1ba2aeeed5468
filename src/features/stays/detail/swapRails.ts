import { isExclusiveHotel, type HotelCardModel } from '#/features/shared/hotels/list/mapHotelCards';

/** The rows of other hotels on a hotel's page. */
export interface HotelRails {
  similarHotel?: readonly HotelCardModel[];
  qlmExclusiveHotels?: readonly HotelCardModel[];
}

/**
 * The rows for the hotel that is opened next: it leaves its row, and the current hotel joins if it is of that
 * kind.
 */
export function swapRails(
  { similarHotel = [], qlmExclusiveHotels = [] }: HotelRails,
  opened: HotelCardModel,
  current: HotelCardModel,
): HotelRails {
  const swap = (rail: readonly HotelCardModel[], isExclusiveRail: boolean) => {
    const joins = rail.includes(opened) && isExclusiveHotel(current.hotelData) === isExclusiveRail;
    return [...rail.filter((card) => card !== opened), ...(joins ? [current] : [])];
  };
  return { similarHotel: swap(similarHotel, false), qlmExclusiveHotels: swap(qlmExclusiveHotels, true) };
}
