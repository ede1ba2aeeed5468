import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_merge_custom_payments } from '#/foundation/constants/endpoints';

/** Makes one "CUSTOM" payment of this amount out of the itinerary's instalments. */
export const mergeInstalments = (itineraryId: string, amount: number) =>
  apiCall(CONSTANT_merge_custom_payments, {
    itineraryId,
    paymentInstallmentType: 'absolute',
    value: amount,
    reason: 'User wants to pay 100% amount',
  });
