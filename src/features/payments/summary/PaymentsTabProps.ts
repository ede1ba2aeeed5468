import type { PaymentInfo } from '#/features/payments/PaymentInfo';

import type { PaymentSummary } from './summarizePayments';

export interface PaymentsTabProps {
  summary: PaymentSummary;
  isLoading: boolean;
  /** Resolves to undefined when it failed. */
  reload: () => Promise<PaymentInfo | undefined>;
}
