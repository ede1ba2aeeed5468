/** Whom to call in a city, and the embassy. */
export interface EmergencyContacts {
  readonly embassyAddress?: string;
  readonly embassyEmail?: string;
  readonly embassyContactNumber?: string;
  readonly embassyLatitude?: number;
  readonly embassyLongitude?: number;
  readonly policeNumber?: string;
  readonly ambulanceNumber?: string;
  readonly fireNumber?: string;
  readonly missingChildrenNumber?: string;
  readonly nationalEmergencyNumber?: string;
  readonly dialCode?: string;
  readonly dialCodeDescription?: string;
  readonly dialCodeDescriptionLocal?: string;
}
