/*
 * Styles CodeInput as a row of bordered boxes, and colours them by whether the code was rejected.
 * The code itself stays with the caller, which gets changes through onInputChange.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { theme } from '#/ui/tokens/colors';

import { CodeInput, type CodeInputProps } from './CodeInput';

export interface OtpInputProps extends Pick<CodeInputProps, 'onInputChange' | 'onSubmitEditing'> {
  code?: string;
  /** The code was wrong, or is missing. */
  invalidOtp?: boolean;
  pinCount?: number;
  otpBoxStyle?: StyleProp<ViewStyle>;
}

/** The boxes for a one-time password. */
export function OtpInput({
  code = '',
  invalidOtp = false,
  pinCount = 6,
  otpBoxStyle,
  ...props
}: OtpInputProps) {
  // Later styles win, so otpBoxStyle can override even the invalid colours. CodeInput puts the
  // current box's style last of all, hence it is left out for an invalid code: its border would
  // replace the red one.
  return (
    <CodeInput
      {...props}
      autoFocus
      code={code}
      pinCount={pinCount}
      boxStyle={[box, invalidOtp && invalidBox, otpBoxStyle]}
      currentBoxStyle={!invalidOtp && currentBox}
    />
  );
}

const { neutral001, neutral003, primary003, red001, red002 } = theme.colors;

const box: ViewStyle = {
  flexShrink: 1,
  width: 48,
  height: 48,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: neutral003,
  backgroundColor: neutral001,
};
const currentBox: ViewStyle = { borderColor: primary003 };
const invalidBox: ViewStyle = { borderColor: red002, backgroundColor: red001 };
