/*
 * Shows the instalments still due, each with its number, amount and due date, followed by
 * footnotes and the bank details for a transfer. Every pending record is mapped to an
 * `InstallmentRow` whose `onPay` passes the raw record to `openLink` from `useInstallmentLinks`.
 * That hook either opens the payment page at once or requests a link first, and a full-screen
 * loader shows for as long as the request runs. `reload` is handed to the hook because a new link
 * is read from the reloaded data.
 */
import { StyleSheet } from 'react-native';

import { describeDue } from '#/features/payments/dueDates';
import { formatAmount } from '#/features/payments/formatAmount';
import type { PaymentsTabProps } from '#/features/payments/summary/PaymentsTabProps';
import { CONSTANT_paymentText } from '#/foundation/constants/uiTexts';
import { formatRupees } from '#/foundation/utils/formatRupees';
import { ConditionsApplyNote } from '#/ui/common/layout/ConditionsApplyNote';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';

import { InstallmentPaymentsCard, type InstallmentRow } from './InstallmentPaymentsCard';
import { installmentTitle } from './installmentTitle';
import { useInstallmentLinks } from './useInstallmentLinks';

/**
 * `isLoading` is left out since the surrounding tab already shows it in its scroll view.
 */
interface InstallmentScheduleProps extends Omit<PaymentsTabProps, 'isLoading'> {
  itineraryId: string;
  onCallSupport: () => void;
}

/**
 * Shown under the "#" mark only when the currency is known and is not INR.
 */
const CONVERSION_NOTE =
  'All foreign currency bookings will be converted to equivalent INR with the current exchange rate in the payment gateway.';

/** The instalments that the back office has set up, to be paid through a link or by transfer. */
export function InstallmentSchedule({
  summary,
  itineraryId,
  reload,
  onCallSupport,
}: InstallmentScheduleProps) {
  const { pendingInstallments, history, bankRows, currency } = summary;
  const [openLink, isRequesting] = useInstallmentLinks(itineraryId, reload);

  // Numbering carries on from the payments already made: with two in `history`, the first pending
  // one has index 0 and becomes 2 + 0 + 1 = 3, "Third Installment". Without a display currency the
  // amount is written in rupees.
  const payments = pendingInstallments.map((due, index): InstallmentRow => ({
    installmentText: installmentTitle(history.length + index + 1),
    amount: currency ? formatAmount(due.amount, currency) : formatRupees(due.amount),
    dueBy: describeDue(due.paymentDueTime, CONSTANT_commonDateFormat),
    // Passes on the whole record, not the formatted row, because the hook needs its `paymentId`
    // and its two links.
    onPay: (isCreditCard) => openLink(due, isCreditCard),
  }));

  // The plural ending is dropped for exactly one payment, so 0 also reads "payments".
  return (
    <>
      <Text variant="body" color="textMuted">
        {`You have ${payments.length} scheduled payment${payments.length === 1 ? '' : 's'}`}
      </Text>
      <InstallmentPaymentsCard payments={payments} onCallSupport={onCallSupport} />
      <Column gap={4}>
        <Footnote mark="* " text="Surcharges included" />
        {currency && !/inr/i.test(currency) ? <Footnote mark="#" text={CONVERSION_NOTE} /> : null}
      </Column>
      <Column marginTop={8}>
        <Text role="heading" variant="heading" marginBottom={8} color="textPrimary">
          Bank Details
        </Text>
        <NameValueRows
          sections={bankRows}
          isWrapping
          leftFontStyle={styles.bankRow}
          rightFontStyle={styles.bankRow}
        />
        <ConditionsApplyNote text={CONSTANT_paymentText.paymentUpdateConditions} />
      </Column>
      <FullScreenLoader isVisible={isRequesting} nativeLoader />
    </>
  );
}

/**
 * The mark is nested inside the caption's `Text`, so it flows on the same line as the words and
 * wraps with them.
 */
function Footnote({ mark, text }: { mark: string; text: string }) {
  return (
    <Text variant="caption" color="textMuted">
      <Text variant="caption" color="danger">
        {mark}
      </Text>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ bankRow: { fontSize: 15 } });
