/*
 * The traveller sees the total cost, chooses between the next instalment and paying everything,
 * and starts the payment. The itinerary and its price come from the booking context; the list of
 * options, the notice of what is paid and the footer are derived from them on each render, and the
 * chosen key is the only state kept here. A press on the button runs pay, which hands the order to
 * useStartPayment together with what the result screen needs. Coming back to the screen loads the
 * live price again, and the derived values follow.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useItineraryBookingContext } from '#/features/booking/bookingFlow';
import { describePaid, listPayments } from '#/features/booking/describePaid';
import { describeLivePrice } from '#/features/booking/livePrice/describeLivePrice';
import { LivePriceGate } from '#/features/booking/LivePriceGate';
import { mergeInstalments } from '#/features/booking/requests';
import { TripSummaryCard } from '#/features/booking/TripSummaryCard';
import { PaidNotice } from '#/features/shared/payment/PaidNotice';
import { useStartPayment } from '#/features/shared/payment/useStartPayment';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { SCREEN_ITINERARY_PAYMENT_DETAILS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { PaymentOption } from '#/stores/records/Itinerary';
import { Header } from '#/ui/common/headers/Header';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_paymentTrustImg } from '#/ui/tokens/images';
import { Lock } from '#/ui/tokens/vectorIcons';

import { listPaymentOptions, MANUAL_TYPE } from './listPaymentOptions';
import { PaymentCategoryCard } from './PaymentCategoryCard';

const TITLE = 'Payment details';

/**
 * Identifies an option by more than its position: once an instalment is paid, the next takes its place and
 * must not count as chosen.
 */
const keyOf = ({
  paymentOptionType,
  installment,
}: Pick<PaymentOption, 'paymentOptionType' | 'installment'>) => `${paymentOptionType} ${installment}`;

export function PaymentDetailsScreen({ navigation }: ScreenProps) {
  const [{ itineraryId, itineraryDetails, displayCurrency }, { getLivePrice }] = useItineraryBookingContext();
  // Holds a key and not the option itself, because a reload of the price brings new option objects
  // that would no longer be identical to a stored one.
  const [chosenKey, setChosenKey] = useState<string>();

  // However the traveller returns from a payment, the schedule must show what has been paid.
  useRefocus(getLivePrice);

  const schedule = itineraryDetails?.paymentSchedule;
  // The hook gets the details on show, a way to reload them and the number of payments already
  // listed. Its isPaid covers a payment that went through but that the schedule does not show yet.
  const [startPayment, isBusy, isPaid] = useStartPayment(itineraryId, {
    shown: itineraryDetails,
    reload: getLivePrice,
    listedPayments: listPayments(schedule).length,
  });
  // A later live price may find something sold out.
  const isSoldOut = itineraryDetails && describeLivePrice(itineraryDetails).isSoldOut;
  // With an empty list the options disappear and nothing can be chosen, so neither a sold-out trip
  // nor a payment just made can be paid for from here.
  const options = isSoldOut || isPaid ? [] : listPaymentOptions(schedule);
  // While isPaid holds, the schedule may lag behind, so its amounts are left out and the notice
  // appears without a detail.
  const paid = isPaid ? undefined : describePaid(schedule, displayCurrency);
  const hasPaid = isPaid || paid !== undefined;
  // A single option counts as chosen without a press. Among several, the key must match: after
  // "INSTALMENT_1 1" has been paid, no option carries that key, so chosen becomes undefined and
  // the button is disabled.
  const chosen = options.length === 1 ? options[0] : options.find((option) => keyOf(option) === chosenKey);

  // Paying everything needs one step more than an instalment: the merge runs as prepare, and
  // expectSuccess makes an answer with an error status reject, so that no payment is initiated on
  // instalments that were not merged. For a trip already booked the itinerary's id is left out of
  // the result, and without it the success screen does not ask for coins.
  const pay = ({ type, amount, paymentOptionType, installment }: PaymentOption) =>
    startPayment({
      order: { paymentOptionType, installment },
      prepare:
        type === MANUAL_TYPE ? () => mergeInstalments(itineraryId, amount).then(expectSuccess) : undefined,
      result: {
        // Coins are earned once, by the payment that books the trip.
        ...(hasPaid ? { isForBookedTrip: true } : { itineraryId }),
        displayCurrency,
        backAction: () => navigation.navigate(SCREEN_ITINERARY_PAYMENT_DETAILS),
      },
    });

  // The button is disabled until an option is chosen, and the press checks chosen again, which
  // also narrows its type for pay.
  const footer = (
    <Row padding={16}>
      <Button
        text="Proceed to payment"
        icon={<Lock />}
        disabled={!chosen}
        loading={isBusy}
        flex={1}
        height={48}
        onPress={() => chosen && void pay(chosen)}
      />
    </Row>
  );

  // The footer goes away once something is paid and no option is left; with nothing paid it stays,
  // disabled. The total prefers the schedule's figure, then the itinerary's, then 0, and since ??
  // skips only null and undefined, a total of 0 from the schedule is kept. The radio group appears
  // when some option is below 100 percent, so a lone full payment shows just the total and the
  // button.
  return (
    <LivePriceGate title={TITLE}>
      {(details) => (
        <Screen
          backgroundColor="green002"
          header={<Header title={TITLE} backgroundColor="green002" />}
          footer={hasPaid && options.length === 0 ? undefined : footer}
        >
          <ScrollView contentContainerStyle={styles.content}>
            <TotalCost
              amount={schedule?.itineraryTotalCost ?? details.itinerary.totalCost ?? 0}
              currency={displayCurrency}
            />
            {hasPaid && <PaidNotice detail={paid} />}
            <TripSummaryCard variant="tertiary" itineraryDetails={details} />
            {options.some(({ percentage }) => percentage < 100) && (
              <Column role="radiogroup" gap={12}>
                <Text role="heading" variant="subheading" color="textPrimary">
                  Choose payment type
                </Text>
                {options.map((option, index) => (
                  <PaymentCategoryCard
                    key={index}
                    option={option}
                    displayCurrency={displayCurrency}
                    selected={option === chosen}
                    disabled={isBusy}
                    onPress={() => setChosenKey(keyOf(option))}
                  />
                ))}
              </Column>
            )}
            {options.length === 0 && !hasPaid && (
              <Text variant="body" textAlign="center" color="textSecondary">
                {isSoldOut ? 'Oops! Some items are sold out!' : 'There is nothing to pay right now.'}
              </Text>
            )}
            <SmartImage source={CONSTANT_paymentTrustImg} resizeMode="contain" style={styles.trust} />
          </ScrollView>
        </Screen>
      )}
    </LivePriceGate>
  );
}

/**
 * The props have the shape that getGlobalPrice takes, so they are passed on whole.
 */
function TotalCost(price: { amount: number; currency?: string }) {
  return (
    <Column alignItems="center" gap={6} paddingBottom={24} borderBottomWidth={1} borderColor="green018">
      <Pill variant="livePrice" text="TOTAL COST" backgroundColor="primary006" />
      <Text variant="title" fontSize={32} lineHeight={40} color="textPrimary">
        {getGlobalPrice(price)}
      </Text>
      <Text variant="small" color="textMuted">
        Inclusive of all taxes and fees
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  trust: { alignSelf: 'center', width: 294, maxWidth: '100%', height: 61 },
});
