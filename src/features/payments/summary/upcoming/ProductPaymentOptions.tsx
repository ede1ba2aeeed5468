/*
 * Offers the online payments of a booking in one of several forms: nothing, a short note, a card
 * that leads to support, or one or two cards to pay with. The options are first filtered by
 * whether the booking has expired, and the first one left sets the heading and the main card. A
 * press is recorded and then passed to the parent through `onPay` with the option's `paymentType`.
 * The parent answers through `payingType`, which puts the spinner on the matching card, and
 * `canPay`, which enables the cards.
 */
import { daysUntil, describeDue } from '#/features/payments/dueDates';
import { formatAmount } from '#/features/payments/formatAmount';
import type { ProductPayment } from '#/features/payments/PaymentInfo';
import { recordPaymentClick } from '#/features/payments/recordPaymentClick';
import { PaymentInfoText } from '#/features/payments/summary/PaymentInfoText';
import type { PaymentSummary } from '#/features/payments/summary/summarizePayments';
import { CONSTANT_paymentText } from '#/foundation/constants/uiTexts';
import { formatTime } from '#/foundation/utils/formatTime';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { Column } from '#/ui/primitives/Column';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_ninthColor,
  CONSTANT_shade1,
  CONSTANT_shade2,
  CONSTANT_tenthColor,
  CONSTANT_thirdColor,
} from '#/ui/tokens/colors';
import { CONSTANT_commonDateFormat, CONSTANT_shortCommonDateFormat } from '#/ui/tokens/dateFormats';
import { CONSTANT_telephoneIcon } from '#/ui/tokens/glyphNames';

import { installmentTitle } from './installmentTitle';
import { PayNowCard, type CardRow } from './PayNowCard';

interface ProductPaymentOptionsProps {
  summary: PaymentSummary;
  canPay: boolean;
  /** The option whose payment is being opened. */
  payingType?: string;
  /**
   * Receives the `paymentType` of the chosen option, the same value that `payingType` is compared
   * with.
   */
  onPay: (paymentType: string) => void;
  onCallSupport: () => void;
}

/** A payment that is due within this many days stands out. */
const URGENT_DAYS = 2;

/**
 * A `percent` of 100 reads "Clear Total Balance Due", and 25 reads "Complete 25% of your trip
 * cost".
 */
const describeShare = ({ percent }: ProductPayment) =>
  percent === 100 ? 'Clear Total Balance Due' : `Complete ${percent}% of your trip cost`;

/** The booking's online schedule: what can be paid now, or the payment that was missed. */
export function ProductPaymentOptions({
  summary,
  canPay,
  payingType,
  onPay,
  onCallSupport,
}: ProductPaymentOptionsProps) {
  const { isExpired, nextDue, history, currency } = summary;
  // On an expired booking this keeps the options that were missed, those no longer allowed and
  // marked EXPIRED; otherwise it keeps those that may be paid now.
  const options = summary.options.filter(({ paymentAllowed, paymentStatus }) =>
    isExpired ? !paymentAllowed && paymentStatus === 'EXPIRED' : paymentAllowed,
  );
  const [first, ...others] = options;
  // Tests the unfiltered list: a booking without any options shows nothing, while one whose
  // options were all filtered out goes on to the note or the support card below.
  if (summary.options.length === 0) return null;
  if (!first) {
    return isExpired ? (
      <ExpiredCard onPress={onCallSupport} />
    ) : (
      <Text variant="body" color="textMuted">
        There is nothing to pay right now.
      </Text>
    );
  }

  // The next instalment follows those already paid, so with one payment in `history` this is
  // "Second Installment".
  const amountRow = {
    title: installmentTitle(history.length + 1),
    text: formatAmount(first.paymentAmount, currency),
  };

  // From here on `first` is a missed payment when the booking has expired, so the card shows its
  // amount but leads to support instead of to payment.
  if (isExpired) {
    return (
      <>
        <Heading count={options.length} title={describeShare(first)} color={CONSTANT_thirdColor} />
        <ExpiredCard rows={[amountRow]} onPress={onCallSupport} />
      </>
    );
  }

  // The control name tells the two cards apart in the click record: the main card sends
  // `startPayment`, the alternative `clearPayment`.
  const pay = (control: 'startPayment' | 'clearPayment', { paymentType }: ProductPayment) => {
    recordPaymentClick(control);
    onPay(paymentType);
  };
  const { nextInstallmentAmount: nextAmount, nextInstallmentDate: nextDate } = first;
  // The last of the remaining options, or undefined if there is just one. With options of 25, 50
  // and 100 percent in that order, the main card offers 25 and the alternative 100; the heading's
  // count is still 3.
  const alternative = others.at(-1);

  // The main card changes colour when `daysUntil` gives `URGENT_DAYS` or less: 2 stands out, 3
  // does not, and neither does a missing date. The "Next Payment" line is left out when its amount
  // is missing or zero. The automatic top margin moves the alternative down into whatever space is
  // free.
  return (
    <>
      <Heading count={options.length} title={describeShare(first)} color="textPrimary" />
      <PayNowCard
        cardInfo={[amountRow, { title: 'Due', text: describeDue(nextDue, CONSTANT_shortCommonDateFormat) }]}
        actionText="Pay Now"
        backgroundColor={
          nextDue && daysUntil(nextDue) <= URGENT_DAYS ? CONSTANT_tenthColor : CONSTANT_ninthColor
        }
        disabled={!canPay}
        loading={payingType === first.paymentType}
        onPress={() => pay('startPayment', first)}
      />
      {nextAmount ? (
        <PaymentInfoText
          title="Next Payment"
          text={joinKnown(
            [formatAmount(nextAmount, currency), formatTime(nextDate, CONSTANT_commonDateFormat)],
            ' by ',
          )}
          titleColor="textMuted"
          textColor="textPrimary"
        />
      ) : null}
      {alternative && (
        <Column gap={8} marginTop="auto">
          <Text variant="subheading" color="textPrimary">{`Or ${describeShare(alternative)}`}</Text>
          <PayNowCard
            cardInfo={[{ title: 'Amount', text: formatAmount(alternative.paymentAmount, currency) }]}
            textColor={CONSTANT_shade1}
            backgroundColor="surface"
            borderWidth={1}
            borderColor="outline"
            disabled={!canPay}
            loading={payingType === alternative.paymentType}
            onPress={() => pay('clearPayment', alternative)}
          />
        </Column>
      )}
    </>
  );
}

/**
 * Puts its own "Due Date" row after the given ones; without `rows` it is the only row, which is
 * the case when no missed option was found.
 */
function ExpiredCard({ rows = [], onPress }: { rows?: readonly CardRow[]; onPress: () => void }) {
  return (
    <PayNowCard
      cardInfo={[...rows, { title: 'Due Date', text: 'Expired' }]}
      actionText="Call Support"
      actionIcon={CONSTANT_telephoneIcon}
      backgroundColor={CONSTANT_shade2}
      onPress={onPress}
    />
  );
}

function Heading({ count, title, color }: { count: number; title: string; color: Color }) {
  return (
    <>
      <Text variant="body" color="textMuted">
        {CONSTANT_paymentText.noOfInstallmentsText(count)}
      </Text>
      <Text role="heading" variant="title" color={color}>
        {title}
      </Text>
    </>
  );
}
