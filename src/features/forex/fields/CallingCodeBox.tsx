import { useState } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { CountryCodePicker } from '#/ui/common/phone/CountryCodePicker';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface CallingCodeBoxProps {
  /** Such as "+91". */
  callingCode: string;
  onSelect: (callingCode: string) => void;
}

export function CallingCodeBox({ callingCode, onSelect }: CallingCodeBoxProps) {
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <Touchable
        aria-label={`Calling code, ${callingCode}`}
        justifyContent="center"
        paddingRight={16}
        onPress={() => setIsPicking(true)}
      >
        <Text variant="heading" color={CONSTANT_black1}>
          {callingCode}
        </Text>
      </Touchable>
      <CountryCodePicker
        isVisible={isPicking}
        selectCountryCode={onSelect}
        onClose={() => setIsPicking(false)}
      />
    </>
  );
}
