import dayjs from 'dayjs';
import { useState } from 'react';

import { DateField } from '#/features/shared/passengers/fields/DateField';
import { readPhoneNumber } from '#/foundation/phone/readPhoneNumber';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CountryCodePicker } from '#/ui/common/phone/CountryCodePicker';
import { Input } from '#/ui/kit/Input';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

import type { LeadPassenger, PassengerErrors } from './LeadPassenger';

interface PassengersProps {
  passenger: LeadPassenger;
  error?: PassengerErrors;
  onChange: (fields: Partial<LeadPassenger>) => void;
}

const ADULT_AGE = 18;
/** Where the calendar of the birthday opens. */
const USUAL_AGE = 30;

const birthdayAt = (age: number) => dayjs().subtract(age, 'year').format(CONSTANT_voucherDateFormat);

/** The form of a room's lead guest. */
export function Passengers({ passenger, error = {}, onChange }: PassengersProps) {
  const [isPickingCode, setIsPickingCode] = useState(false);

  const look = (name: keyof LeadPassenger) =>
    ({ animated: true, width: '100%', variant: error[name] ? 'error' : 'default' }) as const;
  const field = (name: 'firstName' | 'mobileNumber' | 'email', inputProps: TextInputProps) => ({
    ...look(name),
    value: passenger[name],
    inputProps,
    onChange: (text: string) => onChange({ [name]: text }),
  });

  const changeNumber = (text: string, callingCode: string) => {
    const { nationalNumber, country } = readPhoneNumber(text, callingCode);
    onChange({ mobileNumber: nationalNumber, countryPhoneCode: country?.callingCode ?? callingCode });
  };

  return (
    <Column gap={12}>
      <Row gap={12}>
        <SalutationSwitch
          value={passenger.salutation}
          isInvalid={error.salutation}
          onChange={(salutation) => onChange({ salutation })}
        />
        <Column flex={1}>
          <Input
            placeholder="Name"
            {...field('firstName', { autoComplete: 'name', autoCapitalize: 'words' })}
          />
        </Column>
      </Row>
      <Row gap={12}>
        <Input
          animated
          placeholder="Code"
          value={passenger.countryPhoneCode}
          width={SIDE_WIDTH}
          onPress={() => setIsPickingCode(true)}
        />
        <Column flex={1}>
          <Input
            placeholder="Phone"
            {...field('mobileNumber', { keyboardType: 'phone-pad', autoComplete: 'tel-national' })}
            onChange={(text) => changeNumber(text, passenger.countryPhoneCode)}
          />
        </Column>
      </Row>
      <Input
        placeholder="Email"
        {...field('email', { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' })}
        onChange={(text) => onChange({ email: text.trim() })}
      />
      <DateField
        screen="years"
        value={passenger.birthDay}
        displayFormat="DD/MM/YYYY"
        max={birthdayAt(ADULT_AGE)}
        opensAt={birthdayAt(USUAL_AGE)}
        inputProps={{ ...look('birthDay'), placeholder: 'Date of birth (DD/MM/YYYY)' }}
        onChange={(birthDay) => onChange({ birthDay })}
      />
      <CountryCodePicker
        isVisible={isPickingCode}
        onClose={() => setIsPickingCode(false)}
        selectCountryCode={(callingCode) => changeNumber(passenger.mobileNumber, callingCode)}
      />
    </Column>
  );
}

const SIDE_WIDTH = 96;

interface SalutationSwitchProps {
  value: string;
  isInvalid?: boolean;
  onChange: (salutation: string) => void;
}

function SalutationSwitch({ value, isInvalid, onChange }: SalutationSwitchProps) {
  return (
    <Row
      role="radiogroup"
      aria-label="Salutation"
      aria-invalid={isInvalid}
      width={SIDE_WIDTH}
      borderWidth={1}
      borderRadius={8}
      borderColor={isInvalid ? 'danger' : 'neutral009'}
      overflow="hidden"
    >
      {['Mr', 'Ms'].map((salutation) => (
        <Touchable
          key={salutation}
          role="radio"
          aria-checked={salutation === value}
          accessibilityHint={isInvalid ? 'Salutation required' : undefined}
          flex={1}
          alignItems="center"
          justifyContent="center"
          backgroundColor={salutation === value ? 'primary004' : 'neutral009'}
          onPress={() => onChange(salutation)}
        >
          <Text variant="body" color={salutation === value ? 'textInverse' : 'textSecondary'}>
            {salutation}
          </Text>
        </Touchable>
      ))}
    </Row>
  );
}
