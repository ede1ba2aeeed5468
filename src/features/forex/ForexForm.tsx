import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { TextInput } from 'react-native';

import { CallingCodeBox } from '#/features/forex/fields/CallingCodeBox';
import { CurrencyAmountField } from '#/features/forex/fields/CurrencyAmountField';
import { ForexInputField } from '#/features/forex/fields/ForexInputField';
import { OptionSwitchField } from '#/features/forex/fields/OptionSwitchField';
import { CONSTANT_forexProduct } from '#/foundation/constants/appConstants';
import { CONSTANT_forexText } from '#/foundation/constants/uiTexts';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { LoadProgress } from '#/ui/screen/NotLoaded';
import { CONSTANT_white, theme } from '#/ui/tokens/colors';

import { FeatureList } from './FeatureList';
import { ForexGuidesModal, type ForexGuidesModalProps } from './ForexGuidesModal';
import { ForexProviderInfo } from './ForexProviderInfo';
import { useForexForm } from './useForexForm';

const FEATURES = [
  'Competitive exchange rates',
  'Pay online through easy pay options',
  'Door delivery and pick up from nearest store',
  'Easy top up of Forex card while on trip - no worries for running out of money',
];

const PRODUCTS = [
  { label: 'Cash', value: CONSTANT_forexProduct.cash },
  { label: 'Card', value: CONSTANT_forexProduct.singleCurrencyCard },
];

interface ForexFormProps {
  guide: ForexGuidesModalProps['guide'];
  currenciesLoad: LoadProgress;
}

export const ForexForm = observer(function ForexForm({ guide, currenciesLoad }: ForexFormProps) {
  const { fields, currencies, hasError, edit, editNumber, submit } = useForexForm();
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const mobileField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);

  return (
    <Column gap={16} paddingTop={16}>
      <ForexProviderInfo />
      <FeatureList features={FEATURES} />
      <ForexInputField
        label="Name"
        placeholder="Your Name..."
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="next"
        value={fields.name}
        hasError={hasError('name')}
        onChangeText={edit('name')}
        onSubmitEditing={() => mobileField.current?.focus()}
      />
      <ForexInputField
        ref={mobileField}
        label="Mobile Number"
        placeholder="Your Phone Number..."
        keyboardType="phone-pad"
        autoComplete="tel-national"
        value={fields.mobileNumber}
        hasError={hasError('mobileNumber')}
        prefix={<CallingCodeBox callingCode={fields.callingCode} onSelect={edit('callingCode')} />}
        onChangeText={editNumber}
        onSubmitEditing={() => emailField.current?.focus()}
      />
      <ForexInputField
        ref={emailField}
        label="Email"
        placeholder="Your Email..."
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        value={fields.email}
        hasError={hasError('email')}
        onChangeText={(text) => edit('email')(text.trim())}
      />
      <Row gap={16}>
        <OptionSwitchField
          label="Product"
          options={PRODUCTS}
          selectedValue={fields.forexType}
          onSelect={edit('forexType')}
        />
        <CurrencyAmountField
          label="Amount"
          amount={fields.amount}
          currencies={currencies}
          currenciesLoad={currenciesLoad}
          selectedCurrency={fields.requiredCurrency || undefined}
          hasError={hasError('amount')}
          onSelectCurrency={edit('requiredCurrency')}
          onEdit={edit('amount')}
        />
      </Row>
      <Touchable alignSelf="flex-start" paddingVertical={8} onPress={() => setIsGuideOpen(true)}>
        <Text variant="body" color="brand">
          {CONSTANT_forexText.howMuchToCarryText}
        </Text>
      </Touchable>
      {rootStore.forexStore.isSubmitAPILoading ? (
        <ActivityIndicator
          aria-label="Sending"
          size="large"
          color={theme.colors.brand}
          style={styles.button}
        />
      ) : (
        <ActionButton
          text="Get Quote"
          textColor={CONSTANT_white}
          containerStyle={styles.button}
          action={() => void submit()}
        />
      )}
      <ForexGuidesModal guide={guide} isVisible={isGuideOpen} onClose={() => setIsGuideOpen(false)} />
    </Column>
  );
});

const styles = StyleSheet.create({ button: { width: '100%', height: 56 } });
