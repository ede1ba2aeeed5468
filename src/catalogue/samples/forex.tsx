/*
 * Collects the samples of the currency exchange widgets into one group, keyed by component name
 * and then by sample title. The feature list is drawn from fixed texts, while the fields are
 * controlled: each sample component keeps the value in state and passes it back with its setter.
 * Every record goes through padded(), which renders the samples as components, so those with hooks
 * are passed by reference rather than called.
 */
import { useState } from 'react';

import type { SampleGroup } from '#/catalogue/stories';
import { FeatureList } from '#/features/forex/FeatureList';
import { CallingCodeBox } from '#/features/forex/fields/CallingCodeBox';
import { CurrencyAmountField } from '#/features/forex/fields/CurrencyAmountField';
import { ForexInputField } from '#/features/forex/fields/ForexInputField';
import { OptionSwitchField } from '#/features/forex/fields/OptionSwitchField';
import { ForexProviderInfo } from '#/features/forex/ForexProviderInfo';
import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';

import { padded } from './frames';

const short = 'Delivered to your door';
const long =
  'One card holds up to sixteen currencies, at rates that are locked when you load it, and can be topped up from anywhere in the world';
/**
 * The order puts a short line before a long one, after a long one and next to another short one,
 * and ends with two long ones, so the spacing between items can be compared in each case.
 */
const features = [short, long, short, short, long, long];
/**
 * Six options whose labels alternate between Cash and Card. Since the labels repeat, just the
 * values '0' to '5' tell the options apart.
 */
const products = Array.from({ length: 6 }, (_, index) => ({
  label: index % 2 === 0 ? 'Cash' : 'Card',
  value: String(index),
}));

/**
 * Halves the window's width, so a window of 400 leaves 200 for the list and the long texts have
 * less room before they wrap.
 */
function NarrowFeatures() {
  const { width } = useWindowSize();
  return (
    <Box width={width / 2}>
      <FeatureList features={features} />
    </Box>
  );
}

function ForexNameFieldSample() {
  const [name, setName] = useState('');
  return (
    <ForexInputField
      label="Name"
      placeholder="Your Name..."
      hasError={false}
      value={name}
      onChangeText={setName}
    />
  );
}

function ForexMobileFieldSample() {
  const [number, setNumber] = useState('');
  // Kept apart from the number, so choosing another calling code leaves the typed digits as they
  // are.
  const [callingCode, setCallingCode] = useState('+91');
  return (
    <ForexInputField
      label="Mobile Number"
      placeholder="Your Number..."
      keyboardType="phone-pad"
      hasError={false}
      prefix={<CallingCodeBox callingCode={callingCode} onSelect={setCallingCode} />}
      value={number}
      onChangeText={setNumber}
    />
  );
}

function ForexSwitchFieldSample() {
  // A string, because the product values are made with String(index); the number 0 would not equal
  // any of them. '0' is the first option, Cash.
  const [product, setProduct] = useState('0');
  return (
    <OptionSwitchField label="Product" options={products} selectedValue={product} onSelect={setProduct} />
  );
}

function ForexAmountFieldSample() {
  const [amount, setAmount] = useState('');
  // Has to be one of the currencies listed below, so that the field starts with a choice it
  // offers.
  const [currency, setCurrency] = useState('INR');
  return (
    <CurrencyAmountField
      label="Amount"
      currencies={['NZD', 'EUR', 'USD', 'INR', 'AUD']}
      hasError={false}
      amount={amount}
      selectedCurrency={currency}
      onEdit={setAmount}
      onSelectCurrency={setCurrency}
    />
  );
}

export const forexSamples: SampleGroup = {
  ForexProviderInfo: padded({ 'Forex Provider Info': ForexProviderInfo }),
  FeatureList: padded({
    'Forex Feature Line Item': () => <FeatureList features={[short]} />,
    'Forex Feature Line Item multilines': () => <FeatureList features={[long]} />,
    'Forex Features List': () => <FeatureList features={features} />,
    'Forex Features List without bullet icons': () => <FeatureList features={features} hideIcon />,
    'Forex Features List highlighted': () => <FeatureList features={features} highlight />,
    'Forex Features custom line width': NarrowFeatures,
  }),
  ForexInputField: padded({
    'Forex Input field': ForexNameFieldSample,
    'Forex Mobile Input field': ForexMobileFieldSample,
  }),
  OptionSwitchField: padded({ 'Forex Switch field': ForexSwitchFieldSample }),
  CurrencyAmountField: padded({ 'Forex Amount field': ForexAmountFieldSample }),
};
