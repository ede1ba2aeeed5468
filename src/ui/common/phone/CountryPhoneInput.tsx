/*
 * Joins a calling-code button, a number field and a country picker into one input. The number and
 * its code belong to the parent: they come in as props and go back through the two callbacks,
 * while only the picker's visibility is state here. Typed text and a picked country both pass
 * through readPhoneNumber, so what goes back is the national number it reads.
 */
import { useState } from 'react';

import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Input, type InputProps } from '#/ui/kit/Input';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { CountryCodePicker } from './CountryCodePicker';

export interface CountryPhoneInputProps {
  placeholder?: string;
  /** The national number. */
  phoneNumber?: string;
  countryCode?: string;
  /** A text that begins with a calling code also changes the country, so the number comes with its code. */
  onChangeText: (phoneNumber: string, callingCode: string) => void;
  onCountryCodeChange: (callingCode: string, flag: string) => void;
  hasError?: boolean;
  /** Other settings of the text field. */
  inputProps?: InputProps['inputProps'];
}

/** A phone number with the calling code of its country. */
export function CountryPhoneInput({
  placeholder = '',
  phoneNumber = '',
  countryCode = '',
  onChangeText,
  onCountryCodeChange,
  hasError = false,
  inputProps,
}: CountryPhoneInputProps) {
  const [isPicking, setIsPicking] = useState(false);

  // The country callback runs before the number callback, and only when the text names a country
  // with another code. Text without a recognised country is reported under the code already in
  // use.
  function changeText(text: string) {
    const { nationalNumber, country } = readPhoneNumber(text, countryCode);
    if (country && country.callingCode !== countryCode)
      onCountryCodeChange(country.callingCode, country.emoji);
    onChangeText(nationalNumber, country?.callingCode ?? countryCode);
  }

  function pickCountry(callingCode: string, flag: string) {
    onCountryCodeChange(callingCode, flag);
    // Uses the new callingCode, since the countryCode prop keeps the old one until the parent
    // renders again.
    const { nationalNumber } = readPhoneNumber(phoneNumber, callingCode);
    // Picking a country counts as an edit of the number only if the new code makes it read
    // differently.
    if (nationalNumber !== phoneNumber) onChangeText(nationalNumber, callingCode);
  }

  return (
    <Row gap={8}>
      <Touchable
        aria-label={`Country code ${countryCode}`}
        flexDirection="row"
        alignItems="center"
        gap={6}
        height={56}
        paddingHorizontal={16}
        borderRadius={8}
        backgroundColor="neutral009"
        onPress={() => setIsPicking(true)}
      >
        <Text fontSize={15} color="textPrimary">
          {countryCode}
        </Text>
        <Icon name="ChevronDown" width={10} fill="neutral006" />
      </Touchable>
      <Input
        variant={hasError ? 'errors' : 'default'}
        width="auto"
        flex={1}
        placeholder={placeholder}
        value={phoneNumber}
        onChange={changeText}
        inputProps={{ inputMode: 'tel', autoComplete: 'tel-national', returnKeyType: 'done', ...inputProps }}
      />
      <CountryCodePicker
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        selectCountryCode={(callingCode, { emoji }) => pickCountry(callingCode, emoji)}
      />
    </Row>
  );
}
