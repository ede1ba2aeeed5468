import { isValidPhoneNumber } from '#/foundation/phone/isValidPhoneNumber';
import { isValidEmail } from '#/foundation/utils/isValidEmail';
import type { UserDisplayDetails } from '#/stores/records/User';

/** The hours to choose from, by the number that is sent as `preferredTime`. */
export const contactHoursMap: Readonly<Record<number, string>> = {
  1: '9am to 11am (Peak hours)',
  2: '11am to 1pm (Lean period)',
  3: '1pm to 5pm (Lean period)',
  4: '5pm to 7pm (Peak hours)',
  5: 'Call me anytime',
};

export interface CallbackForm {
  name: string;
  countryPhoneCode: string;
  flag: string;
  mobileNumber: string;
  email: string;
  preferredTime: number;
}

const INDIA = '+91';

export function callbackFormState(profile: UserDisplayDetails): CallbackForm {
  const countryPhoneCode = profile.countryPhoneCode || INDIA;
  return {
    name: profile.name ?? '',
    countryPhoneCode,
    flag: countryPhoneCode === INDIA ? '🇮🇳' : '',
    mobileNumber: profile.mobileNumber ?? '',
    email: profile.email ?? '',
    preferredTime: 1,
  };
}

/** What is wrong with each field, in the order of the form; undefined for one that is fine. */
export const findErrors = ({ name, countryPhoneCode, mobileNumber, email }: CallbackForm) => ({
  name: name.trim() ? undefined : 'Username cannot be empty!',
  mobileNumber: isValidPhoneNumber(countryPhoneCode + mobileNumber.trim())
    ? undefined
    : 'Enter valid mobile number',
  email: isValidEmail(email.trim()) ? undefined : 'Enter valid email',
});
