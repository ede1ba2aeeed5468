import type { Coordinates } from '#/platform/position/Coordinates';

/** What the voucher of every item has, whatever it is. Each kind adds the id that its item has in the itinerary. */
export interface Voucher {
  /** `configKey` of the item. */
  readonly identifier: string;
  readonly title: string;
  /** The booking is confirmed. */
  readonly booked: boolean;
  /** `voucherUrl` is opened in place of a screen. */
  readonly skipVoucher?: boolean;
  readonly voucherUrl?: string;
  /** The document to show at the counter. */
  readonly ticketUrl?: string;
  readonly bookingId?: string;
  readonly contactNumber?: string;
}

export interface RoomGuest {
  readonly salutation: string;
  readonly firstName: string;
  readonly lastName: string;
}

export interface BookedRoom {
  readonly roomTypeId: string;
  readonly bookingReferenceId: string;
  readonly leadPassenger: RoomGuest;
  readonly otherPassengers: readonly RoomGuest[];
  readonly checkIn?: number;
  readonly checkOut?: number;
  readonly freeWireless?: boolean;
  readonly freeBreakFast?: boolean;
}

export interface HotelVoucher extends Voucher {
  readonly hotelCostingId: string;
  readonly hotelAddress1?: string;
  readonly hotelAddress2?: string;
  /** Such as "2024-03-05". */
  readonly checkInDate?: string;
  readonly checkOutDate?: string;
  readonly checkInDateTs?: number;
  readonly checkInTime?: string;
  readonly checkOutTime?: string;
  /** In the order of the hotel's `roomsInHotel`. */
  readonly rooms?: readonly BookedRoom[];
}

export interface FlightVoucher extends Voucher {
  /** `dbFlightId` of the flight. */
  readonly flightCostingId: string;
  readonly pnr?: string;
  readonly boardingPassUrl?: string;
  readonly webCheckInUrl?: string;
}

export interface ActivityVoucher extends Voucher {
  readonly activityCostingId: string;
  /** In minutes. */
  readonly duration?: number;
  readonly activityTime?: number;
  readonly pickupTime?: number;
  readonly departureTimeStr?: string;
  /** "NOTRANSFER", "SHARED" or another. */
  readonly transferType?: string;
  readonly pickupDetail?: readonly {
    readonly pickupTime: string;
    readonly address: string;
    readonly location: Coordinates;
  }[];
  readonly activityLocation?: Coordinates;
  readonly activityAddress?: string;
  /** HTML, as are the next two. */
  readonly inclusions?: string;
  readonly exclusions?: string;
  readonly notes?: string;
}

interface WayVoucher extends Voucher {
  readonly pickupTime?: number;
  readonly pickupTimeStr?: string;
  readonly departureTimeStr?: string;
  readonly arrivalTimeStr?: string;
  readonly from?: string;
  readonly to?: string;
  readonly meetingPoint?: string;
  readonly meetingPointImage?: string;
  readonly pickupInstructions?: string;
  readonly instruction?: string;
  readonly transferType?: string;
}

export interface TransferVoucher extends WayVoucher {
  readonly transferCostingId: string;
}

export interface FerryVoucher extends WayVoucher {
  readonly ferryCostingId: string;
}

export interface TrainVoucher extends WayVoucher {
  readonly trainCostingId: string;
  readonly trainName?: string;
  readonly trainInfo?: string;
  readonly coachNumber?: string;
  readonly seatNo?: string;
  readonly ticketType?: 'Reservation' | 'Open';
  readonly ticketFormat?: string;
}

export interface RentalCarVoucher extends Voucher {
  /** The car's `rcCostingId`, or its `dbRef` when that is empty. */
  readonly rcCostingId: string;
  readonly vehicleName?: string;
  readonly gpsIncluded?: boolean;
  readonly insuranceType?: string;
  readonly pickupTime?: number;
  readonly pickupTimeStr?: string;
  /** Such as "2024-03-05". */
  readonly pickupDateStr?: string;
  readonly pickupLocation?: string;
  readonly pickupInstructions?: string;
  readonly pickupImage?: string;
  readonly pickupContactNumber?: string;
  readonly dropTimeStr?: string;
  readonly dropDateStr?: string;
  readonly dropLocation?: string;
  readonly dropInstructions?: string;
  readonly dropImage?: string;
  readonly dropContactNumber?: string;
}

/** Of an insurance, or of what the agent has added by hand. */
export interface CostingVoucher extends Voucher {
  /** `costingId` of the insurance, `_id` of the custom costing. */
  readonly costingId: string;
}

/** All vouchers of one trip. */
export interface VoucherDocument {
  readonly itineraryId: string;
  readonly hotelVouchers?: readonly HotelVoucher[];
  readonly flightVouchers?: readonly FlightVoucher[];
  readonly activityVouchers?: readonly ActivityVoucher[];
  readonly transferVouchers?: readonly TransferVoucher[];
  readonly ferryVouchers?: readonly FerryVoucher[];
  readonly trainVouchers?: readonly TrainVoucher[];
  readonly rentalCarVouchers?: readonly RentalCarVoucher[];
  readonly customCostingVouchers?: readonly CostingVoucher[];
  readonly insuranceVoucher?: CostingVoucher;
}
