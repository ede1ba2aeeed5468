/*
 * Shows a table of ready amounts until something is typed, and then the converted amount in its
 * place. `useCurrencyPair` holds the two currencies and does the converting, while the screen
 * keeps the typed text and which side's picker is open. The rates and currencies live in
 * `appState`; the load only fills them, and `observer` redraws the screen when they change. The
 * typed text passes through `toNumber` before it is converted.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { hideKeyboard } from '#/platform/display/keyboard';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { DismissKeyboardView } from '#/ui/common/forms/DismissKeyboardView';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { CurrencySelectorModal } from '#/ui/common/modals/CurrencySelectorModal';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black1, CONSTANT_firstColorBackground, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_swapVertIcon } from '#/ui/tokens/glyphNames';

import { AmountField } from './AmountField';
import { ConversionRow } from './ConversionRow';
import { ConvertedAmount } from './ConvertedAmount';
import { CurrencyButton } from './CurrencyButton';
import { toNumber } from './readAmount';
import { useCurrencyPair, type Side } from './useCurrencyPair';

/**
 * Each goes through `convert` on every render, so the table follows a swap or another currency at
 * once.
 */
const READY_AMOUNTS = [5, 10, 100, 1000, 2500];

/** Converts between the currencies of the selected trip and the rupee. */
export const CurrencyConverterScreen = observer(function CurrencyConverterScreen({
  navigation,
}: ScreenProps) {
  const { appState, itineraries } = rootStore;
  const { from, to, convert, choose, swap } = useCurrencyPair();
  // Kept as text, not as a number, or a half-typed "2." would lose its point.
  const [amount, setAmount] = useState('0');
  // Closing changes `isOpen` alone. The side stays, so a choice lands on the right currency
  // whether the modal reports it before or after it closes.
  const [picker, setPicker] = useState<{ side: Side; isOpen: boolean }>({ side: 'from', isOpen: false });
  // Compares the text, not its value: "0" is the empty field, while "0." is already an amount and
  // shows 0.00.
  const hasAmount = amount !== '0';

  // The results of both calls go unused here, as the screen reads them from the store. The
  // selected trip is a dependency because the currencies offered depend on it.
  const load = useLoad(
    ({ signal }) => Promise.all([appState.getConversionRates(), appState.loadCurrencies({ signal })]),
    [itineraries.selectedItineraryId],
  );

  // Analytics call the `from` side native and the `to` side foreign, whichever currencies they
  // hold at the time.
  const openPicker = (side: Side) => {
    const { event, click } = analyticsEvents.CurrencyConverter;
    recordEvent(event, { click: side === 'from' ? click.changeNative : click.changeForeign });
    setPicker({ side, isOpen: true });
  };
  const goBack = () => {
    hideKeyboard();
    navigation.goBack();
  };

  // `Loaded` goes by the rates in the store: `data` is the list of their keys, and `hasFailed` is
  // true whenever nothing is loading. A load that ends without a single rate therefore counts as
  // failed and offers another try, while rates that are there are shown even though the flag is
  // set. The modal gets `load` only while there are no currencies to list.
  return (
    <Screen
      avoidKeyboard
      header={renderStackHeader({ headerText: 'Currency Calculator', leftAction: goBack })}
    >
      <LoadingLine isVisible={appState.isConversionLoading} />
      <Loaded load={{ ...load, data: Object.keys(appState.conversionRates), hasFailed: !load.isLoading }}>
        {() => (
          <>
            <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingVertical: 8 }}>
              {!hasAmount &&
                READY_AMOUNTS.map((ready) => (
                  <ConversionRow
                    key={ready}
                    native={`${ready} ${from}`}
                    foreign={`${convert(ready)} ${to}`}
                  />
                ))}
            </ScrollView>
            <DismissKeyboardView>
              <Row {...band}>
                {hasAmount ? (
                  <ConvertedAmount text={convert(toNumber(amount))} />
                ) : (
                  <Column flex={1}>
                    <Text variant="small" color="textMuted">
                      Today&apos;s Conversion Rate
                    </Text>
                    <Text
                      variant="title"
                      color={CONSTANT_black1}
                    >{`1.00 ${from} = ${convert(1)} ${to}`}</Text>
                  </Column>
                )}
                <CurrencyButton label="Convert to" code={to} onPress={() => openPicker('to')} />
              </Row>
              <Row {...band} backgroundColor={CONSTANT_firstColorBackground}>
                <AmountField amount={amount} isCovered={picker.isOpen} onChange={setAmount} />
                <CurrencyButton label="Convert from" code={from} onPress={() => openPicker('from')} />
              </Row>
              <Touchable {...swapButton} aria-label="Swap currencies" onPress={swap}>
                <FontIcon name={CONSTANT_swapVertIcon} size={24} color={CONSTANT_white} />
              </Touchable>
            </DismissKeyboardView>
          </>
        )}
      </Loaded>
      <CurrencySelectorModal
        isVisible={picker.isOpen}
        currenciesList={appState.currencies}
        load={appState.currencies.length === 0 ? load : undefined}
        takenCurrency={picker.side === 'from' ? to : from}
        selectCurrency={(code) => choose(picker.side, code)}
        onClose={() => setPicker({ ...picker, isOpen: false })}
      />
    </Screen>
  );
});

/**
 * Both bands need this same height, since the swap button is placed by it.
 */
const band = { alignItems: 'center', height: 80, paddingLeft: 24 } as const;

/**
 * The button reaches from 60 to 100 above the bottom, so its centre lies at 80, on the line
 * between the two bands. Another band height needs another `bottom`.
 */
const swapButton = {
  position: 'absolute',
  right: 24,
  bottom: 60,
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  borderRadius: 20,
  backgroundColor: 'brand',
} as const;
