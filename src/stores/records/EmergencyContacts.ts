/** Whom to call in a city, and the embassy. */
export interface EmergencyContacts {
  readonly embassyAddress?: string;
  readonly embassyEmail?: string;
  /**
   * Either type can arrive, so convert to text before using string methods.
   */
  readonly embassyContactNumber?: string | number;
  /**
   * Each coordinate can be missing alone, and 0 is valid, so test for undefined.
   */
  readonly embassyLatitude?: number;
  readonly embassyLongitude?: number;
  readonly policeNumber?: string | number;
  readonly ambulanceNumber?: string | number;
  readonly fireNumber?: string | number;
  readonly missingChildrenNumber?: string | number;
  readonly nationalEmergencyNumber?: string | number;
  /**
   * Text only, so a leading zero or plus sign survives.
   */
  readonly dialCode?: string;
  readonly dialCodeDescription?: string;
  readonly dialCodeDescriptionLocal?: string;
}
