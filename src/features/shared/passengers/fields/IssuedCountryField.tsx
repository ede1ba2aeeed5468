import { useState } from 'react';

import { countries } from '#/foundation/phone/countries';
import { hideKeyboard } from '#/platform/display/keyboard';
import { Input } from '#/ui/kit/Input';

import { fieldLook } from './fieldLook';
import { FormSheet } from './FormSheet';
import { RadioList } from './RadioList';

interface IssuedCountryFieldProps {
  /** The country's ISO 3166-1 alpha-2 code. */
  code: string;
  hasError?: boolean;
  onChange: (code: string) => void;
}

const indiaFirst = [
  ...countries.filter(({ alpha2 }) => alpha2 === 'IN'),
  ...countries.filter(({ alpha2 }) => alpha2 !== 'IN'),
];

export function IssuedCountryField({ code, hasError, onChange }: IssuedCountryFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Input
        {...fieldLook(hasError)}
        placeholder="Issued Country"
        value={countries.find(({ alpha2 }) => alpha2 === code)?.name ?? code}
        onPress={() => {
          hideKeyboard();
          setIsOpen(true);
        }}
      />
      <FormSheet
        title="Passport Issued Country"
        height={500}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      >
        <RadioList
          items={indiaFirst}
          labelOf={({ name }) => name}
          isSelected={({ alpha2 }) => alpha2 === code}
          onSelect={({ alpha2 }) => {
            onChange(alpha2);
            setIsOpen(false);
          }}
        />
      </FormSheet>
    </>
  );
}
