/** Whom the session belongs to. */
export interface UserDisplayDetails {
  /** Missing for a guest. */
  readonly userId?: string;
  readonly name?: string;
  readonly email?: string;
  readonly mobileNumber?: string;
  /** Such as "+91". */
  readonly countryPhoneCode?: string;
  readonly cityOfDeparture?: string;
  /** ISO 8601. */
  readonly dateOfBirth?: string;
  /** False for a guest; someone without it is logged in. */
  readonly loggedIn?: boolean;
  /** Such as "useOcr", for reading passports. */
  readonly permissions?: readonly string[];
}

/** What a form about the user starts with. */
export interface UserRecord {
  readonly name?: string;
  readonly email?: string;
  /** Calling code, such as "+91". */
  readonly ccode?: string;
  readonly mob_num?: string;
}
