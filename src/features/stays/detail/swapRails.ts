import { isExclusiveHotel, type HotelCardModel } from '#/features/shared/hotels/list/mapHotelCards';

/** The other hotels that a hotel's page offers. */
export interface HotelRails {
  similarHotel?: readonly HotelCardModel[];
  qlmExclusiveHotels?: readonly HotelCardModel[];
}

/** The rails of the hotel that is opened next: it leaves its rail, and the current one joins if it is of that kind. */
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
