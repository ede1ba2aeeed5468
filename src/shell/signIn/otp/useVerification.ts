/*
 * Has the back end check the typed code, opens a session with the token it returns and lets the
 * app continue. The input comes from the login context, and `verify` runs in a fixed order: it
 * stops at an empty code, finds the lead source, sends the code, handles a refusal, and only then
 * starts the session and credits a referrer. An error on the way is logged, unlocks the button and
 * shows a toast.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { use, useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_APP_OTP_VERIFIED_CLICK } from '#/foundation/constants/analyticsEvents';
import { logError } from '#/foundation/logging/logError';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastCenter } from '#/foundation/utils/toasts';
import { buildSettings } from '#/platform/buildSettings';
import { useIsMounted } from '#/platform/react/useIsMounted';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { creditReferrer } from '#/shell/signIn/referral/creditReferrer';
import { getReferredLeadSource } from '#/shell/signIn/referral/referral';
import { verifyCode } from '#/shell/signIn/requests';
import { rootStore } from '#/stores/rootStore';

import { startUserSession } from './startUserSession';

/** Signs the user in when the one-time password is right. */
export function useVerification() {
  const login = use(LoginContext);
  const navigation = useNavigation();
  const { key, name } = useRoute();
  const [isVerifying, setIsVerifying] = useState(false);
  const [isInvalid, setIsInvalid] = useState(false);
  const isMounted = useIsMounted();

  const verify = async () => {
    const { code: otp, email, phoneNumber, preferredLanguage, globalLoginResponce } = login;
    if (isVerifying) return;
    recordEvent(EVENT_APP_OTP_VERIFIED_CLICK.name);
    setIsInvalid(otp === '');
    if (otp === '') return;

    setIsVerifying(true);
    if (otp === buildSettings.testOtp) rootStore.userStore.updateTestUser(true);
    try {
      const { referral, leadSource } = await getReferredLeadSource(login.campaign);
      // Later fields win over earlier ones, so an id in `globalLoginResponce` replaces the one
      // that `loginResponse` may hold. Empty values such as a missing email add no field at all.
      const reply = await verifyCode({
        ...login.loginResponse,
        otp,
        ...(globalLoginResponce && {
          canSendWhatsAppMessages: true,
          preferredTime: '',
          id: globalLoginResponce,
        }),
        ...(email && { email }),
        ...(phoneNumber && { countryPhoneCode: login.countryCode, mobileNumber: phoneNumber }),
        ...(preferredLanguage && { preferredLanguage }),
        leadSource,
      });
      // Whoever has gone back since doesn't want to be signed in any more.
      if (!isMounted()) return;

      if (reply.status === 'VERIFICATION_FAILED') {
        setIsInvalid(true);
        // The flag is cleared by the alert's button and not before, so until then another call of
        // `verify` returns at once.
        const stopVerifying = () => setIsVerifying(false);
        showAlert('Invalid OTP', 'Please try again \u2639\uFE0F', [{ text: 'Okay', onPress: stopVerifying }]);
        return;
      }
      if (reply.status !== 'VERIFIED') throw new Error(`Verification answered ${reply.status}`);
      const { userDisplayDetails: former } = rootStore.userStore;
      // Compared before the new session starts, while the store still describes the former user.
      // An identifier that wasn't entered doesn't count: with a phone number alone, an equal
      // number is enough.
      const isSame =
        (!email || email === former.email) && (!phoneNumber || phoneNumber === former.mobileNumber);
      const isChange = await startUserSession(reply.data?.authToken);
      if (login.isNewUser) creditReferrer(referral, login.name);
      // Only a login that replaces the session of somebody else clears the history. The same user
      // signing in again keeps the pages below.
      if (isChange && !isSame) {
        await untilFocused(navigation);
        // Nobody goes back to another user's pages.
        navigation.dispatch(CommonActions.reset({ routes: [{ key, name }] }));
      }
      // `isVerifying` stays true on success, so the code can't be submitted again while the app
      // moves on.
      login.setContinueToApp();
    } catch (error) {
      logError(error);
      setIsVerifying(false);
      toastCenter('Login Failed');
    }
  };

  return { verify, isVerifying, isInvalid, forgetMistake: () => setIsInvalid(false) };
}
