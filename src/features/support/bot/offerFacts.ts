/*
 * Turns the subtitle of an offer into the facts on its card. The text is split at "|" and each
 * field is known by its position alone, so a left-out field shifts all those after it. Markers
 * such as "TotalCost" are dropped, and a missing or unreadable value becomes an empty string, an
 * empty list or undefined instead of an error.
 */
import dayjs from 'dayjs';

import { countOf } from '#/foundation/utils/countOf';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { CONSTANT_visaDateFormat } from '#/ui/tokens/dateFormats';

/**
 * Without a subtitle the result is a single empty field, and the later ones are undefined when
 * destructured.
 */
const fieldsOf = (subtitle = '') => subtitle.split('|').map((field) => field.trim());

/** Removes the marker that tells what a field is, such as "StartingCost". A field may hold nothing else. */
const without = (marker: string, field = '') => ` ${field}`.replace(` ${marker}`, '').trim();

const toList = (field: string) =>
  field
    .split('-')
    .map((entry) => entry.trim())
    .filter(Boolean);

/**
 * parseFloat stops at the marker, so "720 TotalCost" gives 720, while a bare "TotalCost" gives NaN
 * and thus no price.
 */
function toPrice(field = '') {
  const amount = parseFloat(field);
  return Number.isNaN(amount) ? '' : getGlobalPriceWithoutSymbol({ amount, currency: 'INR' });
}

function toCount(field: string | undefined, one: string, many: string) {
  const count = parseInt(field ?? '', 10);
  return Number.isNaN(count) ? '' : countOf(count, one, many);
}

/** Reads "Goa | 3 Nights | 2 Pax | 4 HotelStarRating | 20% off | 900 StrikedCost | 720 TotalCost | 2026-03-12 OfferValidity". */
export function readDealFacts(subtitle?: string) {
  const [location, nights, pax, stars = '', offer = '', strikedCost, cost, validity] = fieldsOf(subtitle);
  // A missing date leaves an empty string, which dayjs reports as invalid, so bookingTime stays
  // empty.
  const lastDay = dayjs(without('OfferValidity', validity));
  return {
    location,
    hotelStarRating: parseInt(stars, 10) || undefined,
    offerPercent: Number(/\d+/.exec(offer)?.[0]) || undefined,
    bookingTime: lastDay.isValid() ? lastDay.format(CONSTANT_visaDateFormat) : '',
    price: toPrice(cost),
    strikedPrice: toPrice(strikedCost),
    paxNightText: [toCount(pax, 'person', 'people'), toCount(nights, 'night', 'nights')]
      .filter(Boolean)
      .join(' - '),
  };
}

/** Reads "Paris-Rome Intercities | 6 Nights | 2 Pax | Flights-Hotels AmentiesIncluded | 90000 StartingCost | Couple TripType". */
export function readPackageFacts(subtitle?: string) {
  // The two gaps skip nights and travellers, which the card doesn't get.
  const [cities, , , inclusions, cost, tripType] = fieldsOf(subtitle);
  return {
    cities: toList(without('Intercities', cities)).map((cityName) => ({ cityName })),
    inclusionList: toList(without('AmentiesIncluded', inclusions)).map((text) => ({ text, type: true })),
    itineraryCost: without('StartingCost', cost),
    tripType: without('TripType', tripType),
  };
}
