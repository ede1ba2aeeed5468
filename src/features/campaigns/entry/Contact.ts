import { rootStore } from '#/stores/rootStore';

/** Who takes part in a campaign. */
export interface Contact {
  name: string;
  email: string;
  countryCode: string;
  phoneNumber: string;
}

/** What the app knows of its user already. */
export function knownContact(): Contact {
  const { name, email, countryPhoneCode, mobileNumber } = rootStore.userStore.userDisplayDetails;
  return {
    name: name ?? '',
    email: email ?? '',
    countryCode: countryPhoneCode || '+91',
    phoneNumber: mobileNumber ?? '',
  };
}

export const fullNumberOf = ({ countryCode, phoneNumber }: Contact) => countryCode + phoneNumber;
