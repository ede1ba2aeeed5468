/*
 * Lets a visitor enter a phone number as a calling code and a national number. The contact belongs
 * to the parent; only whether the picker is open is kept here. Typing and picking both pass
 * through one reading of the number, and its result goes up through onChange.
 */
import { useState } from 'react';

import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { CampaignFormField, fieldStyles } from '#/ui/common/forms/CampaignFormField';
import { CountryCodePicker } from '#/ui/common/phone/CountryCodePicker';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { Contact } from './Contact';

interface PhoneFieldsProps {
  contact: Contact;
  /**
   * Receives only the changed fields, so the parent has to merge them into its contact.
   */
  onChange: (change: Partial<Contact>) => void;
  /**
   * Marks the code and the number together, since they are judged as one number.
   */
  error: boolean;
  disabled?: boolean;
}

/** The calling code and the number, side by side. */
export function PhoneFields({ contact, onChange, error, disabled = false }: PhoneFieldsProps) {
  const [isPicking, setIsPicking] = useState(false);
  // The text is read against the given code and may name another country, whose calling code then
  // replaces the given one. If no country is found, the given code stays.
  const change = (text: string, countryCode: string) => {
    const { nationalNumber, country } = readPhoneNumber(text, countryCode);
    onChange({ phoneNumber: nationalNumber, countryCode: country?.callingCode ?? countryCode });
  };
  // Reads the number already typed again under the new code, so that both go to the parent in a
  // single change instead of two that could overwrite each other.
  const pick = (countryCode: string) => {
    change(contact.phoneNumber, countryCode);
    setIsPicking(false);
  };

  return (
    <Row gap={12}>
      <Pressable
        role="button"
        aria-label={`Calling code ${contact.countryCode}`}
        disabled={disabled}
        flexDirection="row"
        alignItems="center"
        gap={8}
        paddingHorizontal={14}
        style={[fieldStyles.box, error && fieldStyles.error, disabled && fieldStyles.disabled]}
        onPress={() => setIsPicking(true)}
      >
        <Text variant="body" color="textInverse">
          {contact.countryCode}
        </Text>
        <Icon name="ChevronDown" width={12} fill="textInverse" />
      </Pressable>
      <CampaignFormField
        label="Phone number"
        keyboardType="number-pad"
        autoComplete="tel-national"
        value={contact.phoneNumber}
        error={error}
        disabled={disabled}
        containerStyle={{ flex: 1 }}
        onChangeText={(text) => change(text, contact.countryCode)}
      />
      <CountryCodePicker isVisible={isPicking} selectCountryCode={pick} onClose={() => setIsPicking(false)} />
    </Row>
  );
}
