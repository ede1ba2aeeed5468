import { inTimeZone } from '#tests/timeZone';

import { fieldsOfPassport } from './documents/fieldsOfPassport';
import { typeOfContact } from './savedContacts';
import {
  isValidDateOfBirth,
  isValidPanNumber,
  isValidPassportExpireDate,
  isValidPassportNumber,
} from './validators';

jest.useFakeTimers({ now: new Date(2025, 5, 15, 9, 30) });

it.each([
  ['2010-06-15', true, [], true],
  ['2010-06-16', true, [], false],
  ['', true, [], false],
  ['', false, [5], false],
  ['2025-01-01', false, [0], true],
  ['2022-06-15', false, [0, 2], false],
  ['2022-06-16', false, [0, 2], true],
  ['2022-06-15', false, [2, 5], true],
  ['2022-06-15', false, [], false],
])('born on "%s", adult: %s, with children of %j: valid is %s', (date, isAdult, ages, isValid) => {
  expect(isValidDateOfBirth(date, isAdult, ages)).toBe(isValid);
});

it.each([
  ['2025-01-31', '2025-07-31', false],
  ['2025-01-31', '2025-08-01', true],
  ['2025-08-31', '2026-02-28', false],
  ['2025-08-31', '2026-03-01', true],
  ['2025-08-31', '', false],
  [undefined, '2025-12-16', false],
  [undefined, '2025-12-17', true],
])('after a trip that ends on %s, a passport until "%s" is valid: %s', (tripEnd, expiry, isValid) => {
  expect(isValidPassportExpireDate(expiry, tripEnd)).toBe(isValid);
});

describe('where a day begins at 1:00', () => {
  inTimeZone('Africa/Cairo');
  it('takes a passport that is valid until the day after it', () => {
    expect(isValidPassportExpireDate('2027-05-01', '2026-10-30')).toBe(true);
  });
});

it('knows the forms of PAN and passport numbers', () => {
  const pans = ['ABCDE1234F', ' ABCDE1234F', 'abcde1234f', 'ABCDE 1234F', 'ABCDE1234F ', 'XABCDE1234F', ''];
  expect(pans.filter(isValidPanNumber)).toEqual(['ABCDE1234F', ' ABCDE1234F']);
  const passports = ['K1234567', 'k1234567', 'K123456', 'K12345678', 'K123-567'];
  expect(passports.filter(isValidPassportNumber)).toEqual(['K1234567', 'k1234567']);
});

it.each([
  ['16/Jun/2010', 'child'],
  ['15/Jun/2010', 'adult'],
  ['soon', 'adult'],
  [undefined, 'adult'],
])('offers a contact born on %s for the place of a(n) %s', (birthDay, type) => {
  expect(typeOfContact({ passengerId: 'a', birthDay })).toBe(type);
});

it('takes a passport reading only with both of its dates', () => {
  const reading = { names: 'Asha', expiration_date: '01-11-2033', date_of_birth: '2-5-1990' };
  expect(fieldsOfPassport(reading)).toMatchObject({
    birthDay: '1990-05-02',
    passportExpirationDate: '2033-11-01',
  });
  expect(fieldsOfPassport({ ...reading, expiration_date: '11-2033' })).toEqual({});
});
