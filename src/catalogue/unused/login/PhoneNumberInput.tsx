/*
 * Joins a country button, a phone field and a place for a loading animation in one underlined row,
 * and opens a country picker from the button. The number and the country belong to the parent: a
 * choice is reported upwards and shows only when it comes back as props. Whether the picker is
 * open is the only state kept here.
 */
import { useState } from 'react';

import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CountryCodePicker } from '#/ui/common/phone/CountryCodePicker';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import { UnderlinedRow } from './UnderlinedRow';

/**
 * `value` is left out because `phoneNumber` takes its place.
 */
interface PhoneNumberInputProps extends Omit<TextInputProps, 'value'> {
  phoneNumber?: string;
  countryCode?: string;
  /** The flag of the country. */
  emoji?: string;
  isLoading?: boolean;
  hasError?: boolean;
  /**
   * The flag is the chosen country's emoji, meant to come back as `emoji`.
   */
  onCountryCodeChange: (callingCode: string, flag: string) => void;
}

export function PhoneNumberInput({
  phoneNumber = '',
  countryCode = '',
  emoji = '🇮🇳',
  isLoading = false,
  hasError,
  onCountryCodeChange,
  ...inputProps
}: PhoneNumberInputProps) {
  // Choosing a country only reports it; this turns false through the picker's `onClose` alone.
  const [isPicking, setIsPicking] = useState(false);
  // The caller's props come after the keyboard and size defaults but before `value`, so they can
  // change the former and never the number. The 48 by 48 box stays when nothing is loading, so the
  // input keeps its width.
  return (
    <UnderlinedRow hasError={hasError}>
      <Touchable onPress={() => setIsPicking(true)}>
        <Text fontSize={17}>{`${emoji} ${countryCode}`}</Text>
      </Touchable>
      <TextInput
        inputMode="tel"
        returnKeyType="done"
        flex={1}
        height={48}
        fontSize={17}
        outlineWidth={0}
        {...inputProps}
        value={phoneNumber}
      />
      <Box width={48} height={48}>
        {isLoading && <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />}
      </Box>
      <CountryCodePicker
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        selectCountryCode={(callingCode, country) => onCountryCodeChange(callingCode, country.emoji)}
      />
    </UnderlinedRow>
  );
}
