import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { FadeInRows } from '#/shell/signIn/motion/FadeInRows';
import { OtpInput } from '#/ui/common/otp/OtpInput';
import { Column } from '#/ui/primitives/Column';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_loginLogo } from '#/ui/tokens/images';

import { RecipientLine } from './RecipientLine';
import { ResendOtp } from './ResendOtp';

interface OtpPageProps {
  title: string;
  /** Stands before the recipient. */
  sentText: string;
  /** The number or address that got the password. */
  recipient: string;
  changeRecipient: () => void;

  code: string;
  isInvalid: boolean;
  onCodeChange: (code: string) => void;
  onSubmit: () => void;

  /** The seconds until a new password can be requested. */
  secondsLeft: number;
  isResending: boolean;
  onResend: () => void;

  textColor?: Color;
  /** The button, or what stands in for it. */
  children: ReactNode;
}

/** Asks for the one-time password that has been sent. */
export function OtpPage({ textColor, children, ...props }: OtpPageProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <FadeInRows
        animate
        top={
          <>
            <Picture source={CONSTANT_loginLogo()} accessibilityLabel="" style={styles.logo} />
            <Text
              role="heading"
              variant="semiBold"
              fontSize={22}
              lineHeight={28}
              numberOfLines={2}
              color={textColor ?? 'neutral007'}
            >
              {props.title}
            </Text>
            <RecipientLine
              text={props.sentText}
              recipient={props.recipient}
              color={textColor}
              onPress={props.changeRecipient}
            />
          </>
        }
        bottom={
          <Column gap={24} marginTop={32}>
            <OtpInput
              code={props.code}
              invalidOtp={props.isInvalid}
              onInputChange={props.onCodeChange}
              onSubmitEditing={props.onSubmit}
            />
            <ResendOtp
              secondsLeft={props.secondsLeft}
              isSending={props.isResending}
              color={textColor}
              onPress={props.onResend}
            />
            {children}
          </Column>
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24 },
  logo: { width: 80, height: 80, marginBottom: 24 },
});
