import { use, useState } from 'react';

import { LoginContext } from '#/shell/signIn/LoginContext';
import { Input } from '#/ui/kit/Input';

interface NameInputProps {
  isMissing: boolean;
  autoFocus?: boolean;
  onSubmit: () => void;
}

export function NameInput({ isMissing, onSubmit, ...inputProps }: NameInputProps) {
  const { name, updateName } = use(LoginContext);
  const [typed, setTyped] = useState(name);

  // Keyboards add a blank, which belongs to no name.
  function change(text: string) {
    setTyped(text);
    updateName(text.trim());
  }

  return (
    <Input
      variant={isMissing ? 'errors' : 'default'}
      width="100%"
      placeholder="Name"
      value={typed}
      onChange={change}
      inputProps={{ autoComplete: 'name', autoCapitalize: 'words', onSubmitEditing: onSubmit, ...inputProps }}
    />
  );
}
