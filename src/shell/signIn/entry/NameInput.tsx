import { use } from 'react';

import { LoginContext } from '#/shell/signIn/LoginContext';
import { Input } from '#/ui/kit/Input';

interface NameInputProps {
  isMissing: boolean;
  autoFocus?: boolean;
  onSubmit: () => void;
}

export function NameInput({ isMissing, onSubmit, ...inputProps }: NameInputProps) {
  const { name, updateName } = use(LoginContext);
  return (
    <Input
      variant={isMissing ? 'errors' : 'default'}
      width="100%"
      placeholder="Name"
      value={name}
      onChange={updateName}
      inputProps={{ autoComplete: 'name', autoCapitalize: 'words', onSubmitEditing: onSubmit, ...inputProps }}
    />
  );
}
