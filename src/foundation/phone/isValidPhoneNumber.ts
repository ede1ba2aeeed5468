/** Takes the calling code and the number in one text: "+919000000001". The smallest set of rules does for that. */
export { isValidPhoneNumber, isValidPhoneNumber as validateLoginMobileNumber } from 'libphonenumber-js/min';
