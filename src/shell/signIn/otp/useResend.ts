/*
 * Sends by email or SMS, as `isEmail` says, behind one `isSending` flag, so a press during a send
 * does nothing. Both ways empty the typed code first and store the outcome in the login context.
 */
import { use, useState } from 'react';

import { toastCenter } from '#/foundation/utils/toasts';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { sendSmsCode } from '#/shell/signIn/requests';

import { useEmailCode } from './useEmailCode';

/** Has a new one-time password sent to where the last one went. */
export function useResend(isEmail: boolean) {
  const { countryCode, phoneNumber, name, updateCode, updateLoginResponse } = use(LoginContext);
  const sendByEmail = useEmailCode();
  const [isSending, setIsSending] = useState(false);

  const sendBySms = async () => {
    updateCode('');
    const recipient = { countryPhoneCode: countryCode, mobileNumber: phoneNumber, name };
    // A rejected request becomes undefined and ends in the toast below, so `resend` goes on to
    // clear its flag.
    const reply = await sendSmsCode(recipient).catch(() => undefined);
    if (reply?.status === 'SUCCESS') updateLoginResponse(reply.data ?? null);
    else toastCenter('Unable to send OTP!');
  };

  const resend = async () => {
    if (isSending) return;
    setIsSending(true);
    await (isEmail ? sendByEmail() : sendBySms());
    setIsSending(false);
  };

  return { resend, isSending };
}
