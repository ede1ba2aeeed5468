/*
 * Asks for the live price when the screen mounts and, once LivePriceGate hands over the details,
 * shows the total, the changed and the unchanged items, and a footer that leads on to payment. The
 * booking context supplies the trip's id, the currency and the actions that refresh the price or
 * change offers, while the details arrive as a prop. describeLivePrice turns those details into
 * both lists and the sold-out flag, which picks the colour and the footer. Refreshing by pull
 * calls the same getLivePrice as the first load.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useItineraryBookingContext } from '#/features/booking/bookingFlow';
import { describePaid } from '#/features/booking/describePaid';
import { LivePriceGate } from '#/features/booking/LivePriceGate';
import { TripSummaryCard } from '#/features/booking/TripSummaryCard';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { BankOffers } from '#/features/shared/offers/BankOffers';
import { getDiscountAmounts } from '#/features/shared/offers/getDiscountAmounts';
import { PaidNotice } from '#/features/shared/payment/PaidNotice';
import {
  SCREEN_ITINERARY_PAYMENT_DETAILS,
  SCREEN_ITINERARY_REQUEST_CHANGE,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Header } from '#/ui/common/headers/Header';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_transparent } from '#/ui/tokens/colors';

import { describeLivePrice } from './describeLivePrice';
import { LineItemWrapper } from './LineItemWrapper';
import { GET_HELP, LivePriceDetail } from './LivePriceDetail';

const TITLE = 'Price confirmation';

/** What the last check with the partners has found, before any money is taken. */
export function LivePriceScreen() {
  const [, { getLivePrice }] = useItineraryBookingContext();
  // The void drops the promise, because an effect may return nothing but a cleanup function. The
  // request repeats whenever getLivePrice changes identity, so the context has to keep that
  // function stable between renders.
  useEffect(() => void getLivePrice(), [getLivePrice]);
  return <LivePriceGate title={TITLE}>{(details) => <LivePrice itineraryDetails={details} />}</LivePriceGate>;
}

/**
 * Rendered by the gate with details in hand, so it needs no loading or failure state of its own.
 */
function LivePrice({ itineraryDetails }: { itineraryDetails: ItineraryDetail }) {
  const navigation = useNavigation();
  const [{ itineraryId, salesDetail, displayCurrency, couponApplying }, actions] =
    useItineraryBookingContext();
  const { itinerary, totalDiff, paymentSchedule } = itineraryDetails;
  const { isSoldOut, changed, unchanged } = describeLivePrice(itineraryDetails);
  // A falsy result means that nothing has been paid yet. That keeps the offers in the footer and
  // leaves out the paid notice.
  const paid = describePaid(paymentSchedule, displayCurrency);
  const background = isSoldOut ? 'red016' : 'green002';

  // Serves the help buttons and "Request changes" alike. itineraryId comes after the spread so
  // that the booking's own id wins over one in salesDetail.
  const requestChanges = () =>
    navigateTo(SCREEN_ITINERARY_REQUEST_CHANGE, {
      ...salesDetail,
      itineraryId,
      eventAttributes: {},
    });

  // A sold-out trip offers help only. Otherwise offers appear until something is paid, "Request
  // changes" needs a total difference other than zero, and "Proceed to book" is blocked while
  // couponApplying is true, so that nobody pays on a total about to change.
  const footer = isSoldOut ? (
    <Row padding={16}>
      <Button text={GET_HELP} {...footerButton} onPress={requestChanges} />
    </Row>
  ) : (
    <>
      {!paid && (
        <BankOffers
          itineraryId={itineraryId}
          totalCost={itinerary.totalCost}
          displayCurrency={displayCurrency}
          isDomestic={itinerary.domestic}
          applying={couponApplying}
          applyCoupon={actions.applyOffer}
          removeCoupon={actions.removeOffer}
          {...getDiscountAmounts(itinerary.discounts)}
        />
      )}
      <Row gap={12} padding={16}>
        {totalDiff?.totalDiff ? (
          <Button variant="outline" text="Request changes" {...footerButton} onPress={requestChanges} />
        ) : null}
        <Button
          text="Proceed to book"
          disabled={couponApplying}
          {...footerButton}
          onPress={() => navigation.navigate(SCREEN_ITINERARY_PAYMENT_DETAILS)}
        />
      </Row>
    </>
  );

  // The footer goes away only when something is paid and totalPending is exactly 0. A part payment
  // keeps "Proceed to book" for the rest but loses the offers, and without a payment schedule the
  // footer stays.
  return (
    <Screen
      backgroundColor={background}
      header={<Header title={TITLE} backgroundColor={background} />}
      footer={paid && paymentSchedule?.totalPending === 0 ? undefined : footer}
    >
      <RefreshScrollView
        // Nothing in it takes the focus, so the arrow keys need the list itself.
        tabIndex={0}
        onRefresh={() => void actions.getLivePrice()}
        containerStyle={styles.scroller}
        contentContainerStyle={styles.content}
      >
        <LivePriceDetail
          totalCost={itinerary.totalCost}
          totalDiff={totalDiff}
          isSoldOut={isSoldOut}
          displayCurrency={displayCurrency}
          onPressHelp={requestChanges}
        />
        {paid ? <PaidNotice detail={paid} /> : null}
        <TripSummaryCard title="Trip summary" variant="secondary" itineraryDetails={itineraryDetails} />
        <LineItemWrapper
          title="Price changed for the below items"
          items={changed}
          displayCurrency={displayCurrency}
        />
        <LineItemWrapper
          title="Price remains unchanged"
          items={unchanged}
          displayCurrency={displayCurrency}
        />
        <FindCoinWidget />
      </RefreshScrollView>
    </Screen>
  );
}

/**
 * The flex of 1 lets two buttons share the row equally and a single one fill it.
 */
const footerButton = { flex: 1, height: 48, paddingHorizontal: 8 } as const;

const styles = StyleSheet.create({
  scroller: { backgroundColor: CONSTANT_transparent },
  content: { gap: 24, padding: 16 },
});
