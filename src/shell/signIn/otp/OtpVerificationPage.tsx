import { use, useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { SubmitButton } from '#/shell/signIn/SubmitButton';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import { OtpPage } from './OtpPage';
import { useCountdown } from './useCountdown';
import { useResend } from './useResend';
import { useSmsCode } from './useSmsCode';
import { useVerification } from './useVerification';

interface OtpVerificationPageProps {
  /** Leads to where the number or address can be changed. */
  changeEntry: () => void;
  /** The password went out by e-mail. */
  isEmail: boolean;
  textColor?: Color;
  sendOnOpen?: boolean;
}

const CODE_LENGTH = 6;
const RESEND_AFTER_SECONDS = 30;

/** The last page of the sign-in. */
export function OtpVerificationPage({
  changeEntry,
  isEmail,
  textColor,
  sendOnOpen,
}: OtpVerificationPageProps) {
  const { code, name, email, countryCode, phoneNumber, updateCode } = use(LoginContext);
  const { verify, isVerifying, isInvalid, forgetMistake } = useVerification();
  const { resend, isSending } = useResend(isEmail);
  const [secondsLeft] = useCountdown(RESEND_AFTER_SECONDS);
  const enterCode = (entered: string) => {
    updateCode(entered);
    forgetMistake();
  };
  const isWaitingForSms = useSmsCode({
    isExpected: !isEmail,
    isComplete: code.length >= CODE_LENGTH,
    onCode: enterCode,
  });

  const send = useEffectEvent(resend);
  useEffect(() => {
    if (sendOnOpen) void send();
  }, [sendOnOpen]);

  const greeting = name ? `Hey ${name}!` : 'Hey!';

  return (
    <OtpPage
      title={`${greeting} Let’s verify your ${isEmail ? 'email' : 'number'}`}
      sentText={`Enter the ${isEmail ? 'security code' : 'OTP'} we have sent to`}
      recipient={isEmail ? email : `${countryCode} ${phoneNumber}`}
      changeRecipient={changeEntry}
      code={code}
      isInvalid={isInvalid}
      onCodeChange={enterCode}
      onSubmit={() => void verify()}
      secondsLeft={secondsLeft}
      isResending={isSending}
      onResend={() => {
        forgetMistake();
        void resend();
      }}
      textColor={textColor}
    >
      {isWaitingForSms ? (
        <WaitingBox />
      ) : (
        <SubmitButton text="Verify" loading={isVerifying} onPress={() => void verify()} />
      )}
    </OtpPage>
  );
}

function WaitingBox() {
  return (
    <Row
      role="status"
      alignItems="center"
      justifyContent="center"
      height={48}
      borderRadius={8}
      backgroundColor="neutral009"
    >
      <Box width={48} height={48}>
        <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
      </Box>
      <Text fontSize={15} color="textSecondary">
        Hang tight! Fetching OTP for you
      </Text>
    </Row>
  );
}
