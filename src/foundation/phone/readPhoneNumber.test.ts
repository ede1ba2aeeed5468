import { readPhoneNumber } from './readPhoneNumber';

test.each([
  ['90000 00001', '9000000001', undefined],
  ['090000 00001', '9000000001', undefined],
  ['91 90000 00001', '9000000001', undefined],
  ['091-90000 00001', '9000000001', undefined],
  ['+91 090000 00001', '9000000001', '+91'],
  ['0900000000', '0900000000', undefined],
  ['9190000001', '9190000001', undefined],
  ['+91 90000-00001', '9000000001', '+91'],
  ['(+91) 90000 00001', '9000000001', '+91'],
  ['0049 1512 3456789', '15123456789', '+49'],
  ['+49 (0) 1512 3456789', '15123456789', '+49'],
  ['+4', '+4', undefined],
  ['+49', '', '+49'],
  ['+999 123', '999123', undefined],
])('"%s" is the number "%s" with the calling code %s', (text, number, callingCode) => {
  const { nationalNumber, country } = readPhoneNumber(text, '+91');
  expect([nationalNumber, country?.callingCode]).toEqual([number, callingCode]);
});

test.each([
  ['06 1234 56789', '+39', '06123456789'],
  ['+39 06 1234 5678', '+91', '0612345678'],
  ['07911 123456', '+44', '7911123456'],
  ['7911 123456', '+44', '7911123456'],
  ['07911 1234', '+44', '079111234'],
])('"%s" with %s chosen is the number "%s"', (text, callingCode, number) => {
  expect(readPhoneNumber(text, callingCode).nationalNumber).toBe(number);
});
