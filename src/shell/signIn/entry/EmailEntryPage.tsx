/*
 * Asks for an e-mail address and looks it up to decide where the user goes next. A known address
 * gets a password sent and leads to `requestOtp`, an unknown one to `newUser`. The next page opens
 * only after `EntryPage` has faded out, so `submit` merely stores which callback to run then.
 */
import { use, useState } from 'react';

import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { isValidEmail } from '#/foundation/utils/isValidEmail';
import { toastCenter } from '#/foundation/utils/toasts';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { useEmailCode } from '#/shell/signIn/otp/useEmailCode';
import { findUserByEmail } from '#/shell/signIn/requests';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import { EmailInput } from './EmailInput';
import { EntryPage } from './EntryPage';

interface EmailEntryPageProps {
  requestOtp: () => void;
  newUser: () => void;
}

export function EmailEntryPage({ requestOtp, newUser }: EmailEntryPageProps) {
  const { email, updateName, updateLoginResponse } = use(LoginContext);
  const sendCode = useEmailCode();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [openNext, setOpenNext] = useState<() => void>();

  const submit = async () => {
    // The keyboard can submit too, so the button's `disabled` isn't enough to stop a second
    // request.
    if (!email || isLoading) return;
    setIsSubmitted(true);
    if (!isValidEmail(email)) return toastCenter('Invalid Email');

    setIsLoading(true);
    // A rejected request becomes `undefined`, so it takes the same failure path as a reply with an
    // unexpected status.
    const reply = await findUserByEmail(email).catch(() => undefined);
    const isKnown = reply?.status === 'SUCCESS';
    if (!isKnown && reply?.status !== 'USER_UNAVAILABLE') {
      setIsLoading(false);
      return showNetworkFailure(reply);
    }
    updateLoginResponse(reply.data ?? null);
    if (isKnown) {
      // A name that was typed for another address belongs to somebody else.
      updateName('');
      // Not awaited, so the fade starts without waiting for the sending to finish.
      void sendCode();
    }
    // React calls a function given to a state setter, so the callback is wrapped in another to be
    // stored instead of run. `isLoading` stays true, which keeps the form locked during the fade.
    setOpenNext(() => (isKnown ? requestOtp : newUser));
  };

  return (
    <EntryPage
      title="Create an account with your email ID."
      isLeaving={openNext !== undefined}
      onLeft={() => openNext?.()}
    >
      <Box>
        <EmailInput autoFocus isChecked={isSubmitted} editable={!isLoading} onSubmit={() => void submit()} />
        {isLoading && (
          <Box position="absolute" top={4} right={4} width={48} height={48}>
            <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
          </Box>
        )}
      </Box>
      <SubmitButton text="Continue" disabled={isLoading || !email} onPress={() => void submit()} />
    </EntryPage>
  );
}
