/*
 * Checks a contact field by field, with true marking a bad one; the calling code counts towards
 * the phone number's result.
 */
import { validateLoginMobileNumber } from '#/foundation/phone/isValidPhoneNumber';
import { isValidEmail } from '#/foundation/utils/isValidEmail';

import { fullNumberOf, type Contact } from './Contact';

export const findContactErrors = (contact: Contact) => ({
  name: contact.name.trim() === '',
  phoneNumber: !validateLoginMobileNumber(fullNumberOf(contact)),
  email: !isValidEmail(contact.email),
});
