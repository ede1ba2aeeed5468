import { useState } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { clamp } from '#/foundation/utils/clamp';
import { toastBottom } from '#/foundation/utils/toasts';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

import { coinKindOf } from './coins';
import { toastCallSupport } from './toastCallSupport';

interface CoinCreditPickerProps {
  canUse: number;
  isDomestic?: boolean;
  /** Rejects when the coins were not redeemed. */
  onApplyCredit: (coins: number) => Promise<unknown>;
}

const STEP = 100;

export function CoinCreditPicker({ canUse, isDomestic, onApplyCredit }: CoinCreditPickerProps) {
  const [coins, setCoins] = useState(canUse);
  const kind = coinKindOf(isDomestic);

  function change(wanted: number) {
    if (wanted > canUse) toastBottom(`Max credits applied can’t be more than ${canUse} coins`);
    setCoins(clamp(wanted, 0, canUse));
  }

  const [apply, isApplying] = useSubmit(async () => {
    if (coins <= 0) toastBottom('Minimum credit should be more than 0');
    else if (coins > canUse) toastBottom('Max credits applied can’t be more than total cost');
    else await onApplyCredit(coins).catch(toastCallSupport);
  });

  return (
    <Column alignItems="center" gap={4} padding={24}>
      <Text role="heading" variant="heading" textAlign="center" color="textPrimary">
        {`You can use upto ${canUse} ${kind} coins`}
      </Text>
      <Text variant="small" textAlign="center" color="textMuted">
        {`Only ${kind} coins can be used for ${kind} trips`}
      </Text>
      <Row alignItems="center" gap={20} marginTop={28}>
        <Button {...stepButton} icon="Minus" aria-label="Fewer coins" onPress={() => change(coins - STEP)} />
        <TextInput
          aria-label="Coins to use"
          inputMode="numeric"
          value={String(coins)}
          onChangeText={(text) => change(parseInt(text, 10) || 0)}
          width={120}
          height={56}
          borderBottomWidth={1}
          borderColor="outline"
          fontSize={32}
          lineHeight={40}
          textAlign="center"
        />
        <Button {...stepButton} icon="Plus" aria-label="More coins" onPress={() => change(coins + STEP)} />
      </Row>
      <Text color="textMuted">coins</Text>
      <Text variant="smallStrong" marginVertical={24} color="yellow004">
        1 coin = 1 Rupee
      </Text>
      <Button
        text="Apply"
        aria-label="Apply coins"
        loading={isApplying}
        loadingText="Applying"
        alignSelf="stretch"
        height={48}
        onPress={() => void apply()}
      />
    </Column>
  );
}

const stepButton = { variant: 'outline', width: 40, paddingHorizontal: 0, borderRadius: 20 } as const;
