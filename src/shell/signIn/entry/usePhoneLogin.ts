import { use, useEffect, useRef, useState } from 'react';

import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { LoginContext, type LoginReply } from '#/shell/signIn/LoginContext';
import { sendSmsCode } from '#/shell/signIn/requests';

/** Has a one-time password sent to a phone. */
export function usePhoneLogin() {
  const { countryCode, phoneNumber, updateCode } = use(LoginContext);
  const fullNumber = countryCode + phoneNumber;
  const [sendingTo, setSendingTo] = useState('');

  const enteredNumber = useRef('');
  useEffect(() => {
    enteredNumber.current = fullNumber;
    return () => {
      enteredNumber.current = '';
    };
  }, [fullNumber]);

  /** Completes with nothing when it failed, or when the number has been changed since. */
  const send = async (mobileNumber: string, name?: string): Promise<LoginReply | undefined> => {
    const recipient = countryCode + mobileNumber;
    setSendingTo(recipient);
    updateCode('');
    const reply = await sendSmsCode({ countryPhoneCode: countryCode, mobileNumber, name }).catch(
      () => undefined,
    );
    setSendingTo((current) => (current === recipient ? '' : current));

    if (enteredNumber.current !== recipient) return undefined;
    if (reply?.status === 'SUCCESS') return reply.data ?? {};
    showNetworkFailure(reply);
    return undefined;
  };

  return { isSending: sendingTo === fullNumber, send };
}
