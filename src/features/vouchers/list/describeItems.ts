/*
 * Turns booked items of each kind into the picture, day and name that their row shows. The
 * functions take the item and, for most kinds, its voucher, and return plain content without
 * keeping anything. Days of activities, transfers, trains, ferries and rental cars go through
 * `formatDay`, which weighs the voucher's time against the item's own date; flights build theirs
 * from the first leg of a trip.
 */
import type { VoucherRowProps } from '#/features/shared/bookedTrip/VoucherRow';
import { formatBookedDay } from '#/features/vouchers/formatBookedDay';
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { formatTripDay, toTripDay } from '#/foundation/utils/tripDays';
import { twoDigits } from '#/foundation/utils/twoDigits';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { CostedItem } from '#/stores/records/CostedItem';
import type { CostedFlight, FlightTrip } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { CostedPass } from '#/stores/records/Itinerary';
import type { CostedRentalCar, CostedTransfer } from '#/stores/records/Transfer';
import type {
  ActivityVoucher,
  HotelVoucher,
  RentalCarVoucher,
  TrainVoucher,
  TransferVoucher,
} from '#/stores/records/Voucher';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';
import {
  CONSTANT_activityThumbPlaceholderIllus,
  CONSTANT_flightLogoPlaceholderIllus,
  CONSTANT_getAirlineIcon,
  CONSTANT_hotelThumbPlaceholderIllus,
  CONSTANT_passThumbPlaceholderIllus,
} from '#/ui/tokens/images';

/** What the row of an item shows: `title` is its day, `content` its name. */
export type RowContent = Pick<
  VoucherRowProps,
  'sectionImage' | 'defaultSource' | 'isImageContain' | 'title' | 'content'
>;

/**
 * The voucher's check-in day goes before the hotel's. An empty name counts as none, so the title
 * is then shown, in the case it was written in.
 */
export const describeHotel = (hotel: CostedHotel, voucher: Partial<HotelVoucher>): RowContent => ({
  sectionImage: { uri: hotel.imageURL },
  defaultSource: CONSTANT_hotelThumbPlaceholderIllus,
  title: formatBookedDay(voucher.checkInDate || hotel.checkInDate, CONSTANT_commonDateFormat),
  content: hotel.name ? toDisplayCase(hotel.name) : hotel.title,
});

/** An activity that was added by hand is a costed item itself. Any other has its costed item in `costing`. */
export function describeActivity(
  activity: (Partial<Activity> & { costing: CostedActivity }) | CostedActivity,
  { activityTime }: Partial<ActivityVoucher>,
): RowContent {
  const costing = 'costing' in activity ? activity.costing : activity;
  return {
    sectionImage: { uri: 'mainPhoto' in activity ? activity.mainPhoto : undefined },
    defaultSource: CONSTANT_activityThumbPlaceholderIllus,
    title: formatDay(costing, activityTime),
    content: toDisplayCase(activity.title ?? costing.title),
  };
}

export function describeTransfer(transfer: CostedTransfer, voucher: Partial<TransferVoucher>): RowContent {
  // Upper case makes the comparison below independent of spelling: 'Car' becomes 'CAR' and is
  // shown whole. A missing vehicle becomes an empty string, which isn't in the list.
  const vehicle = transfer.vehicle?.toUpperCase() ?? '';
  const picture = { uri: getTransferImageUrl(vehicle, transfer.type?.toUpperCase()) };
  return {
    sectionImage: picture,
    defaultSource: picture,
    isImageContain: ['CAR', 'BUS', 'SHUTTLE'].includes(vehicle),
    title: formatDay(transfer, voucher.pickupTime),
    content: transfer.text || transfer.title,
  };
}

export function describeTrain(train: CostedTransfer, voucher: Partial<TrainVoucher>): RowContent {
  const picture = { uri: `${CONSTANT_miscImageBaseUrl}transfers-train.jpg` };
  // Both ends are needed for a route: 'Rome' and 'Milan' give 'Rome to Milan', while 'Rome' alone
  // falls back to the text of the train.
  const { from, to, pickupTime } = voucher;
  return {
    sectionImage: picture,
    defaultSource: picture,
    title: formatDay(train, pickupTime),
    content: from && to ? `${from} to ${to}` : train.text,
  };
}

/**
 * The title goes before the text here, the other way round than for transfers.
 */
export function describeFerry(ferry: CostedTransfer, voucher: Partial<TransferVoucher>): RowContent {
  const picture = { uri: getTransferImageUrl('FERRY') };
  return {
    sectionImage: picture,
    defaultSource: picture,
    title: formatDay(ferry, voucher.pickupTime),
    content: ferry.title || ferry.text,
  };
}

export function describeFlight(flight: CostedFlight): RowContent {
  // `allTrips` holds keys and sets the order. A key without a trip gives undefined, which
  // `formatDeparture` accepts.
  const trips = (flight.allTrips ?? []).map((key) => flight.trips[key]);
  // Three trips show the departures of the first and the third, joined by ' / '. A single trip is
  // shown once, and no trips give an empty title.
  const ends = trips.length > 1 ? [trips[0], trips.at(-1)] : trips;
  return {
    sectionImage: { uri: CONSTANT_getAirlineIcon(flight.airlineCode) },
    defaultSource: CONSTANT_flightLogoPlaceholderIllus,
    isImageContain: true,
    title: ends.map(formatDeparture).join(' / '),
    content: flight.text || flight.title,
  };
}

export function describeRentalCar(car: CostedRentalCar, voucher: Partial<RentalCarVoucher>): RowContent {
  const picture = { uri: getTransferImageUrl('Rental Car') };
  const { pickupLocation, dropLocation, pickupTime } = voucher;
  // The two places are taken as a pair, so a voucher that knows just the pickup doesn't get mixed
  // with the drop of the car's record.
  const [from, to] = pickupLocation && dropLocation ? [pickupLocation, dropLocation] : [car.pickup, car.drop];
  // `formatDay` reads `dateMillis`, so the pickup date `pDateMillis` is put in its place.
  return {
    sectionImage: picture,
    defaultSource: picture,
    isImageContain: true,
    title: formatDay({ ...car, dateMillis: car.pDateMillis }, pickupTime),
    content: `${from} to ${to}`,
  };
}

export const describePass = (pass: CostedPass): RowContent => ({
  sectionImage: { uri: pass.image },
  defaultSource: CONSTANT_passThumbPlaceholderIllus,
  title: formatBookedDay(pass.start, CONSTANT_commonDateFormat),
  content: pass.name,
});

type Day = Pick<CostedItem, 'dateMillis' | 'day' | 'mon' | 'year'>;

/** The voucher knows the day best. Its time is 0 or 1 while the day isn't known. */
function formatDay({ dateMillis, day, mon, year }: Day, voucherTime = 0): string {
  // A voucher time of 0 or 1 gives way to `dateMillis`. If that is missing or 0 as well, the day
  // is put together from its parts, with the current year where none is given.
  const date = voucherTime > 1 ? voucherTime : dateMillis;
  return formatTripDay(
    date || toTripDay(day, mon, year || new Date().getFullYear()),
    CONSTANT_commonDateFormat,
  );
}

function formatDeparture(trip?: FlightTrip): string {
  // A trip departs with its first leg. Without a trip or legs both values are undefined.
  const leg = trip?.routes?.[0];
  return joinKnown([leg?.depMonth, leg?.depDateOfMonth && twoDigits(leg.depDateOfMonth)]);
}
