/*
 * Turns a deal from the store into plain props, with prices, dates and counts already formatted as
 * text, so that the card has nothing left to work out.
 */
import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { dealPictureHeight } from '#/features/shared/packageCards/DealOfferCard';
import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { countOf } from '#/foundation/utils/countOf';
import { formatTime } from '#/foundation/utils/formatTime';
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import type { DealCard } from '#/stores/records/PackageCard';
import { CONSTANT_visaDateFormat } from '#/ui/tokens/dateFormats';

/** The props that show a deal in a `DealOfferCard`. */
export function toDealOffer(deal: DealCard, currency = 'INR') {
  const { itineraryCost, strikedCost, bookingDateRange, totalPAX, nights } = deal;
  // Both the price and the struck one go through this, so they are in the same currency and can be
  // compared.
  const format = (amount: number) => getGlobalPriceWithoutSymbol({ amount, currency });
  // The height is derived from the very width that is asked for; changing one alone would request
  // a picture of the wrong shape.
  const { image, thumbnail } = sizedPicture(deal.image, {
    width: CARD_WIDTH,
    height: dealPictureHeight(CARD_WIDTH),
  });
  // A struck cost that is missing or 0 becomes an empty text instead of a price of zero. Missing
  // or zero counts of people and nights are filtered out before joining, so the dash appears only
  // between two parts.
  return {
    imgSource: image,
    thumbnailSource: thumbnail,
    title: deal.title,
    location: deal.destinationString,
    hotelStarRating: deal.hotelStarRating,
    offerPercent: deal.dealDiscountPercentage,
    bookingTime: formatTime(bookingDateRange?.end, CONSTANT_visaDateFormat),
    priceSymbol: getCurrencySign(currency) ?? '',
    price: format(itineraryCost),
    strikedPrice: strikedCost ? format(strikedCost) : '',
    paxNightText: [totalPAX && countOf(totalPAX, 'person', 'people'), nights && countOf(nights, 'night')]
      .filter(Boolean)
      .join(' - '),
  };
}
