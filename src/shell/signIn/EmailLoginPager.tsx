/*
 * Chooses the sign-in page for an e-mail address from the shared `page`: one-time password,
 * sign-up form, or the address entry for any other value. The callbacks it hands down change
 * `page`, which renders this pager again.
 */
import { use } from 'react';

import type { AppLoginProps } from './AppLoginScreen';
import { EmailEntryPage } from './entry/EmailEntryPage';
import { SignUpForm } from './entry/SignUpForm';
import { LoginContext } from './LoginContext';
import { OtpVerificationPage } from './otp/OtpVerificationPage';
import { useChangeEntry } from './useChangeEntry';

export function EmailLoginPager(props: AppLoginProps) {
  const { page, goTo, stepBack } = use(LoginContext);
  const changeEntry = useChangeEntry(props);
  const requestOtp = () => goTo('otpView');

  if (page === 'otpView') {
    return (
      <OtpVerificationPage
        sendOnOpen={props.route.params?.sendOtpOnOpen}
        isEmail
        changeEntry={changeEntry}
        textColor={props.route.params?.textColor}
      />
    );
  }
  if (page === 'newUserView') {
    // Going back from the next page skips this one, because nobody signs up twice.
    const leaveForm = () => {
      // Each call works on the state the one before left: `newUserView` with stack `['']` becomes
      // `''` with `[]`, then `otpView` with `['']`.
      stepBack();
      requestOtp();
    };
    return <SignUpForm showEmail title="We’d love to know your name" requestOtp={leaveForm} />;
  }
  return <EmailEntryPage requestOtp={requestOtp} newUser={() => goTo('newUserView')} />;
}
