/** The guest in whose name a room is booked. */
export interface LeadPassenger {
  readonly type: 'adult';
  readonly passengerId?: string;
  /** "Mr", "Ms" or empty. */
  readonly salutation: string;
  readonly firstName: string;
  /** "1990-03-05" in the form, "05/Mar/1990" in the request. */
  readonly birthDay?: string;
  readonly lastNameAvailable: boolean;
  readonly nationality: string;
  /** The number without the calling code. */
  readonly mobileNumber: string;
  readonly countryPhoneCode: string;
  readonly email: string;
}

/** The fields that aren't valid. */
export type PassengerErrors = Partial<Record<keyof LeadPassenger, true>>;

export const blankPassenger: LeadPassenger = {
  type: 'adult',
  passengerId: '',
  salutation: '',
  firstName: '',
  birthDay: undefined,
  lastNameAvailable: false,
  nationality: 'IN',
  mobileNumber: '',
  countryPhoneCode: '+91',
  email: '',
};
