import { isValidPhoneNumber } from '#/foundation/phone/isValidPhoneNumber';
import { isValidEmail } from '#/foundation/utils/isValidEmail';

import type { LeadPassenger, PassengerErrors } from './LeadPassenger';

/** Returns the errors of each passenger. A passenger without errors is valid. */
export function isPassengerFormValid(formData: readonly Partial<LeadPassenger>[]): PassengerErrors[] {
  return formData.map(({ firstName, salutation, email, countryPhoneCode, mobileNumber, birthDay }) => ({
    ...(!firstName?.trim() && { firstName: true }),
    ...(!salutation && { salutation: true }),
    ...(!isValidEmail(email ?? '') && { email: true }),
    ...(!(mobileNumber && isValidPhoneNumber(`${countryPhoneCode}${mobileNumber}`)) && {
      mobileNumber: true,
    }),
    ...(!birthDay && { birthDay: true }),
  }));
}
