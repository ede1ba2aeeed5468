/*
 * Draws one row of the payment history as a card that is itself the button for its receipt. The
 * values go through PaymentInfoText, which drops a caption whose value is missing, so a row
 * without a reference leaves no gap.
 */
import { PaymentInfoText } from '#/features/payments/summary/PaymentInfoText';
import type { PaymentHistoryRow } from '#/features/payments/summary/summarizePayments';
import { openUrl } from '#/foundation/links/openUrl';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface CompletedPaymentCardProps extends PaymentHistoryRow {
  /**
   * Replaces the mode and the amount by a fixed caption and text, and draws a line between the
   * columns.
   */
  isCredPayment?: boolean;
}

/** A payment that was made. It opens its receipt. */
export function CompletedPaymentCard({
  date,
  referenceId,
  mode,
  amount,
  salesReceipt,
  isCredPayment = false,
}: CompletedPaymentCardProps) {
  // Without a receipt the card is disabled and lacks its "View Receipt" text. The check in
  // `onPress` also narrows `salesReceipt` to a string for openUrl.
  return (
    <Touchable
      flexDirection="row"
      gap={8}
      padding={16}
      borderRadius={8}
      backgroundColor="brand"
      disabled={!salesReceipt}
      onPress={() => salesReceipt && openUrl(salesReceipt)}
    >
      <Column flex={1} gap={12}>
        <PaymentInfoText title="Date" text={date} />
        <PaymentInfoText title="Reference ID" text={referenceId} />
      </Column>
      <Column
        flex={1}
        justifyContent="space-between"
        gap={12}
        borderLeftWidth={isCredPayment ? 1 : 0}
        borderColor="textInverse"
      >
        <PaymentInfoText
          isLeftAligned={false}
          title={isCredPayment ? 'Payment Mode' : mode}
          text={isCredPayment ? 'Full payment through Cred' : amount}
        />
        {salesReceipt ? (
          <Text variant="semiBold" textAlign="right" textDecorationLine="underline" color="textInverse">
            View Receipt
          </Text>
        ) : null}
      </Column>
    </Touchable>
  );
}
