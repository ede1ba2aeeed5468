import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { RouteParams } from '#/foundation/navigation/RouteParams';

import type { Contact } from './Contact';

interface OtpLogin extends Pick<
  NonNullable<RouteParams['AppLogin']>,
  'defaultBackScreen' | 'backgroundGradient' | 'textColor'
> {
  contact: Contact;
  /** The status of the sign-up's reply. If only phone or e-mail is registered, the password goes there. */
  signUpStatus?: string;
  /** Runs as the login returns to the form. */
  onSignedIn: () => void;
}

/** Opens the login at its one-time password, since the form has asked for the rest. */
export function openOtpLogin({ contact, signUpStatus, onSignedIn, ...params }: OtpLogin): void {
  navigateTo(SCREEN_APP_LOGIN, {
    ...params,
    sendOtpOnOpen: true,
    defaultValue: {
      ...contact,
      page: 'otpView',
      name: contact.name.trim(),
      phoneNumber: signUpStatus === 'EMAIL_EXISTS' ? '' : contact.phoneNumber,
      email: signUpStatus === 'MOBILE_EXISTS' ? '' : contact.email,
    },
    passThrough: { callback: onSignedIn, params: { goToPrevScreen: true } },
  });
}
