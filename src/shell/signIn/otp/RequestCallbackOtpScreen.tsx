/*
 * Sends an SMS code to the number in the route params, takes the code the guest types and submits
 * it together with the call-back request. `sendPassword` keeps the id of the password it had sent,
 * `verify` guards and starts a submission, and `requestCall` sends the params, the code and that
 * id in one request and branches on the status of the reply. On success, `signIn` opens a session
 * with the token of the reply before the screen is left.
 */
import { useCallback, useEffect, useState } from 'react';

import type { LeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import {
  CONSTANT_requestCallbackEvent,
  EVENT_APP_OTP_VERIFIED_CLICK,
} from '#/foundation/constants/analyticsEvents';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastBottom, toastCenter } from '#/foundation/utils/toasts';
import { loadUserSpecificData } from '#/shell/launch/appOpenBootstrap';
import { LoginBackground } from '#/shell/signIn/LoginBackground';
import { LoginNavBar } from '#/shell/signIn/LoginNavBar';
import { requestCallback, sendSmsCode } from '#/shell/signIn/requests';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { rootStore } from '#/stores/rootStore';

import { OtpPage } from './OtpPage';
import { startUserSession } from './startUserSession';
import { useCountdown } from './useCountdown';

/** The call-back request as the guest has filled it in. */
export interface RequestCallbackOtpParams {
  countryPhoneCode: string;
  mobileNumber: string;
  name: string;
  email: string;
  canSendWhatsAppMessages: true;
  preferredTime: number | '';
  pageUrl: string;
  leadSource: LeadSource & { prodType?: string };
  campaignId?: string;
  itineraryId?: string;
}

const RESEND_AFTER_SECONDS = 30;

const showFailure = () => toastBottom('Something went wrong!');

/** Has a guest who asks for a call prove the number first, which signs them in too. */
export function RequestCallbackOtpScreen({ navigation, route }: ScreenProps<' RequestCallbackOtp'>) {
  const { countryPhoneCode, mobileNumber, name, leadSource } = route.params;
  const [code, setCode] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Empty until a send has succeeded. A later send replaces it, so the typed code goes out with
  // the id of the last password sent.
  const [passwordId, setPasswordId] = useState('');
  const [secondsLeft, restartCountdown] = useCountdown(RESEND_AFTER_SECONDS);

  // The effect below runs again whenever this function changes, so it is memoized on what it
  // sends. A new function on each render would send another SMS each time.
  const sendPassword = useCallback(() => {
    sendSmsCode({ countryPhoneCode, mobileNumber, name, leadSource }).then(
      ({ status, data }) => (status === 'SUCCESS' && data ? setPasswordId(data.id) : showFailure()),
      showFailure,
    );
  }, [countryPhoneCode, mobileNumber, name, leadSource]);
  // Sends the first password on mount, when the countdown starts as well, so the guest can ask for
  // another one 30 seconds later.
  useEffect(sendPassword, [sendPassword]);

  const backToForm = () => navigation.goBack();

  const requestCall = async () => {
    const reply = await requestCallback({
      preferredLanguage: null,
      ...route.params,
      otp: code,
      id: passwordId,
    });
    if (reply.status === 'SUCCESS') {
      recordEvent(CONSTANT_requestCallbackEvent.event);
      showAlert('Your dedicated travel expert will get in touch with you soon!');
      // A session that fails to start gives false here instead of an error. The back end has
      // accepted the call-back by then, so the guest still leaves this screen, but only back to
      // the form.
      const isSignedIn = await signIn(reply.data?.authToken);
      await untilFocused(navigation);
      // The form has done its work too, unless it is needed for another try.
      navigation.pop(isSignedIn ? 2 : 1);
    } else if (reply.status === 'VERIFICATION_FAILED') {
      setIsInvalid(true);
      showAlert('Invalid OTP', 'Please try again \u2639\uFE0F', [{ text: 'Okay' }]);
    } else if (reply.title || reply.message) {
      showAlert(reply.title, reply.message, [{ text: 'Okay', onPress: backToForm }]);
    } else if (reply.status !== 'EXPIRED') {
      // Reached when the reply has neither a title nor a message. An "EXPIRED" one passes without
      // the toast.
      showFailure();
    }
  };

  /** Resolves to whether the user is signed in. */
  const signIn = (token?: string) =>
    startUserSession(token).then(
      () => {
        loadUserSpecificData();
        // The next start chooses its first screen by them.
        void rootStore.yourBookingsStore.getUpcomingItineraries();
        return true;
      },
      (error: unknown) => {
        logError(error);
        toastCenter('Login Failed');
        return false;
      },
    );

  const verify = async () => {
    if (isSubmitting) return;
    recordEvent(EVENT_APP_OTP_VERIFIED_CLICK.name);
    // Marks an empty code as wrong and, for any other, takes away the mark of the last try.
    setIsInvalid(code === '');
    if (code === '') return;
    setIsSubmitting(true);
    // The catch turns a failed request into a toast, so the next line is still reached and the
    // button doesn't stay locked.
    await requestCall().catch(showFailure);
    setIsSubmitting(false);
  };

  return (
    <LoginBackground>
      <LoginNavBar />
      <OtpPage
        title={`Hey ${name}! Let's verify your number`}
        sentText="Enter the OTP we"
        recipient={`${countryPhoneCode} ${mobileNumber}`}
        changeRecipient={backToForm}
        code={code}
        isInvalid={isInvalid}
        onCodeChange={(typed) => {
          setCode(typed);
          setIsInvalid(false);
        }}
        onSubmit={() => void verify()}
        secondsLeft={secondsLeft}
        isResending={false}
        onResend={() => {
          // The countdown starts again at once, without waiting for the send, and so holds back
          // further requests even if this one fails.
          restartCountdown();
          sendPassword();
        }}
      >
        <SubmitButton text="Verify User" loading={isSubmitting} onPress={() => void verify()} />
      </OtpPage>
    </LoginBackground>
  );
}
