/*
 * Shows an instalment as a row of the checklist, with the amount as its label and the name in the
 * pill. The texts come from `describePayment`, and the button either hands the instalment to
 * `onPay` or opens the payment summary.
 */
import { describePayment } from '#/features/checklist/payment/describePayment';
import { SCREEN_PAYMENT_SUMMARY } from '#/foundation/constants/routeNames';
import { rootStore } from '#/stores/rootStore';

import { ChecklistRow } from './ChecklistRow';
import type { ChecklistRowProps } from './ChecklistRowProps';
import { LineItemButton } from './LineItemButton';

/** An instalment of the trip's price. */
export function PaymentChecklistRow({ item, isCompleted, checklist, navigation, onPay }: ChecklistRowProps) {
  const { amount, date, name } = describePayment(item, isCompleted, checklist.displayCurrency);
  const { pelmarPaymentPendingInfo: due } = item;

  const open = () => {
    // Paying needs the pending record itself. A completed item, or one without that record, leads
    // to the summary.
    if (due && !isCompleted) return onPay(due);
    const itineraryId = rootStore.itineraries.selectedItineraryId;
    navigation.navigate(SCREEN_PAYMENT_SUMMARY, { itineraryId });
  };
  return (
    <ChecklistRow
      item={item}
      isCompleted={isCompleted}
      label={amount}
      pill={name}
      pillColor="yellow"
      description={date}
      button={
        <LineItemButton
          arrow
          text={isCompleted ? 'View' : 'Pay Now'}
          variant={isCompleted ? 'secondary' : undefined}
          onPress={open}
        />
      }
    />
  );
}
