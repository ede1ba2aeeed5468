import { use, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { CONSTANT_APP_SIGNUP } from '#/foundation/constants/analyticsEvents';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { isValidEmail } from '#/foundation/utils/isValidEmail';
import { showAlert } from '#/foundation/utils/showAlert';
import { Picture } from '#/platform/media/Picture';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { FadeInRows } from '#/shell/signIn/motion/FadeInRows';
import { FadeOutOnExit } from '#/shell/signIn/motion/FadeOutOnExit';
import { useEmailCode } from '#/shell/signIn/otp/useEmailCode';
import { creditReferrer } from '#/shell/signIn/referral/creditReferrer';
import { getReferredLeadSource } from '#/shell/signIn/referral/referral';
import { registerUser } from '#/shell/signIn/requests';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { rootStore } from '#/stores/rootStore';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_loginLogo } from '#/ui/tokens/images';

import { EmailInput } from './EmailInput';
import { NameInput } from './NameInput';

interface SignUpFormProps {
  title: string;
  description?: string;
  showEmail?: boolean;
  requestOtp: () => void;
}

/** Registers a user whose address the back end doesn't know. */
export function SignUpForm({ title, description, showEmail = false, requestOtp }: SignUpFormProps) {
  const { name, email, phoneNumber, countryCode, campaign } = use(LoginContext);
  const sendCode = useEmailCode();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [isDone, setIsDone] = useState(false);

  const signUp = async () => {
    const { referral, leadSource } = await getReferredLeadSource(campaign);
    const reply = await registerUser({
      userName: name,
      leadSource,
      ...(email && { email }),
      ...(phoneNumber && { countryPhoneCode: countryCode, mobileNumber: phoneNumber }),
    });
    void sendCode();
    if (reply.status !== 'SUCCESS') {
      if (reply.message) showAlert('Oops!', reply.message);
      else showNetworkFailure(reply);
      return;
    }

    const { event, click } = CONSTANT_APP_SIGNUP;
    recordEvent(event, {
      [click.email]: email,
      [click.mobileNumber]: phoneNumber,
      [click.userName]: name,
      [click.locale]: rootStore.deviceLocaleStore.deviceLocale,
    });
    creditReferrer(referral, name);
    setIsDone(true);
  };

  const submit = async () => {
    if (isSending || isDone) return;
    setIsSubmitted(true);
    if (!name || (showEmail && !isValidEmail(email))) return announceInvalidFields();
    setIsSending(true);
    await signUp().catch(() => showNetworkFailure());
    setIsSending(false);
  };

  return (
    <FadeOutOnExit exit={isDone} done={requestOtp} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FadeInRows
          animate={name === ''}
          top={
            <>
              <Picture source={CONSTANT_loginLogo()} accessibilityLabel="" style={styles.logo} />
              <SectionTitle title={title} titleNumberOfLines={2} description={description} />
            </>
          }
          bottom={
            <Column gap={16} marginTop={24}>
              <NameInput autoFocus isMissing={isSubmitted && !name} onSubmit={() => void submit()} />
              {showEmail && <EmailInput isChecked={isSubmitted} onSubmit={() => void submit()} />}
              <SubmitButton text="Done" loading={isSending} disabled={isDone} onPress={() => void submit()} />
            </Column>
          }
        />
      </ScrollView>
    </FadeOutOnExit>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 24 },
  logo: { width: 80, height: 80, marginBottom: 24 },
});
