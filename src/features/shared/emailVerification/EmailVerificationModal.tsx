import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { isValidEmail } from '#/foundation/utils/isValidEmail';
import { showAlert } from '#/foundation/utils/showAlert';
import { toastCenter } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { OtpInput } from '#/ui/common/otp/OtpInput';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Input } from '#/ui/kit/Input';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { requestEmailCode, verifyEmailCode, type SentCode } from './requests';

const FAILED = 'Something went wrong';

export const EmailVerificationModal = observer(function EmailVerificationModal({
  onClose,
}: {
  onClose: () => void;
}) {
  const { userStore } = rootStore;
  const [email, setEmail] = useState('');
  const [hasTried, setHasTried] = useState(false);
  const [sent, setSent] = useState<SentCode>();
  const [otp, setOtp] = useState('');

  const [sendCode, isSending] = useSubmit(async () => {
    setHasTried(true);
    if (!isValidEmail(email)) return announceInvalidFields();
    const { status, data, message } = await requestEmailCode(
      userStore.userDisplayDetails.userId,
      email,
    ).catch(toastFailure);
    if (status === 'EMAIL_EXISTS') return showAlert('Oops!', message || FAILED);
    if (status !== 'SUCCESS' || data?.status !== 'SENT') return toastCenter(FAILED);
    if (data.statusMessage) toastCenter(data.statusMessage);
    setSent(data);
    setOtp('');
  });

  const [verify, isVerifying] = useSubmit(async (sentCode: SentCode) => {
    const { name, countryPhoneCode } = userStore.userDisplayDetails;
    const { status, message } = await verifyEmailCode(sentCode, { email, otp, name, countryPhoneCode }).catch(
      toastFailure,
    );
    if (message) toastCenter(message);
    else if (status !== 'SUCCESS' && status !== 'EXPIRED') toastCenter(FAILED);
    if (status !== 'SUCCESS') return;
    void userStore.getUserDisplayDetails();
    onClose();
  });

  return (
    <>
      <BottomSheetHeader title="Verify your email address" onClose={onClose} />
      <Column flex={1} gap={16} padding={20}>
        {sent ? (
          <>
            <Text variant="body" color="textSecondary">
              {`Enter the code we've mailed to\n${email}. `}
              <Link text="Update" onPress={() => setSent(undefined)} />
            </Text>
            <OtpInput code={otp} onInputChange={setOtp} />
            <Link text="Resend OTP" onPress={() => void sendCode()} />
          </>
        ) : (
          <>
            <Text variant="body" color="textSecondary">
              {
                "By providing your email, you'll receive important trip updates, confirmations, and exclusive offers."
              }
            </Text>
            <Input
              placeholder="Email ID"
              variant={hasTried && !isValidEmail(email) ? 'error' : 'default'}
              value={email}
              width="100%"
              inputProps={{ keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' }}
              onChange={(text) => setEmail(text.trim())}
            />
          </>
        )}
        <Button
          text="Verify Email Address"
          loading={isSending || isVerifying}
          alignSelf="stretch"
          height={48}
          marginTop="auto"
          onPress={() => void (sent ? verify(sent) : sendCode())}
        />
      </Column>
    </>
  );
});

function toastFailure(error: unknown): never {
  toastCenter(FAILED);
  throw error;
}

function Link({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TextLink variant="bodyStrong" alignSelf="flex-start" color="textPrimary" onPress={onPress}>
      {text}
    </TextLink>
  );
}
