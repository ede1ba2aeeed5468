import { useState } from 'react';

import { RefusalError } from '#/foundation/api/expectSuccess';
import { useSubmit } from '#/foundation/api/useSubmit';
import { toastBottom } from '#/foundation/utils/toasts';
import { hideKeyboard } from '#/platform/display/keyboard';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';

import { UNABLE_TO_APPLY } from './requests';

interface CouponCodeEntryProps {
  /** Rejects with a `RefusalError` when the code was refused. Any other failure says nothing about the code. */
  onApplyCoupon: (code: string) => Promise<unknown>;
}

export function CouponCodeEntry({ onApplyCoupon }: CouponCodeEntryProps) {
  const [code, setCode] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);

  function refuse() {
    toastBottom('Entered coupon is invalid. Please recheck.');
    setIsInvalid(true);
  }

  const [apply, isApplying] = useSubmit(async () => {
    if (!code) return refuse();
    hideKeyboard();
    await onApplyCoupon(code).catch((error: unknown) => {
      if (error instanceof RefusalError) refuse();
      else toastBottom(`${UNABLE_TO_APPLY}. Please check your internet connection.`);
    });
  });

  return (
    <Row gap={12}>
      <TextInput
        placeholder="Enter coupon code"
        aria-invalid={isInvalid}
        autoCapitalize="characters"
        autoCorrect={false}
        value={code}
        onChangeText={(text) => {
          setCode(text);
          setIsInvalid(false);
        }}
        onSubmitEditing={() => void apply()}
        flex={1}
        height={48}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={8}
        borderColor={isInvalid ? 'danger' : 'outline'}
        backgroundColor="surface"
      />
      <Button
        text="Apply"
        loading={isApplying}
        loadingText="Applying"
        height={48}
        onPress={() => void apply()}
      />
    </Row>
  );
}
