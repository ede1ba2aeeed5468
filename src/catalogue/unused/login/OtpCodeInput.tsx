/*
 * Sets the shared code input in an underlined row, after an icon. The code is held by the parent,
 * and the handlers pass straight through.
 */
import { CodeInput, type CodeInputProps } from '#/ui/common/otp/CodeInput';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_compassIcon } from '#/ui/tokens/glyphNames';

import { UnderlinedRow } from './UnderlinedRow';

/**
 * With each prop optional, the field can be drawn with none: it then has an empty code and six
 * places.
 */
type OtpCodeInputProps = Partial<
  Pick<CodeInputProps, 'code' | 'pinCount' | 'onInputChange' | 'onCodeFilled'>
>;

export function OtpCodeInput({ code = '', pinCount = 6, ...handlers }: OtpCodeInputProps) {
  return (
    <UnderlinedRow>
      <FontIcon name={CONSTANT_compassIcon} size={30} color={CONSTANT_shade1} />
      <CodeInput
        {...handlers}
        code={code}
        pinCount={pinCount}
        emptyMark="-"
        boxStyle={{ width: 24, height: 48 }}
      />
    </UnderlinedRow>
  );
}
