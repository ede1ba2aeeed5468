import { useState } from 'react';

interface FieldContent {
  value?: string;
  /** What other texts the box holds */
  otherTexts: (string | undefined)[];
  shiftPlaceholderOnFocus: boolean;
}

/** Knows whether a box has the focus, and whether its placeholder has risen. */
export function useFieldState({ value, otherTexts, shiftPlaceholderOnFocus }: FieldContent) {
  const [isFocused, setIsFocused] = useState(false);
  const [typed, setTyped] = useState('');
  const isFilled = [value ?? typed, ...otherTexts].some(Boolean);

  const [isRaised, setIsRaised] = useState(isFilled);
  // A text that is taken away from outside leaves the placeholder up until the field loses the focus.
  if (isFilled && !isRaised) setIsRaised(true);

  return {
    isFocused,
    isRaised,
    setTyped,
    noteFocus() {
      setIsFocused(true);
      if (shiftPlaceholderOnFocus) setIsRaised(true);
    },
    noteBlur() {
      setIsFocused(false);
      if (isRaised && !isFilled) setIsRaised(false);
    },
  };
}
