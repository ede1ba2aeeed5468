import { useEffect, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { TextInput } from '#/ui/primitives/TextInput';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { readAmount } from './readAmount';

/** Lets the table be seen before the keyboard comes up. */
const FOCUS_DELAY = 1000;

interface AmountFieldProps {
  amount: string;
  /** A currency picker is open above the field. */
  isCovered: boolean;
  onChange: (amount: string) => void;
}

export function AmountField({ amount, isCovered, onChange }: AmountFieldProps) {
  const field = useRef<NativeTextInput>(null);

  const focus = useEffectEvent(() => {
    if (!isCovered) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <TextInput
      ref={field}
      aria-label="Amount"
      keyboardType="numeric"
      // Keeps the cursor behind a lone 0, since a digit typed in front of it would count ten times.
      selection={amount === '0' ? { start: 1, end: 1 } : undefined}
      maxLength={12}
      flex={1}
      height={80}
      padding={0}
      outlineWidth={0}
      fontSize={amount.length <= 5 ? 60 : 40}
      lineHeight={72}
      color={CONSTANT_black1}
      value={amount}
      onChangeText={(text) => onChange(readAmount(text, amount))}
    />
  );
}
