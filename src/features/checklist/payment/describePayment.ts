/*
 * Turns one instalment of the checklist into the name, amount and date that its row shows. The
 * record for the item's state is picked first, with the payment option as fallback, and an item
 * that has TCS figures but neither record gets texts of its own without a date.
 */
import dayjs from 'dayjs';

import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import type { ChecklistItem, PaidInstalment } from '#/stores/records/Checklist';
import { CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

/** What the checklist says of an instalment. Texts are empty where the back end says nothing. */
export function describePayment(item: ChecklistItem, isCompleted: boolean, tripCurrency = 'INR') {
  const { instalment, tcsDetails, paymentOption, displayCurrency: currency = 'INR' } = item;
  const own = isCompleted ? item.pelmarPaymentInstallmentInfo : item.pelmarPaymentPendingInfo;
  const record: Partial<PaidInstalment> | undefined = own ?? paymentOption;

  // A missing amount gives an empty text, while 0 is formatted like any other amount.
  const format = (amount?: number) =>
    amount === undefined
      ? ''
      : `${getCurrencySign(tripCurrency) ?? tripCurrency}${getGlobalPriceWithoutSymbol({ amount, currency })}`;

  if (!record && tcsDetails) {
    return {
      name: 'TCS',
      amount: format(isCompleted ? tcsDetails.tcsPaid : tcsDetails.tcsPending),
      date: '',
    };
  }
  const time = isCompleted ? record?.paymentTime || record?.paidOn : record?.paymentDueTime;
  // dayjs reads undefined as the present moment, so a missing time has to stop here.
  const day = time && dayjs(time).format(CONSTANT_GCMDateFormat);
  return {
    name: instalment ? `Payment ${instalment}` : 'Payment',
    amount: format(record?.amount),
    date: day ? `${isCompleted ? 'Paid' : 'Due'} on ${day}` : '',
  };
}
