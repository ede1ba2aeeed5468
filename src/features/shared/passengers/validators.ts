import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import type { PassengerFieldErrors, PassengerRecord } from './PassengerRecord';

dayjs.extend(utc);

export const OLDEST_CHILD_AGE = 14;

export function isValidDateOfBirth(date: string, isAdult = true, childAges: readonly number[] = []): boolean {
  const birthDay = dayjs(date).startOf('day');
  if (!birthDay.isValid()) return false;
  const age = dayjs().startOf('day').diff(birthDay, 'year');
  return isAdult ? age > OLDEST_CHILD_AGE : age >= 0 && age <= Math.max(...childAges);
}

export const isValidPanNumber = (text = '') => /^ *[A-Z]{5}\d{4}[A-Z]$/.test(text);

export const isValidPassportNumber = (text = '') => /^[a-zA-Z0-9]{8}$/.test(text);

/** The passport must last at least a full day beyond six months after the trip. */
export function isValidPassportExpireDate(expiry: string, tripEndDate?: string): boolean {
  // In UTC every day has 24 hours.
  return dayjs.utc(expiry).diff(dayjs.utc(tripEndDate).add(6, 'month'), 'day') > 0;
}

export function findPassengerErrors(
  passenger: PassengerRecord,
  childAges: readonly number[],
  tripEndDate: string | undefined,
): PassengerFieldErrors {
  return {
    salutation: !passenger.salutation,
    firstName: !passenger.firstName.trim(),
    lastName: passenger.lastNameAvailable && !passenger.lastName.trim(),
    birthDay: !isValidDateOfBirth(passenger.birthDay, passenger.type === 'adult', childAges),
    passportNumber: !isValidPassportNumber(passenger.passportNumber),
    passportExpirationDate: !isValidPassportExpireDate(passenger.passportExpirationDate, tripEndDate),
    passportIssueDate: !passenger.passportIssueDate,
    passportIssueCity: !passenger.passportIssueCity.trim(),
    passportIssuedCountry: !passenger.passportIssuedCountry,
    panCard: !isValidPanNumber(passenger.panCard),
    mealPreference: !passenger.mealPreference,
  };
}

export const hasErrors = (errors: PassengerFieldErrors) => Object.values(errors).some(Boolean);
