import type { PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';

export type PassengerType = 'adult' | 'child';

/** One passenger as the form holds it. Dates are "YYYY-MM-DD". */
export interface PassengerRecord {
  type: PassengerType;
  salutation: string;
  firstName: string;
  lastName: string;
  /** False once the traveller has confirmed that there is no surname. */
  lastNameAvailable: boolean;
  birthDay: string;
  passportNumber: string;
  passportExpirationDate: string;
  passportIssueDate: string;
  passportIssueCity: string;
  /** The country's ISO 3166-1 alpha-2 code. */
  passportIssuedCountry: string;
  panCard: string;
  mealPreference: string;
  passportFrontFile: PendingUploadFile[];
  passportBackFile: PendingUploadFile[];
  pancardFrontFile: PendingUploadFile[];
  /** The id of the saved contact that the form was filled from. */
  passengerId?: string;
}

/** True for each field that is invalid. */
export type PassengerFieldErrors = Partial<Record<keyof PassengerRecord, boolean>>;

export const emptyPassenger = (type: PassengerType): PassengerRecord => ({
  type,
  salutation: '',
  firstName: '',
  lastName: '',
  lastNameAvailable: true,
  birthDay: '',
  passportNumber: '',
  passportExpirationDate: '',
  passportIssueDate: '',
  passportIssueCity: '',
  passportIssuedCountry: '',
  panCard: '',
  mealPreference: '',
  passportFrontFile: [],
  passportBackFile: [],
  pancardFrontFile: [],
});

/** A surname takes back "No surname", whether it was typed, read from a passport or taken from a contact. */
export function changePassenger(record: PassengerRecord, changes: Partial<PassengerRecord>): PassengerRecord {
  const changed = { ...record, ...changes };
  return changed.lastName ? { ...changed, lastNameAvailable: true } : changed;
}
