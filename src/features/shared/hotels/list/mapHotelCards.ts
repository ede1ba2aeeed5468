import { formatPrice } from '#/foundation/utils/formatPrice';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Hotel } from '#/stores/records/Hotel';

/** The texts and pictures of a hotel's card. Prices include their currency. */
export interface HotelCardModel {
  images: string[];
  resort: string;
  room?: string;
  roomTypeNumber?: number;
  /** The start of the address, which follows the stars. */
  location: string;
  guestRating: string;
  cancellationText: string;
  cancellationBeforeText: string;
  strikedPrice: string;
  discount: string;
  price: string | 0;
  priceDiff?: boolean;
  priceIncreasedBy?: string;
  priceDecreasedBy?: string;
  hotelData: Hotel;
}

interface CardPrices {
  displayCurrency?: string;
  /** Shows how much dearer or cheaper each hotel is than the one that it would replace. */
  showPriceDiff?: boolean;
  perNight?: boolean;
}

const HOUR = 60 * 60 * 1000;

export const isExclusiveHotel = ({ sourceProvider }: Partial<Hotel>) => sourceProvider === 'DATABASE';

/** Whether lists show the hotel. They leave out those that are sold as deals. */
export const isListed = ({ hotelData: { pills } }: HotelCardModel) =>
  !(Array.isArray(pills) && pills.includes('app_only_deal'));

/** Returns the other hotels and the exclusive ones, each in the order given. */
export function mapHotelCards(
  hotels: readonly Hotel[] | undefined,
  prices: CardPrices,
): [others: HotelCardModel[], top: HotelCardModel[]] {
  const cards = readRecords(hotels).map((hotel) => toHotelCard(hotel, prices));
  return [
    cards.filter(({ hotelData }) => !isExclusiveHotel(hotelData)),
    cards.filter(({ hotelData }) => isExclusiveHotel(hotelData)),
  ];
}

export function toHotelCard(hotel: Hotel, prices: CardPrices): HotelCardModel {
  const { imageURL, otherImages, location } = hotel;
  return {
    images: [imageURL, otherImages]
      .flat()
      .filter((image) => typeof image === 'string' && image !== '') as string[],
    resort: hotel.name,
    room: hotel.roomsInHotel?.[0]?.name,
    roomTypeNumber: hotel.roomAlternateOptions?.[0],
    location: typeof location === 'string' ? location.split(',', 3).join(',') : '',
    guestRating: describeRating(hotel),
    ...describeCancellation(hotel),
    ...describePrice(hotel, prices),
    ...(prices.showPriceDiff && describeDiff(hotel, prices.displayCurrency)),
    hotelData: hotel,
  };
}

function describeRating({ guestRating, sourceProvider }: Hotel): string {
  if (!guestRating) return '';
  return ` ${sourceProvider === 'AGODA' ? (guestRating / 2).toFixed(1) : guestRating}/5`;
}

function describeCancellation({ roomsInHotel, checkInTs }: Hotel) {
  const free = readRecords(roomsInHotel?.[0]?.cancellationTimelineList).find(({ fee }) => fee === 0);
  const hours = free && checkInTs ? Math.trunc((checkInTs - free.toTimeMillis) / HOUR) : 0;
  if (!(hours > 0)) return { cancellationText: '', cancellationBeforeText: '' };
  const lead = hours > 48 ? `${Math.trunc(hours / 24)} days` : `${hours} ${hours === 1 ? 'hr' : 'hrs'}`;
  return { cancellationText: 'Free Cancellation', cancellationBeforeText: `${lead} before check in` };
}

function describePrice(hotel: Hotel, { displayCurrency, perNight }: CardPrices) {
  const shown = (cost?: number) =>
    cost && perNight ? Math.round(cost / (hotel.numberOfNights || 1)) : (cost ?? 0);
  const price = shown(hotel.publishedCost);
  const struck = shown(hotel.strikedCost);
  const percent = hotel.discount || getDiscountPercent(struck, price);
  return {
    price: price ? formatPrice(price, displayCurrency) : (0 as const),
    strikedPrice: struck ? formatPrice(struck, displayCurrency) : '',
    discount: percent > 0 ? `${percent}% off` : '',
  };
}

/** The discount in percent: 0 without both prices, negative when the struck price is the lower one. */
export const getDiscountPercent = (struck = 0, price = 0) =>
  struck && price ? Math.round(((struck - price) / struck) * 100) : 0;

function describeDiff({ diff }: Hotel, displayCurrency?: string) {
  if (!diff?.diffCost) return {};
  const amount = formatPrice(diff.diffCost, displayCurrency);
  const priceIncreasedBy = diff.diffChangeType === 'PRICEINCREASE' ? amount : '';
  const priceDecreasedBy = diff.diffChangeType === 'PRICEDECREASE' ? amount : '';
  return { priceDiff: Boolean(priceIncreasedBy || priceDecreasedBy), priceIncreasedBy, priceDecreasedBy };
}
