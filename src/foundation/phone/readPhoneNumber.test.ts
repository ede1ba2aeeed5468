import { readPhoneNumber } from './readPhoneNumber';

test.each([
  ['90000 00001', '9000000001', undefined],
  ['9190000001', '9190000001', undefined],
  ['+91 90000-00001', '9000000001', '+91'],
  ['(+91) 90000 00001', '9000000001', '+91'],
  ['0049 1512 3456789', '15123456789', '+49'],
  ['+49 (0) 1512 3456789', '15123456789', '+49'],
  ['+4', '+4', undefined],
  ['+49', '', '+49'],
  ['+999 123', '999123', undefined],
])('"%s" is the number "%s" with the calling code %s', (text, number, callingCode) => {
  const { nationalNumber, country } = readPhoneNumber(text);
  expect([nationalNumber, country?.callingCode]).toEqual([number, callingCode]);
});
