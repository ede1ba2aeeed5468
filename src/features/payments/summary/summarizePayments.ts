/*
 * Turns the raw payment record into the one summary object that both payment tabs read. A booking
 * can be paid through a schedule under `pelmarPayements` or through `productPayments`, and
 * `listHistory` brings both into the same row shape. Amounts in the history and tax entries are
 * formatted here, while pending instalments and options stay raw because the tabs need their ids,
 * links and flags. Any part of the input may be missing.
 */
import { formatAmount } from '#/features/payments/formatAmount';
import type { PaymentInfo, ProductPayment } from '#/features/payments/PaymentInfo';
import { formatTime } from '#/foundation/utils/formatTime';
import { readRecords } from '#/foundation/utils/readRecords';
import { CONSTANT_costingDateFormat } from '#/ui/tokens/dateFormats';

export interface PaymentHistoryRow {
  amount: string;
  referenceId?: string;
  mode?: string;
  date?: string;
  salesReceipt?: string;
}

/**
 * One tax entry, ready to show; `tcsReceipt` is the same for the pending and the paid entry, as
 * both come from one record.
 */
export interface TcsSummary {
  title: string;
  amount: string;
  tcsReceipt?: string;
}

/**
 * Derived from the function, so a field added to the returned object reaches the tabs' types
 * without a second edit.
 */
export type PaymentSummary = ReturnType<typeof summarizePayments>;

/** What the two tabs show; without `info`, what they show while it loads. */
export function summarizePayments(info: Partial<PaymentInfo> = {}) {
  const { metaInfo, pelmarPayements: office, displayCurrency: currency } = info;
  const pendingInstallments = readRecords(office?.pendingInstallments);
  const options = readRecords(info.productPayments);
  const isCredPayment = info.affliatePayments?.paymentMode === 'CRED';
  // Takes the first tax record; with an empty list `tcs` is undefined and both entries below are
  // too.
  const [tcs] = readRecords(office?.tcsDetails);

  // A zero amount gives undefined just as a missing one does, so there is no entry for a tax of 0.
  const toTcs = (title: string, amount?: number): TcsSummary | undefined =>
    amount ? { title, amount: formatAmount(amount, currency), tcsReceipt: tcs?.tcsReceipt } : undefined;

  // A missing status becomes the text "undefined" in `String`, which is not EXPIRED, so a booking
  // without `metaInfo` does not count as expired.
  return {
    currency,
    isCredPayment,
    isSettled: metaInfo?.paymentStatus === 'SUCCESS' || isCredPayment,
    isExpired: String(metaInfo?.paymentStatus).toUpperCase() === 'EXPIRED',
    nextDue: metaInfo?.nextPendingDate,
    hasOfficeSchedule: pendingInstallments.length + readRecords(office?.paidInstallments).length > 0,
    pendingInstallments,
    options,
    paidOptions: options.filter(isPaid),
    history: listHistory(info),
    bankRows: listBankRows(info),
    tcsPending: toTcs('TCS Pending', tcs?.tcsPending),
    tcsPaid: toTcs('TCS Paid', tcs?.tcsPaid),
    contactNumber: info.contactNumber,
    gstReceipt: info.gstReceipt,
  };
}

const isPaid = ({ paymentStatus }: ProductPayment) => paymentStatus === 'SUCCESS';

/**
 * The two sources are never mixed: a single paid instalment in `pelmarPayements` is enough to
 * leave the product payments out. The length of this list also numbers the next instalment in the
 * upcoming tab.
 */
function listHistory({
  pelmarPayements,
  productPayments,
  displayCurrency,
}: Partial<PaymentInfo>): PaymentHistoryRow[] {
  const installments = readRecords(pelmarPayements?.paidInstallments);
  if (installments.length > 0) {
    return installments.map((paid) => ({
      amount: formatAmount(paid.amount, displayCurrency),
      referenceId: paid.referenceNumber,
      mode: paid.paymentMode,
      date: formatTime(paid.paymentTime, CONSTANT_costingDateFormat),
      salesReceipt: paid.salesReceipt,
    }));
  }
  // Options that are not yet paid are dropped here, and an empty `mode` gets the default label.
  return readRecords(productPayments)
    .filter(isPaid)
    .map((paid) => ({
      amount: formatAmount(paid.paymentAmount, displayCurrency),
      referenceId: paid.transactionId,
      mode: paid.mode || 'Razor Pay',
      date: paid.paidOn,
      salesReceipt: paid.salesReceipt,
    }));
}

function listBankRows({ accountInfo: account }: Partial<PaymentInfo>) {
  // Without an account there are no rows at all, rather than six labels without values.
  if (!account) return [];
  return [
    { name: 'Account', value: account.van },
    { name: 'Bank', value: account.bank },
    { name: 'Name', value: account.cname },
    { name: 'Branch', value: account.branch },
    { name: 'IFSCode', value: account.ifsc },
    { name: 'Swift Code', value: account.swiftId },
  ];
}
