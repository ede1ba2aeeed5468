/*
 * Chooses the sign-in page for a phone number from the shared `page`: one-time password, language
 * picker, or number entry for any other value. Both the entry and the picker lead on to the
 * password page through `requestOtp`.
 */
import { use } from 'react';

import type { AppLoginProps } from './AppLoginScreen';
import { PhoneEntryPage } from './entry/PhoneEntryPage';
import { PreferredLanguagePicker } from './entry/PreferredLanguagePicker';
import { LoginContext } from './LoginContext';
import { OtpVerificationPage } from './otp/OtpVerificationPage';
import { useChangeEntry } from './useChangeEntry';

export function PhoneLoginPager(props: AppLoginProps) {
  const { page, phoneNumber, email, goTo } = use(LoginContext);
  const { selectPreferredLanguage, textColor } = props.route.params ?? {};
  const changeEntry = useChangeEntry(props);
  const requestOtp = () => goTo('otpView');

  if (page === 'otpView') {
    // The number wins when both are filled in: only an empty number with an address present makes
    // this an e-mail password.
    const isEmail = !phoneNumber && email !== '';
    return (
      <OtpVerificationPage
        sendOnOpen={props.route.params?.sendOtpOnOpen}
        changeEntry={changeEntry}
        isEmail={isEmail}
        textColor={textColor}
      />
    );
  }
  if (page === 'selectPreferLanguage') return <PreferredLanguagePicker requestOtp={requestOtp} />;
  return (
    <PhoneEntryPage
      requestOtp={requestOtp}
      requestPreferredLanguage={() => goTo('selectPreferLanguage')}
      selectPreferredLanguage={selectPreferredLanguage}
    />
  );
}
