/*
 * Returns a function that empties the typed code and the stored id, then requests a password by
 * email and stores its id.
 */
import { use } from 'react';

import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { sendEmailCode } from '#/shell/signIn/requests';

/** Has a one-time password sent to the address. */
export function useEmailCode() {
  const { email, updateCode, globalUserLoginResponse } = use(LoginContext);

  return async () => {
    updateCode('');
    globalUserLoginResponse(null);
    // A rejected request becomes undefined and is reported like a reply without an id.
    const reply = await sendEmailCode(email).catch(() => undefined);
    if (reply?.data?.otpDetailsId) globalUserLoginResponse(reply.data.otpDetailsId);
    else showNetworkFailure(reply);
  };
}
