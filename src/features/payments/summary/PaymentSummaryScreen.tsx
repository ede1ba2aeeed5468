import { useState } from 'react';

import { fetchPaymentInfo } from '#/features/payments/requests';
import { useRefreshIndicator } from '#/features/payments/useRefreshIndicator';
import { PaidNotice } from '#/features/shared/payment/PaidNotice';
import { useStartPayment } from '#/features/shared/payment/useStartPayment';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { toastBottom } from '#/foundation/utils/toasts';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { PagedTabs } from '#/ui/common/tabs/PagedTabs';
import { Screen } from '#/ui/screen/Screen';

import { CompletedPaymentsTab } from './completed/CompletedPaymentsTab';
import { summarizePayments } from './summarizePayments';
import { UpcomingPaymentsTab } from './upcoming/UpcomingPaymentsTab';

const FAILED = 'Failed to fetch data from the server';

/** What is paid for a trip, and the way to pay the rest. */
export function PaymentSummaryScreen({ navigation, route }: ScreenProps<'PaymentSummary'>) {
  const itineraryId = route.params?.itineraryId ?? '';
  const [chosenType, setChosenType] = useState<string>();

  function giveUp() {
    toastBottom(FAILED);
    navigation.goBack();
  }

  const load = useLoad(() => fetchPaymentInfo(itineraryId), [itineraryId], {
    // A late failure must not close a payment, or take away the screen that the checkout returns to.
    onError: () => navigation.isFocused() && !isPaying && (load.data ? toastBottom(FAILED) : giveUp()),
  });
  // What is on screen may just have been paid, so nothing is offered until it has been loaded again.
  const [recheck, isRechecking] = useSubmit(load.reload);

  const summary = summarizePayments(load.data);
  const [startPayment, isPaying, isPaid] = useStartPayment(itineraryId, {
    reload: recheck,
    listedPayments: summary.paidOptions.length,
  });

  const [pay, isAtCheckout] = useSubmit((paymentOptionType: string) => {
    setChosenType(paymentOptionType);
    return startPayment({
      order: { paymentOptionType },
      result: { isForBookedTrip: true },
      onFailed: giveUp,
    });
  });
  // The bank's app may be a part of the payment, which looks for itself how it has ended.
  useReturn(() => isAtCheckout || recheck());

  const nextOption = summary.options.find(({ paymentAllowed }) => paymentAllowed);
  // Without a choice, the screen waits for what was begun before it was opened.
  const waitingType = chosenType ?? nextOption?.paymentType;
  const tab = { summary, isLoading: useRefreshIndicator(load), reload: load.reload };
  const upcoming = {
    key: 'upcoming',
    title: 'Upcoming',
    content: (
      <UpcomingPaymentsTab
        {...tab}
        itineraryId={itineraryId}
        canPay={!isPaying && !isRechecking && !isPaid}
        payingType={isPaying ? waitingType : undefined}
        // What may be out of date is only loaded again.
        onPay={load.hasFailed ? () => void recheck() : pay}
      />
    ),
  };
  const completed = { key: 'completed', title: 'Completed', content: <CompletedPaymentsTab {...tab} /> };
  const pages = summary.isSettled ? [completed] : [upcoming, completed];

  return (
    <Screen
      header={renderStackHeader({ headerText: 'Payment Summary', leftAction: navigation.goBack })}
      footer={isPaid && nextOption && !isRechecking && <PaidNotice margin={16} />}
    >
      <PagedTabs key={pages.length} bar="fixed" pages={pages} />
    </Screen>
  );
}
