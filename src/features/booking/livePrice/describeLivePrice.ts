/*
 * Turns the details of an itinerary into display rows for the live price, split into changed and
 * unchanged items, and decides whether the trip counts as sold out. getLineItemChanges does the
 * sorting into groups; one function per kind of item then maps it to the common LineItem shape, so
 * the screen needs no knowledge of flights or hotels. Apart from registering the dayjs plugin, the
 * code is pure: it copies the groups where it needs a variant and leaves its input as it is.
 */
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import {
  getLineItemChanges,
  isLineItemsChanged,
  isLineItemsUnchanged,
  isSoldOut,
} from '#/features/shared/itinerary/getLineItemChanges';
import { getPaxCount } from '#/features/shared/itinerary/getPaxCount';
import { countOf } from '#/foundation/utils/countOf';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { readRecords } from '#/foundation/utils/readRecords';
import { readTexts } from '#/foundation/utils/readTexts';
import { withoutSeconds } from '#/foundation/utils/withoutSeconds';
import type { CostedActivity } from '#/stores/records/Activity';
import type { CostedItem, Diff } from '#/stores/records/CostedItem';
import type { CostedFlight, FlightTrip } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { CostedInsurance, CostedPass, CostedVisa, ItineraryDetail } from '#/stores/records/Itinerary';
import type { CostedTransfer } from '#/stores/records/Transfer';
import { CONSTANT_shortCommonDateFormat } from '#/ui/tokens/dateFormats';
import * as glyphs from '#/ui/tokens/glyphNames';

// Has to run before describeActivity, because dayjs.utc exists only once the plugin is registered.
dayjs.extend(utc);

export interface LineItem {
  /** The icon of the first pill. */
  glyph: string;
  /**
   * The first entry names the kind of item and is shown with the glyph, so the order matters.
   */
  pills: readonly string[];
  label: string;
  lines?: readonly string[];
  /** The text that says that the item is sold out. Undefined while it is available. */
  soldOut?: string;
  /**
   * Absent or with a diffCost of 0, no amount is shown. The sold-out text takes precedence over
   * it.
   */
  diff?: Diff;
}

/** The costed items in the two sections of the live price. A section that isn't shown is empty. */
export function describeLivePrice(itineraryDetails: ItineraryDetail) {
  const changes = getLineItemChanges(itineraryDetails);
  const { flights, hotels, activities, transfers, pass, insurance, visa } = changes;

  // Sold-out items belong to this section too. They come before the changed ones for hotels,
  // activities and transfers, but after them for flights. Pass, insurance and visa have no
  // sold-out group.
  const changed = [
    ...[...flights.changedFlights, ...flights.soldOutFlights].map(describeFlight),
    ...[...hotels.soldOutHotels, ...hotels.changedHotels].map(describeHotel),
    ...[...activities.soldOutActivities, ...activities.changedActivites].map(describeActivity),
    ...[...transfers.soldOutTrains, ...transfers.changedTransfers].map(describeTransfer),
    ...pass.changedPass.map(describePass),
    ...insurance.changedInsurance.filter(isIncluded).map(describeInsurance),
    ...visa.changedVisa.filter(isIncluded).map(describeVisa),
  ];
  const unchanged = [
    ...flights.unChangedFlights.map(describeFlight),
    ...hotels.unChangedHotels.map(describeHotel),
    ...activities.unChangedActivities.map(describeActivity),
    ...transfers.unChangedTransfers.map(describeTransfer),
    ...pass.unChangedPass.map(describePass),
    ...insurance.unChangedInsurance.filter(isIncluded).map(describeInsurance),
    ...visa.unChangedVisa.filter(isIncluded).map(describeVisa),
  ];

  // The two flags use different inputs. If a flight is the only sold-out item, the copy with an
  // empty soldOutFlights gives isSoldOut false, while the full changes still fill the changed
  // section, so the flight is listed and booking goes on.
  return {
    /** A sold-out flight is listed, but doesn't stop the booking. */
    isSoldOut: isSoldOut({ ...changes, flights: { ...flights, soldOutFlights: [] } }),
    changed: isLineItemsChanged(changes) || isSoldOut(changes) ? changed : [],
    unchanged: isLineItemsUnchanged(changes) ? unchanged : [],
  };
}

/** An itinerary also lists the visas and the insurance that could be added to it. */
const isIncluded = ({ required }: CostedInsurance | CostedVisa) => required;

/**
 * Spread into the rows of hotels, activities and transfers. A missing status counts as sold out as
 * well, since only SUCCESS means available.
 */
const stateOf = ({ status, diff }: CostedItem) => ({
  diff,
  soldOut: status === 'SUCCESS' ? undefined : 'Sold out',
});

/**
 * Doesn't use stateOf, because a BLOCKED flight is still available and the sold-out text is in
 * capitals.
 */
function describeFlight({ allTrips, trips, airlineName, status, diff }: CostedFlight): LineItem {
  // The keys serve twice: raw to look up trips, and with underscores replaced for the pills, so
  // "A_B" reads "A - B". A key without a trip keeps its pill but adds no line, as flatMap drops
  // the empty array.
  const keys = readTexts(allTrips);
  return {
    glyph: glyphs.CONSTANT_aeroplaneIcon,
    pills: ['Flight', ...keys.map((key) => key.replaceAll('_', ' - '))],
    label: airlineName,
    lines: keys.flatMap((key) => (trips?.[key] ? describeFlightTimes(trips[key]) : [])),
    soldOut: status === 'SUCCESS' || status === 'BLOCKED' ? undefined : 'SOLD OUT',
    diff,
  };
}

function describeFlightTimes({ mon, day, landMon, landDay, routes }: FlightTrip): string {
  const legs = readRecords(routes);
  // Takes the departure of the first leg and the arrival of the last, so a flight with a stop
  // shows just its two ends. With no routes both times are undefined and the dates have to do.
  const start = [joinKnown([mon, day]), withoutSeconds(legs[0]?.departureTime)];
  const landing = [joinKnown([landMon, landDay]), withoutSeconds(legs.at(-1)?.arrivalTime)];
  return joinKnown([joinKnown(start, ', '), joinKnown(landing, ', ')], ' - ');
}

/**
 * Without a name, the label falls back to the number of nights and the city. A sold-out hotel
 * keeps its dates but loses the line about guests.
 */
function describeHotel(hotel: CostedHotel): LineItem {
  const state = stateOf(hotel);
  const checkIn = [hotel.checkInMonthDisplay, hotel.checkInDateDisplay].join(' ');
  const checkOut = [hotel.checkOutMonthDisplay, hotel.checkOutDateDisplay].join(' ');
  return {
    glyph: glyphs.CONSTANT_hotelIcon,
    pills: ['Hotel', hotel.cityName],
    label: hotel.name || `${countOf(hotel.numberOfNights, 'night')} in ${hotel.cityName}`,
    lines: [`${checkIn} - ${checkOut}`, ...(state.soldOut ? [] : [describeGuests(hotel)])],
    ...state,
  };
}

function describeGuests({ roomsInHotel }: CostedHotel): string {
  const rooms = readRecords(roomsInHotel);
  // Adds up the guests over the configurations of all rooms. Two adults in one room give "2
  // adult(s) - 1 room"; a child count of 0 leaves the middle part out.
  const { adultCount, childCount } = getPaxCount(readRecords(rooms.map((room) => room.roomConfiguration)));
  const children = childCount ? ` - ${countOf(childCount, 'kid')}` : '';
  return `${adultCount} adult(s)${children} - ${countOf(rooms.length, 'room')}`;
}

/**
 * The date is formatted in UTC so that the device's time zone can't move it: 23:00 UTC on 1
 * January would otherwise read as 2 January at UTC+5:30. A missing dateMillis gives no line.
 */
function describeActivity(activity: CostedActivity): LineItem {
  return {
    glyph: glyphs.CONSTANT_activityIcon,
    pills: ['Activity'],
    label: activity.activityName || activity.title,
    lines: activity.dateMillis ? [dayjs.utc(activity.dateMillis).format(CONSTANT_shortCommonDateFormat)] : [],
    ...stateOf(activity),
  };
}

function describeTransfer(transfer: CostedTransfer): LineItem {
  const isTrain = transfer.entityType === 'TRAINS';
  return {
    glyph: isTrain ? glyphs.CONSTANT_trainIcon : glyphs.CONSTANT_transferIcon,
    pills: [isTrain ? 'Train' : 'Transfer'],
    label: transfer.text,
    ...stateOf(transfer),
  };
}

/**
 * Like insurance and visas, a pass gets no soldOut, so its row shows a price difference or
 * nothing.
 */
function describePass({ name, diff }: CostedPass): LineItem {
  return { glyph: glyphs.CONSTANT_passIcon, pills: ['Pass'], label: name, diff };
}

/**
 * The insurance's own text is the first pill, followed by one for each country; without a country
 * list it stands alone.
 */
function describeInsurance({ text, countries, plan, diff }: CostedInsurance): LineItem {
  return { glyph: glyphs.CONSTANT_insuranceIcon, pills: [text, ...(countries ?? [])], label: plan, diff };
}

function describeVisa({ country, diff }: CostedVisa): LineItem {
  return { glyph: glyphs.CONSTANT_visaIcon, pills: ['Visa'], label: country, diff };
}
