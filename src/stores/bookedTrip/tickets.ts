/*
 * Turns the costed items of a trip and their vouchers into the contents of ticket cards: title,
 * picture and date. Each builder takes what the voucher knows first where it has a say, and falls
 * back to the costing. The results lack the ticket's URL, which has to be added to make a full
 * `TicketDetail`. Placeholders and airline icons come through `images()`, which is called within
 * the builders, so that importing this module doesn't load the picture table.
 */
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import { countOf } from '#/foundation/utils/countOf';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { toTripDay } from '#/foundation/utils/tripDays';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { CostedFlight, FlightTrip } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { CostedRentalCar, CostedTrain, CostedTransfer } from '#/stores/records/Transfer';
import type {
  FerryVoucher,
  HotelVoucher,
  RentalCarVoucher,
  TrainVoucher,
  TransferVoucher,
} from '#/stores/records/Voucher';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';
import type * as Images from '#/ui/tokens/images';

/** The table of all pictures is too large to be loaded with the stores, before the first screen. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
const images = (): typeof Images => require('#/ui/tokens/images');

/** The card of a ticket that can be opened. */
export interface TicketDetail {
  readonly ticketUrl: string;
  readonly title: string;
  readonly image?: string;
  /** Shown without a picture, and while it can't be loaded. */
  readonly defaultImage?: number;
  readonly imageResizeMode?: 'contain' | 'center';
  readonly dateInMs?: number;
  /** Flights have no `dateInMs` but their days in words, and the first one to be sorted by. */
  readonly dateString?: string;
  /**
   * In milliseconds, like `dateInMs`, so that both kinds of ticket can be sorted together.
   */
  readonly dateToSort?: number;
  /** The insurance's plan, and for how many it is. */
  readonly insurance?: string;
}

/** What the item behind a ticket knows of it. */
export type TicketContent = Omit<TicketDetail, 'ticketUrl'>;

interface Pickup {
  readonly pickupTime?: number;
}

/** A pick-up at 0 or 1 isn't known yet. */
const pickupOr = (day: number, { pickupTime = 0 }: Pickup) => (pickupTime > 1 ? pickupTime : day);

/**
 * Only a missing check-in in the voucher gives way to the one of the costing, because `??` keeps
 * every number.
 */
export function hotelTicket(hotel: CostedHotel, voucher: Partial<HotelVoucher>): TicketContent {
  return {
    title: hotel.name,
    image: hotel.imageURL,
    defaultImage: images().CONSTANT_hotelThumbPlaceholderIllus,
    dateInMs: voucher.checkInDateTs ?? hotel.checkInTs,
  };
}

/**
 * The catalogue's title goes before the costing's. Without a main photo, `image` stays undefined
 * and the placeholder is left to be shown.
 */
export function activityTicket(
  { title, mainPhoto }: Partial<Activity>,
  costing: CostedActivity,
  voucher: Pickup,
): TicketContent {
  return {
    title: title ?? costing.title,
    image: mainPhoto,
    defaultImage: images().CONSTANT_activityThumbPlaceholderIllus,
    dateInMs: pickupOr(costing.dateMillis, voucher),
  };
}

export function flightTicket({ text, airlineCode, allTrips, trips }: CostedFlight): TicketContent {
  // `allTrips` sets the order and `trips` is only looked up, so a key without a trip is dropped
  // here and can't become the first or last one.
  const flown = allTrips.map((key) => trips[key]).filter((trip): trip is FlightTrip => trip !== undefined);
  // Of three flights the first and the third are named; a single one is named once, not twice.
  // With none, `dateString` is empty and `dateToSort` undefined.
  const firstAndLast = flown.length > 1 ? [flown[0], flown.at(-1)] : flown;
  return {
    title: text,
    image: images().CONSTANT_getAirlineIcon(airlineCode),
    defaultImage: images().CONSTANT_flightLogoPlaceholderIllus,
    imageResizeMode: 'contain',
    dateString: firstAndLast
      .map((trip) => joinKnown([joinKnown([trip?.mon, trip?.day]), trip?.dayOfWeek], ', '))
      .join('/ '),
    dateToSort: flown[0] && toTripDay(flown[0].day, flown[0].mon, flown[0].year).getTime(),
  };
}

export function transferTicket(transfer: CostedTransfer, voucher: Partial<TransferVoucher>): TicketContent {
  // In capitals, so that "Car" and "CAR" get the same picture mode. A missing vehicle becomes an
  // empty text, which isn't in the list and is therefore centred.
  const vehicle = transfer.vehicle?.toUpperCase() ?? '';
  return {
    title: transfer.text,
    image: getTransferImageUrl(vehicle, transfer.type),
    imageResizeMode: ['CAR', 'BUS', 'SHUTTLE'].includes(vehicle) ? 'contain' : 'center',
    dateInMs: pickupOr(transfer.dateMillis, voucher),
  };
}

export function trainTicket(train: CostedTrain, voucher: Partial<TrainVoucher>): TicketContent {
  // Both places are needed for the route; with only one of them the title is the costing's text.
  const { from, to } = voucher;
  return {
    title: from && to ? `${from} to ${to}` : train.text,
    image: `${CONSTANT_miscImageBaseUrl}transfers-train.jpg`,
    dateInMs: pickupOr(train.dateMillis, voucher),
  };
}

export function ferryTicket(ferry: CostedTransfer, voucher: Partial<FerryVoucher>): TicketContent {
  return {
    title: ferry.text,
    image: getTransferImageUrl('FERRY'),
    dateInMs: pickupOr(ferry.dateMillis, voucher),
  };
}

export function rentalCarTicket(car: CostedRentalCar, voucher: Partial<RentalCarVoucher>): TicketContent {
  const { pickupLocation, dropLocation } = voucher;
  // The places are taken as a pair, so a title never mixes one from the voucher with one from the
  // costing.
  const hasPlaces = pickupLocation && dropLocation;
  return {
    title: hasPlaces ? `${pickupLocation} to ${dropLocation}` : `${car.pickup} to ${car.drop}`,
    image: getTransferImageUrl(car.vehicle, car.type),
    imageResizeMode: 'contain',
    dateInMs: voucher.pickupTime || car.pDateMillis,
  };
}

/**
 * Has neither a date nor a picture of its own, only the placeholder. The countries are named in
 * the order given.
 */
export function insuranceTicket(plan: string, countries: readonly string[], persons: number): TicketContent {
  return {
    title: countries.join(', '),
    defaultImage: images().CONSTANT_insuranceThumbnailIllus,
    insurance: describeInsurance(plan, persons),
  };
}

/** The travellers are missing until their passports are loaded. */
export function describeInsurance(plan: string | undefined, persons: number): string {
  // For 0 persons this is false and is filtered out below, so a plan "Basic" reads just "Basic",
  // without a trailing space. If the plan is missing too, the result is an empty text.
  const insured = persons > 0 && `for ${countOf(persons, 'person')}`;
  return [plan, insured].filter(Boolean).join(' ');
}
