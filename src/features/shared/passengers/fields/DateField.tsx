import { useState } from 'react';

import { DatePicker, type DatePickerProps } from '#/ui/kit/DatePicker';

/** A date that a saved contact or a scanned passport can fill in too. Only then is its picker drawn anew. */
export function DateField({ value, onChange, ...props }: DatePickerProps) {
  const [shown, setShown] = useState({ value, turn: 0 });
  if (shown.value !== value) setShown({ value, turn: shown.turn + 1 });

  return (
    <DatePicker
      key={shown.turn}
      {...props}
      value={value}
      onChange={(date) => {
        setShown({ ...shown, value: date });
        onChange?.(date);
      }}
    />
  );
}
