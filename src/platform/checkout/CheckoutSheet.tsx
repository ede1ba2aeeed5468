/*
 * Draws one checkout as a sheet at the bottom of the screen: a header with the price, then either
 * a spinner or the choices. Its own state is only whether a payment is under way; the checkout
 * itself lives in the checkout module. A choice to pay or decline passes through submit to
 * submitPayment, while closing goes straight to closeCheckout. The sheet doesn't hide itself: once
 * the module has ended the checkout, CheckoutHost stops rendering it.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { Modal } from '#/platform/display/Modal';

import { canTakePayments, closeCheckout, submitPayment, type CheckoutOptions } from './checkout';

export function CheckoutSheet({ options }: { options: CheckoutOptions }) {
  const [isPaying, setIsPaying] = useState(false);
  const { name, description, amount = 0, currency = 'INR' } = options;
  // The amount counts hundredths, so 10000000 without a currency becomes "INR 1,00,000", and in
  // USD "USD 100,000". Trailing zeros are dropped: 1050 reads "INR 10.5".
  const price = `${currency} ${(amount / 100).toLocaleString(currency === 'INR' ? 'en-IN' : 'en-US')}`;

  function submit(answer: 'accept' | 'decline') {
    // The spinner takes the place of the buttons, so a second press can't send the payment twice.
    // Nothing sets this back, because submitPayment ends the checkout whether its request succeeds
    // or fails.
    setIsPaying(true);
    void submitPayment(answer);
  }

  // While paying, a request to close, such as the back button, is ignored, since the bank's answer
  // is still to come.
  return (
    <Modal transparent animationType="fade" onRequestClose={() => !isPaying && closeCheckout()}>
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <View style={styles.header}>
            <Text role="heading" style={styles.merchant}>
              {String(name ?? '')}
            </Text>
            <Text style={styles.description}>{String(description ?? '')}</Text>
            <Text style={styles.price}>{price}</Text>
          </View>
          <View style={styles.body}>
            {isPaying ? (
              <ActivityIndicator aria-label="Paying" size="large" color={INK} style={styles.spinner} />
            ) : (
              <>
                <Text style={styles.note}>
                  {canTakePayments()
                    ? 'This is a test checkout. No money is taken.'
                    : 'This version of the app can’t take payments. Please ask your travel consultant for a payment link.'}
                </Text>
                {canTakePayments() && (
                  <>
                    <Choice isMain label={`Pay ${price}`} onPress={() => submit('accept')} />
                    <Choice label="Let the bank decline" onPress={() => submit('decline')} />
                  </>
                )}
                <Choice label="Close checkout" onPress={closeCheckout} />
              </>
            )}
          </View>
        </View>
      </View>
    </Modal>
  );
}

function Choice({ label, isMain, onPress }: { label: string; isMain?: boolean; onPress: () => void }) {
  return (
    <Pressable role="button" style={[styles.choice, isMain && styles.mainChoice]} onPress={onPress}>
      <Text style={[styles.label, isMain && styles.mainLabel]}>{label}</Text>
    </Pressable>
  );
}

/**
 * These constants have to stand above the styles, which read them as soon as the module loads.
 */
const INK = '#1f2a44';
const SEMI_BOLD = 'SourceSansPro-SemiBold';
const REGULAR = 'SourceSansPro-Regular';

/**
 * The bottom inset is read once, at load; without metrics the sheet simply gets no padding there.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#00000077' },
  sheet: {
    paddingBottom: initialWindowMetrics?.insets.bottom,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  header: { padding: 20, backgroundColor: INK },
  merchant: { fontFamily: SEMI_BOLD, fontSize: 18, lineHeight: 24, color: '#fff' },
  description: { fontFamily: REGULAR, fontSize: 14, lineHeight: 20, color: '#c9d0e3' },
  price: { marginTop: 12, fontFamily: SEMI_BOLD, fontSize: 28, lineHeight: 34, color: '#fff' },
  body: { gap: 12, padding: 20 },
  spinner: { height: 200 },
  note: { fontFamily: REGULAR, fontSize: 15, lineHeight: 20, color: '#55605d' },
  choice: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderWidth: 1,
    borderColor: '#d5d9e3',
    borderRadius: 8,
  },
  mainChoice: { borderColor: INK, backgroundColor: INK },
  label: { fontFamily: SEMI_BOLD, fontSize: 16, color: INK },
  mainLabel: { color: '#fff' },
});
