import { useState } from 'react';

import type { PassengerFormProps } from '#/features/shared/passengers/PassengerFormProps';
import { Input } from '#/ui/kit/Input';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { fieldLook } from './fieldLook';
import { FormLink } from './FormLink';
import { FormSheet } from './FormSheet';

export function SurnameField({ passenger, errors, onChange }: Omit<PassengerFormProps, 'place'>) {
  const [isConfirming, setIsConfirming] = useState(false);
  const { lastName, lastNameAvailable } = passenger;
  const close = () => setIsConfirming(false);

  function confirm() {
    onChange({ lastName: '', lastNameAvailable: false });
    close();
  }

  return (
    <Row alignItems="center">
      <Input
        {...fieldLook(errors.lastName)}
        placeholder={lastNameAvailable ? 'Enter your Surname' : 'No surname'}
        inputProps={{ autoCapitalize: 'words', autoCorrect: false }}
        value={lastName}
        onChange={(text) => onChange({ lastName: text })}
      />
      <Row position="absolute" right={16}>
        {!lastNameAvailable ? (
          <CloseButton aria-label="Clear No surname" onPress={() => onChange({ lastNameAvailable: true })} />
        ) : (
          !lastName && <FormLink text="No surname?" onPress={() => setIsConfirming(true)} />
        )}
      </Row>
      <FormSheet title="Confirm 'No Surname'" height={300} visible={isConfirming} onClose={close}>
        <Text variant="body" flexGrow={1} padding={20} color="textSecondary">
          {
            "There's no standard method airlines follow for 'No Surname' cases. All you need to do is confirm the fact and we'll handle it for you."
          }
        </Text>
        <Row gap={12} padding={20}>
          <Button variant="outline" text="Cancel" flex={1} height={48} onPress={close} />
          <Button text="Confirm" flex={1} height={48} onPress={confirm} />
        </Row>
      </FormSheet>
    </Row>
  );
}
