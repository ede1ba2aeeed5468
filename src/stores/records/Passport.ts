/**
 * Passport data of a lead passenger and the others, held in one shape whose every field may be
 * missing.
 */
export interface Passenger {
  readonly salutation?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly passportNumber?: string;
  /** Dates as shown. */
  readonly birthDay?: string;
  readonly passportExpirationDate?: string;
}

/** Who travels. */
export interface PassportRecord {
  readonly leadPassengerDetail?: Passenger;
  readonly otherPassengerDetailList?: readonly Passenger[];
}
