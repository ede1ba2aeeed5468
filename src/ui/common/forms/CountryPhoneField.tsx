/*
 * Puts a pressable country code in front of an underlined text field, by passing a button as the
 * field's `prefix`; choosing another code is left to the caller.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { TextInputField, type TextInputFieldProps } from '#/ui/common/forms/TextInputField';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface CountryPhoneFieldProps extends Omit<TextInputFieldProps, 'prefix'> {
  /** With its plus sign. */
  countryCode: string;
  countryCodeEmoji?: string;
  onCountryCodeClick?: () => void;
}

/** Other props are those of `TextInputField`. */
export function CountryPhoneField({
  countryCode,
  countryCodeEmoji = '',
  onCountryCodeClick,
  ...props
}: CountryPhoneFieldProps) {
  // The spoken name leaves out the emoji: for +44 it is "Country code +44".
  const codeButton = (
    <Touchable
      aria-label={`Country code ${countryCode}`}
      justifyContent="center"
      minHeight={44}
      onPress={onCountryCodeClick}
    >
      <Text color={CONSTANT_black1}>{`${countryCodeEmoji} ${countryCode}`}</Text>
    </Touchable>
  );
  return <TextInputField {...props} prefix={codeButton} />;
}
