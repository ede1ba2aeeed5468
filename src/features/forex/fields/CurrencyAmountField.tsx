import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { CurrencySelectorModal } from '#/ui/common/modals/CurrencySelectorModal';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import type { LoadProgress } from '#/ui/screen/NotLoaded';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade2, CONSTANT_thirdColor } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

import { FieldLabel } from './FieldLabel';

interface CurrencyAmountFieldProps {
  label: string;
  amount: string;
  currencies: readonly string[];
  currenciesLoad?: LoadProgress;
  selectedCurrency?: string;
  hasError: boolean;
  onSelectCurrency: (code: string) => void;
  onEdit: (amount: string) => void;
}

export function CurrencyAmountField({
  label,
  amount,
  currencies,
  currenciesLoad,
  selectedCurrency = 'INR',
  hasError,
  onSelectCurrency,
  onEdit,
}: CurrencyAmountFieldProps) {
  const [isPicking, setIsPicking] = useState(false);
  const borderColor = hasError ? CONSTANT_thirdColor : CONSTANT_shade2;

  return (
    <Column>
      <FieldLabel label={label} />
      <Row height={48} borderRadius={5} borderWidth={StyleSheet.hairlineWidth} borderColor={borderColor}>
        <Touchable
          aria-label={`Currency, ${selectedCurrency}`}
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap={4}
          width={60}
          borderRightWidth={StyleSheet.hairlineWidth}
          borderColor={borderColor}
          onPress={() => setIsPicking(true)}
        >
          <Text variant="body" color={CONSTANT_black1}>
            {selectedCurrency}
          </Text>
          <FontIcon name={CONSTANT_arrowDown} size={8} color={CONSTANT_black2} />
        </Touchable>
        <TextInput
          aria-label={label}
          aria-invalid={hasError}
          placeholder="99"
          placeholderTextColor="textDisabled"
          keyboardType="numeric"
          width={72}
          paddingHorizontal={8}
          fontSize={15}
          color={CONSTANT_black1}
          value={amount}
          onChangeText={onEdit}
        />
      </Row>
      <CurrencySelectorModal
        title="Required Currency"
        isVisible={isPicking}
        currenciesList={currencies}
        load={currenciesLoad}
        selectCurrency={onSelectCurrency}
        onClose={() => setIsPicking(false)}
      />
    </Column>
  );
}
