import { isPassengerFormValid } from './isPassengerFormValid';
import { blankPassenger } from './LeadPassenger';

const valid = {
  ...blankPassenger,
  salutation: 'Ms',
  firstName: ' Meera ',
  mobileNumber: '9876543210',
  email: 'meera@example.com',
  birthDay: '1990-03-05',
};

test.each([
  [{}, []],
  [{ firstName: '   ' }, ['firstName']],
  [{ mobileNumber: '98765' }, ['mobileNumber']],
  [{ countryPhoneCode: '+65' }, ['mobileNumber']],
  [{ email: 'meera@', birthDay: undefined }, ['email', 'birthDay']],
  [blankPassenger, ['firstName', 'salutation', 'email', 'mobileNumber', 'birthDay']],
])('a passenger with %j has errors in %j', (fields, invalid) => {
  const errors = isPassengerFormValid([valid, { ...valid, ...fields }]);
  expect(errors.map(Object.keys)).toEqual([[], invalid]);
});
