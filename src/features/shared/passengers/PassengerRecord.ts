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
  /** That contact's first name, as it is saved. Isn't sent. */
  savedName?: string;
  /** The contact whose name was typed over, or once they are back, who was typed instead. Isn't sent. */
  other?: PassengerRecord;
}

/** What is written about a person: by hand, or from a saved contact or a passport, which fill in all of it. */
export type WrittenFields = Omit<
  PassengerRecord,
  'type' | 'lastNameAvailable' | `${string}File` | 'passengerId' | 'savedName' | 'other'
>;

/** True for each field that is invalid. */
export type PassengerFieldErrors = Partial<Record<keyof PassengerRecord, boolean>>;

const emptyPassenger = (type: PassengerType): PassengerRecord => ({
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

/** A form is this very record until something is filled in. */
export const EMPTY_PASSENGER = { adult: emptyPassenger('adult'), child: emptyPassenger('child') };

/** A surname takes back "No surname", whether it was typed, read from a passport or taken from a contact. */
export function changePassenger(record: PassengerRecord, changes: Partial<PassengerRecord>): PassengerRecord {
  const changed = { ...findPerson(record, changes), ...changes };
  return changed.lastName ? { ...changed, lastNameAvailable: true } : changed;
}

/**
 * Whose data are changed. A contact with another first name is another person, who gets none of the contact's papers;
 * the contact is back once their name is.
 */
function findPerson(record: PassengerRecord, { passengerId, firstName }: Partial<PassengerRecord>) {
  if (firstName === undefined) return record;
  const { other, ...shown } = record;
  const empty = EMPTY_PASSENGER[record.type];
  if (passengerId) return !shown.firstName || isNamed(shown.firstName, firstName) ? shown : empty;

  const { savedName } = (shown.passengerId ? shown : other) ?? {};
  const isContact = savedName !== undefined && isNamed(firstName, savedName);
  return isContact === Boolean(shown.passengerId) ? record : { ...(other ?? empty), other: shown };
}

/** Whether a name is the saved one. The further names of a passport may follow it. */
const isNamed = (name: string, savedName: string) =>
  `${name.trim()} `.toLowerCase().startsWith(`${savedName.trim()} `.toLowerCase());
