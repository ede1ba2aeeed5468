/*
 * Reads and writes payments, bank details and refund requests through apiCall, and settles here
 * what counts as a usable reply. A reply without the needed data is rejected, except that bank
 * details fall back to NO_BANK_DETAILS. Both writes end in expectSuccess, and their callers get a
 * promise to wait for.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { buildPath, encodeSegment } from '#/foundation/constants/buildPath';
import {
  CONSTANT_bank_details,
  CONSTANT_GET_REFUND_REQUEST,
  CONSTANT_getPaymentInfo,
  CONSTANT_getPaymentMeta,
} from '#/foundation/constants/endpoints';

import type { PaymentInfo, PaymentMeta } from './PaymentInfo';
import { NO_BANK_DETAILS, type BankDetails } from './refunds/BankDetails';

/**
 * A stored record calls the field `remark`, which fetchBankDetails maps to the `remarks` of
 * BankDetails.
 */
export type StoredBankDetails = Omit<BankDetails, 'remarks'> & { remark?: string };

export interface RefundRequest {
  /** "Cancellation" or "Reschedule". */
  title: string;
  description: string;
  /** The request's state in the back office's words. */
  status?: string;
}

/** The payments of all trips, keyed by the itinerary's id. */
export const fetchPaymentMeta = () =>
  apiCall<Readonly<Record<string, PaymentMeta>>>(CONSTANT_getPaymentMeta).then(requireData);

export async function fetchPaymentInfo(itineraryId: string): Promise<PaymentInfo> {
  const reply = await apiCall<PaymentInfo>(buildPath(CONSTANT_getPaymentInfo, { itineraryId }));
  const info = requireData(reply);
  // `data: {}` passes as data but holds no status to summarize, so it is turned into a failed load
  // here.
  if (!info.metaInfo) throw new Error('The payment info has no status');
  // The currency stands beside `data` in the reply, so requireData's result alone would lose it.
  return { ...info, displayCurrency: reply.displayCurrency };
}

export async function fetchBankDetails(itineraryId: string): Promise<BankDetails> {
  const path = `${CONSTANT_bank_details}/${encodeSegment(itineraryId)}`;
  const { status, data } = await apiCall<StoredBankDetails>(path, {}, 'GET');
  // A record without an `ifscCode` counts as none at all, even if it has a name or number.
  if (status !== 'SUCCESS' || !data?.ifscCode) return NO_BANK_DETAILS;
  return {
    accNumber: data.accNumber ?? '',
    accName: data.accName ?? '',
    ifscCode: data.ifscCode,
    accountType: data.accountType ?? '',
    remarks: data.remark ?? '',
  };
}

export const saveBankDetails = (vacationId: string, details: BankDetails) =>
  apiCall(CONSTANT_bank_details, { vacationId, ...details }).then(expectSuccess);

export async function fetchRefundRequests(itineraryId: string): Promise<readonly RefundRequest[]> {
  const path = `${CONSTANT_GET_REFUND_REQUEST}/${encodeSegment(itineraryId)}`;
  const { data } = await apiCall<RefundRequest[]>(path, {}, 'GET');
  // An empty list passes, as it means that nothing was requested yet.
  if (!Array.isArray(data)) throw new Error('The reply holds no list of requests');
  return data;
}

export const raiseRefundRequest = (vacationId: string, { title, description }: RefundRequest) =>
  apiCall(CONSTANT_GET_REFUND_REQUEST, {
    vacationId,
    title,
    description,
    type: 'mobile_app',
    sub_type: title,
  }).then(expectSuccess);
