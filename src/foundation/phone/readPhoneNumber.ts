import { parsePhoneNumberFromString } from 'libphonenumber-js/min';

import { countries, type Country } from './countries';

interface EnteredNumber {
  /** Only digits, unless a calling code is still being typed. */
  nationalNumber: string;
  /** Only set when the text began with a calling code. */
  country?: Country;
}

const LONGEST_CALLING_CODE = '+999'.length;
const INDIA = '+91';

/** What many write before the ten digits of an Indian number. */
const INDIAN_PREFIX = /^(0?91|0)(?=\d{10}$)/;

/**
 * Takes the calling code and the separators out of what is typed or pasted into a number field. `callingCode` is the
 * one that is chosen beside the field.
 */
export function readPhoneNumber(text: string, callingCode: string): EnteredNumber {
  const digits = text.replace(/\D/g, '');
  if (!/^\D*(\+|00)/.test(text)) {
    if (callingCode === INDIA) return { nationalNumber: digits.replace(INDIAN_PREFIX, '') };
    const entered = parsePhoneNumberFromString(callingCode + digits);
    // It is longer when it got an area code, which the user may still be typing.
    const isComplete = entered?.isValid() === true && entered.nationalNumber.length <= digits.length;
    return { nationalNumber: isComplete ? entered.nationalNumber : digits };
  }

  const full = `+${digits.replace(/^00/, '')}`;
  const candidates = countries.filter(({ callingCode }) => full.startsWith(callingCode));
  const parsed = parsePhoneNumberFromString(full);
  const country = candidates.find(({ alpha2 }) => alpha2 === parsed?.country) ?? candidates[0];
  if (!country) return { nationalNumber: full.length < LONGEST_CALLING_CODE ? text.trim() : digits };

  // The parsed number also lacks the "(0)" that some write after the calling code.
  const nationalNumber = parsed?.isValid() ? parsed.nationalNumber : full.slice(country.callingCode.length);
  return { nationalNumber, country };
}
