/*
 * Turns a saved trip into the texts that its screen shows. The parameters can describe the trip
 * without the model, but where the model has a price or a configuration, that wins. Title, picture
 * and departure go the other way: the parameters come first.
 */
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { getPaxCount } from '#/features/shared/itinerary/getPaxCount';
import type { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';
import { countOf } from '#/foundation/utils/countOf';
import { getLocaleStringGlobal } from '#/foundation/utils/getLocaleStringGlobal';
import { formatTripDay } from '#/foundation/utils/tripDays';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { CONSTANT_GCMDateFormat, CONSTANT_shortTimeFormat } from '#/ui/tokens/dateFormats';

import type { NotificationDetailsParams } from './NotificationDetailsParams';

const LONGEST_TITLE = 42;

/** The texts of the screen, from the route's parameters and from the itinerary itself. */
export function describeSavedTrip(
  params: NotificationDetailsParams,
  model: ItineraryViewModel,
  currency = 'INR',
) {
  const { additionalData: shared, image, costedDateMillis } = params;
  const { itineraryMeta: itinerary, costingConfig: config } = model;
  const title = params.title || itinerary?.specialTitle || '';
  // A discounted price of 0 counts as none, so 0 and 900 give 900. Decimals are cut off, and a
  // missing price becomes NaN, which is shown as "NA".
  const cost = parseInt(
    String(itinerary ? itinerary.discountedPrice || itinerary.totalCost : params.totalCost),
    10,
  );

  // A number that is missing from the parameters becomes NaN here. `describeGuests` treats that
  // like 0 and leaves the part out.
  const { adultCount, childCount } = config
    ? getPaxCount(config.hotelGuestRoomConfigurations)
    : { adultCount: Number(params.noOfAdults), childCount: Number(params.noOfChildren) };

  return {
    image: (typeof image === 'string' ? image : image?.uri) || pictureOfFirstStay(model._selectedItinerary),
    title: title.length >= LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title,
    smallText: params.lastEdited || shared?.createdDate,
    departureDate: inUtc(params.departureDateMillis, CONSTANT_GCMDateFormat) || shared?.departureDate,
    departingFrom: params.departureCity || shared?.departureCity,
    travellingAs: config?.tripType,
    roomText: describeGuests(adultCount, childCount),
    costedDate: inUtc(costedDateMillis, CONSTANT_GCMDateFormat),
    costedTime: inUtc(costedDateMillis, CONSTANT_shortTimeFormat),
    priceText: cost ? getLocaleStringGlobal({ amount: cost, currency }) : 'NA',
    staleCost: !!itinerary?.staleCost,
  };
}

export type SavedTrip = ReturnType<typeof describeSavedTrip>;

/**
 * Takes numbers and numeric texts alike: "1709681400000" gives 05 Mar 2024. Undefined, unreadable
 * text and 0 give an empty text, so that the caller's `||` can fall back.
 */
const inUtc = (millis: number | string | undefined, format: string) =>
  Number(millis) ? formatTripDay(Number(millis), format) : '';

function describeGuests(adults: number, children: number) {
  const adultsText = adults ? countOf(adults, 'adult') : '';
  const childrenText = children ? `, ${countOf(children, 'child', 'children')}` : '';
  return `${adultsText} ${childrenText}`;
}

/**
 * The picture is that of the city where the hotel is, not of the hotel. It is used only if the
 * parameters bring no image.
 */
function pictureOfFirstStay(record: Partial<ItineraryDetail> | undefined) {
  const hotel = getHotelData(record);
  return hotel && record?.cityById?.[hotel.cityId]?.image;
}
