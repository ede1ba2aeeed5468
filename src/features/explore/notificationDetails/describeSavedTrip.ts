import { getLocaleStringGlobal } from '#/foundation/utils/getLocaleStringGlobal';
import { formatTripDay } from '#/foundation/utils/tripDays';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { CONSTANT_GCMDateFormat, CONSTANT_shortTimeFormat } from '#/ui/tokens/dateFormats';

import type { NotificationDetailsParams } from './NotificationDetailsParams';

const LONGEST_TITLE = 42;

/** The texts of the screen, from what its link brings and from the itinerary itself. */
export function describeSavedTrip(
  params: NotificationDetailsParams,
  record: ItineraryDetail,
  currency = 'INR',
) {
  const { additionalData: shared, image, costedDateMillis } = params;
  const { itinerary, costingConfiguration: config } = record;
  const title = params.title || itinerary?.specialTitle || '';
  const cost = parseInt(
    String(itinerary ? itinerary.discountedPrice || itinerary.totalCost : params.totalCost),
    10,
  );

  const rooms = config?.hotelGuestRoomConfigurations ?? [];
  const adults = config ? sum(rooms.map(({ adultCount }) => adultCount)) : Number(params.noOfAdults);
  const children = config
    ? sum(rooms.map(({ childAges }) => childAges?.length ?? 0))
    : Number(params.noOfChildren);

  return {
    image: (typeof image === 'string' ? image : image?.uri) || pictureOfFirstStay(record),
    title: title.length >= LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title,
    smallText: params.lastEdited || shared?.createdDate,
    departureDate: inUtc(params.departureDateMillis, CONSTANT_GCMDateFormat) || shared?.departureDate,
    departingFrom: params.departureCity || shared?.departureCity,
    travellingAs: config?.tripType,
    roomText: describeGuests(adults, children),
    costedDate: inUtc(costedDateMillis, CONSTANT_GCMDateFormat),
    costedTime: inUtc(costedDateMillis, CONSTANT_shortTimeFormat),
    priceText: cost ? getLocaleStringGlobal({ amount: cost, currency }) : 'NA',
    staleCost: !!itinerary?.staleCost,
  };
}

export type SavedTrip = ReturnType<typeof describeSavedTrip>;

const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);

const inUtc = (millis: number | string | undefined, format: string) =>
  Number(millis) ? formatTripDay(Number(millis), format) : '';

function describeGuests(adults: number, children: number) {
  const adultsText = adults ? `${adults} adult${adults > 1 ? 's' : ''}` : '';
  const childrenText = children ? `, ${children} child${children > 1 ? 'ren' : ''}` : '';
  return `${adultsText} ${childrenText}`;
}

function pictureOfFirstStay({ allHotelCostingRefs, hotelCostings, cityById }: ItineraryDetail) {
  const hotel = hotelCostings?.costingById?.[allHotelCostingRefs?.[0] ?? ''];
  return hotel && cityById?.[hotel.cityId]?.image;
}
