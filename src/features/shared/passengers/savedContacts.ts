import { parseDay } from '#/ui/primitives/calendar/calendarDays';
import { CONSTANT_costingDateFormat } from '#/ui/tokens/dateFormats';

import {
  changePassenger,
  EMPTY_PASSENGER,
  type PassengerRecord,
  type PassengerType,
  type WrittenFields,
} from './PassengerRecord';
import type { SavedContact } from './requests';
import { isValidDateOfBirth, OLDEST_CHILD_AGE } from './validators';

const toFormDate = (date: string | undefined) => parseDay(date, CONSTANT_costingDateFormat);

/** A contact without a readable date of birth counts as an adult. */
export const typeOfContact = ({ birthDay }: SavedContact): PassengerType =>
  isValidDateOfBirth(toFormDate(birthDay), false, [OLDEST_CHILD_AGE]) ? 'child' : 'adult';

export const fieldsOfContact = (
  contact: SavedContact,
): WrittenFields & Pick<PassengerRecord, 'passengerId' | 'savedName'> => ({
  passengerId: contact.passengerId,
  savedName: contact.firstName ?? '',
  salutation: contact.salutation ?? '',
  firstName: contact.firstName ?? '',
  lastName: contact.lastName ?? '',
  birthDay: toFormDate(contact.birthDay),
  passportNumber: contact.passportNumber ?? '',
  passportExpirationDate: toFormDate(contact.passportExpirationDate),
  passportIssueDate: toFormDate(contact.passportIssueDate),
  passportIssueCity: contact.passportIssueCity ?? '',
  passportIssuedCountry: contact.passportIssuedCountry ?? '',
  panCard: contact.panCard ?? '',
  mealPreference: contact.mealPreference ?? '',
});

/** The form as it is right after the contact was chosen for an empty one. */
export const passengerOfContact = (contact: SavedContact): PassengerRecord =>
  changePassenger(EMPTY_PASSENGER[typeOfContact(contact)], fieldsOfContact(contact));
