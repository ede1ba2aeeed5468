import { use } from 'react';

import { apiCall } from '#/foundation/api/apiCall';
import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { CONSTANT_requestOtp } from '#/foundation/constants/endpoints';
import { LoginContext } from '#/shell/signIn/LoginContext';

/** Has a one-time password sent to the address. */
export function useEmailCode() {
  const { email, updateCode, globalUserLoginResponse } = use(LoginContext);

  return async () => {
    updateCode('');
    globalUserLoginResponse(null);
    const reply = await apiCall<{ otpDetailsId?: string }>(CONSTANT_requestOtp, { email }).catch(
      () => undefined,
    );
    if (reply?.data?.otpDetailsId) globalUserLoginResponse(reply.data.otpDetailsId);
    else showNetworkFailure(reply);
  };
}
