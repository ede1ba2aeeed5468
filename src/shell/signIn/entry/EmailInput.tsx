/*
 * Edits the address in the shared login state, trimming spaces at both ends on every change.
 */
import { use } from 'react';

import { isValidEmail } from '#/foundation/utils/isValidEmail';
import { LoginContext } from '#/shell/signIn/LoginContext';
import { Input } from '#/ui/kit/Input';

interface EmailInputProps {
  /** Marks an address that can't be right. */
  isChecked: boolean;
  autoFocus?: boolean;
  editable?: boolean;
  onSubmit: () => void;
}

/**
 * `autoFocus` and `editable` travel in the rest props to the inner text input.
 */
export function EmailInput({ isChecked, onSubmit, ...inputProps }: EmailInputProps) {
  const { email, updateEmail } = use(LoginContext);
  // Validity is worked out on each render, so the error mark goes as soon as the address is
  // corrected.
  return (
    <Input
      variant={isChecked && !isValidEmail(email) ? 'errors' : 'default'}
      width="100%"
      placeholder="Email ID"
      value={email}
      onChange={(text: string) => updateEmail(text.trim())}
      inputProps={{
        inputMode: 'email',
        autoComplete: 'email',
        autoCapitalize: 'none',
        onSubmitEditing: onSubmit,
        ...inputProps,
      }}
    />
  );
}
