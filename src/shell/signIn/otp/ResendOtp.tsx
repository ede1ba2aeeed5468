/*
 * Shows a text button that is locked and half transparent while the countdown runs or a password
 * is being sent, and calls `onPress` otherwise.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

interface ResendOtpProps {
  /** The seconds until a new password can be requested. */
  secondsLeft: number;
  isSending: boolean;
  onPress: () => void;
  /**
   * Takes the place of both default colors, the one while counting and the one after.
   */
  color?: Color;
}

export function ResendOtp({ secondsLeft, isSending, onPress, color }: ResendOtpProps) {
  // With 12 seconds left the text is "Resend OTP in 12 sec"; at 0 the number goes and the text
  // turns semi-bold.
  const isCounting = secondsLeft > 0;
  return (
    <Touchable
      alignSelf="flex-start"
      disabled={isCounting || isSending}
      opacity={isCounting || isSending ? 0.5 : 1}
      onPress={onPress}
    >
      <Text
        variant={isCounting ? 'default' : 'semiBold'}
        fontSize={15}
        lineHeight={20}
        color={color ?? (isCounting ? 'neutral006' : 'primary003')}
      >
        {isCounting ? `Resend OTP in ${secondsLeft} sec` : 'Resend OTP '}
      </Text>
    </Touchable>
  );
}
