import type { Activity } from '#/stores/records/Activity';
import type { CostedItem, Costings } from '#/stores/records/CostedItem';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { CostedTransfer } from '#/stores/records/Transfer';
import type { ActivityVoucher, BookedRoom, Voucher, VoucherDocument } from '#/stores/records/Voucher';
import { bookableActivities } from '#sandbox/world/catalogue/activities';
import { airlines } from '#sandbox/world/catalogue/flights';
import { toCode } from '#sandbox/world/codes';
import { DAY_MS, fromDmy, MINUTE_MS, toClockText, toYmd } from '#sandbox/world/dates';
import { documentPath, fileAddress } from '#sandbox/world/files';
import { picture } from '#sandbox/world/picture';
import type { Traveller } from '#sandbox/world/travellers';

import type { Trip } from './Trip';

const itemsOf = <Item extends CostedItem>(references?: readonly string[], costings?: Costings<Item>) =>
  (references ?? [])
    .map((reference) => costings?.costingById[reference])
    .filter((item) => item !== undefined)
    .filter(({ status }) => status === 'SUCCESS' || status === 'BLOCKED');

/** "09:35" or "0935" on the given day, as if it were UTC. */
const at = (day: number, clock = '') =>
  day + (Number(clock.slice(0, 2)) * 60 + Number(clock.slice(-2))) * MINUTE_MS;

const TRAVEL_DESK = '+000000555';

/** Days before the departure on which the travel desk has booked everything. */
const BOOKED_BEFORE = 15;

/** The vouchers of everything that is booked in the trip. */
export function composeVouchers(
  trip: Trip,
  details: ItineraryDetail,
  rooms: readonly (readonly Traveller[])[],
): VoucherDocument {
  const { itineraryId } = trip;
  const isBooked = (trip.isConfirmed || trip.startsIn <= BOOKED_BEFORE) && !trip.isCancelled;

  const toVoucher = ({ configKey, title }: CostedItem, hasTicket = false): Voucher => {
    const state = trip.voucherStates?.[configKey] ?? (isBooked ? 'CONFIRMED' : 'PENDING');
    if (state === 'PENDING') return { identifier: configKey, title, booked: false };
    return {
      identifier: configKey,
      title,
      booked: true,
      skipVoucher: state === 'SKIPPED',
      voucherUrl: fileAddress(documentPath('vouchers', itineraryId, configKey)),
      ...(hasTicket && { ticketUrl: fileAddress(documentPath('tickets', itineraryId, configKey)) }),
      bookingId: toCode(`${itineraryId} ${configKey}`, 8),
      contactNumber: TRAVEL_DESK,
    };
  };

  const hotels = itemsOf(details.allHotelCostingRefs, details.hotelCostings);
  const hotelOn = (day: number) =>
    hotels.find(({ dateMillis, numberOfNights }) => day < dateMillis + numberOfNights * DAY_MS) ??
    hotels.at(-1);

  return {
    itineraryId,
    hotelVouchers: hotels.map((hotel) => {
      const checkIn = fromDmy(hotel.checkInDate);
      const checkOut = fromDmy(hotel.checkOutDate);
      const [street, ...district] = hotel.location?.split(', ') ?? [];
      return {
        ...toVoucher(hotel),
        hotelCostingId: hotel.costingId,
        hotelAddress1: hotel.location,
        hotelAddress2: district.join(', ') || street,
        checkInDate: toYmd(checkIn),
        checkOutDate: toYmd(checkOut),
        checkInDateTs: checkIn,
        checkInTime: '03:00 pm',
        checkOutTime: '11:00 am',
        rooms: toBookedRooms(itineraryId, hotel, rooms, checkIn, checkOut),
      };
    }),
    flightVouchers: itemsOf(details.allFlightCostingRefs, details.flightCostings).map((flight) => {
      const voucher = toVoucher(flight, true);
      const airline = airlines.find(({ airlineCode }) => airlineCode === flight.airlineCode);
      return {
        ...voucher,
        flightCostingId: flight.dbFlightId,
        ...(voucher.booked && {
          pnr: toCode(`${itineraryId} ${flight.configKey} pnr`),
          webCheckInUrl: airline?.webCheckInUrl,
          ...(trip.startsIn < 2 && { boardingPassUrl: voucher.ticketUrl }),
        }),
      };
    }),
    activityVouchers: itemsOf(details.allActivityCostingRefs, details.activityCostings).map((costing) => {
      const activity = details.activityById?.[costing.activityId];
      const needsTicket = !costing.free && activity?.selectedTourGrade?.transferType === 'NOTRANSFER';
      return {
        ...toVoucher(costing, needsTicket),
        activityCostingId: costing.activityCostingId,
        ...(activity && describeActivity(activity, costing, hotelOn(costing.dateMillis))),
      };
    }),
    transferVouchers: itemsOf(details.allTransferCostingRefs, details.transferCostings).map((transfer) => ({
      ...toVoucher(transfer),
      transferCostingId: transfer.costingId,
      ...describeWay(transfer),
    })),
    ferryVouchers: itemsOf(details.allFerryCostingRefs, details.ferryCostings).map((ferry) => ({
      ...toVoucher(ferry, true),
      ferryCostingId: ferry.costingId,
      ...describeWay(ferry),
    })),
    trainVouchers: itemsOf(details.allTrainCostingRefs, details.trainCostings).map((train) => ({
      ...toVoucher(train, true),
      trainCostingId: train.costingId,
      ...describeWay(train),
      trainName: train.railEuropeSegments?.map(({ reference }) => reference).join(', '),
      trainInfo: train.stops ? `Change in ${train.railEuropeSegments?.[0]?.destinationStation}` : 'Direct',
      coachNumber: '7',
      seatNo: Array.from({ length: train.passengers ?? 1 }, (_, index) => 41 + index).join(', '),
      ticketType: train.ticketType === 'Open' ? 'Open' : 'Reservation',
      ticketFormat: 'E-ticket on your phone',
    })),
    rentalCarVouchers: itemsOf(details.allRentalCostingRefs, details.rentalCarCostings).map((car) => ({
      ...toVoucher(car),
      rcCostingId: car.rcCostingId || (car.dbRef ?? ''),
      vehicleName: 'Compact SUV with automatic gears',
      gpsIncluded: true,
      insuranceType: 'Full cover without excess',
      pickupTime: at(car.pDateMillis, car.pickupTime),
      pickupTimeStr: toClockText(at(car.pDateMillis, car.pickupTime)),
      pickupDateStr: toYmd(car.pDateMillis),
      pickupLocation: car.pickupLocation,
      pickupInstructions:
        '<p>The counter is on the lower floor, next to the lockers. Bring your <b>driving licence</b> and the credit card of the lead driver.</p>',
      pickupImage: picture('vehicle', 'rental-car-counter'),
      pickupContactNumber: TRAVEL_DESK,
      dropTimeStr: toClockText(at(car.pDateMillis, car.dropTime)),
      dropDateStr: toYmd(fromDmy(car.dropDate ?? '')),
      dropLocation: car.dropLocation,
      dropInstructions: '<p>Fill the tank, park on level 2 and leave the key in the box.</p>',
      dropImage: picture('vehicle', 'rental-car-return'),
      dropContactNumber: TRAVEL_DESK,
    })),
    customCostingVouchers: (details.customCostings ?? []).map(({ _id, title, entityCosting }) => ({
      ...toVoucher({ ...entityCosting, configKey: _id, title } as CostedItem),
      costingId: _id,
    })),
    ...insuranceVoucher(details, toVoucher),
  };
}

function insuranceVoucher(
  details: ItineraryDetail,
  toVoucher: (item: CostedItem, hasTicket: boolean) => Voucher,
) {
  const [insurance] = itemsOf(details.allInsuranceCostingRefs, details.insuranceCosting);
  return insurance && { insuranceVoucher: { ...toVoucher(insurance, true), costingId: insurance.costingId } };
}

function toBookedRooms(
  itineraryId: string,
  hotel: CostedHotel,
  rooms: readonly (readonly Traveller[])[],
  checkIn: number,
  checkOut: number,
): readonly BookedRoom[] {
  return hotel.roomsInHotel.flatMap((room, index) => {
    const [leadPassenger, ...otherPassengers] = (rooms[index] ?? []).map(
      ({ salutation, firstName, lastName }) => ({ salutation, firstName, lastName }),
    );
    if (!leadPassenger) return [];
    return {
      roomTypeId: room.roomTypeId ?? '',
      bookingReferenceId: toCode([itineraryId, hotel.configKey, index || []].flat().join(' '), 8),
      leadPassenger,
      otherPassengers,
      checkIn,
      checkOut,
      freeWireless: room.freeWireless,
      freeBreakFast: room.freeBreakfast,
    };
  });
}

function describeActivity(
  { planningToolId, latitude = 0, longitude = 0, selectedTourGrade: tour }: Activity,
  { dateMillis }: { dateMillis: number },
  hotel: CostedHotel | undefined,
): Partial<ActivityVoucher> {
  const starts = at(dateMillis, tour?.departureTime);
  const isFetched = tour?.transferType !== 'NOTRANSFER';
  return {
    duration: toMinutes(tour?.duration),
    activityTime: starts,
    departureTimeStr: toClockText(starts),
    transferType: tour?.transferType,
    ...(isFetched && {
      pickupTime: starts,
      pickupDetail: [
        {
          pickupTime: toClockText(starts),
          address: `${hotel?.name}, ${hotel?.location}`,
          location: { latitude: hotel?.lat ?? 0, longitude: hotel?.lon ?? 0 },
        },
      ],
    }),
    activityLocation: { latitude, longitude },
    activityAddress: bookableActivities.find((one) => one.planningToolId === planningToolId)?.place,
    inclusions: tour?.inclusion,
    exclusions: tour?.exclusion,
    notes: '<p>Please be there 15 minutes early and bring an identity card.</p>',
  };
}

/** The minutes in a duration such as "2h 05m". */
const toMinutes = (duration = '') =>
  Number(/(\d+)h/.exec(duration)?.[1] ?? 0) * 60 + Number(/(\d+)m/.exec(duration)?.[1] ?? 0);

function describeWay(way: CostedTransfer) {
  const { configKey, dateMillis, departureTime, arrivalTime, pickup, drop, type, mode } = way;
  const isOnLand = mode === 'CAR';
  const isFromAirport = configKey.startsWith('pickup_');
  const leaves = at(dateMillis, departureTime);
  return {
    pickupTime: leaves,
    pickupTimeStr: toClockText(leaves),
    departureTimeStr: toClockText(leaves),
    arrivalTimeStr: toClockText(at(dateMillis, arrivalTime)),
    from: pickup,
    to: drop,
    meetingPoint: isFromAirport ? `${pickup}, exit B` : pickup,
    meetingPointImage: picture('city', isOnLand ? 'meeting-point' : 'station'),
    pickupInstructions: isOnLand
      ? '<p>Your driver waits with a sign that has your name on it, for up to 60 minutes.</p>'
      : '<p>Please be there 20 minutes before departure.</p>',
    instruction: '<p>Two suitcases and one piece of hand luggage are included for each person.</p>',
    transferType: type,
  };
}
