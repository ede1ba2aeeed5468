/*
 * Chooses between the two ways to pay what is still due: the instalment schedule if the office has
 * set one up, otherwise the online options. Both get the same `summary` and the same way to reach
 * support, while the pay state and `onPay` matter to the online options alone. The pending tax
 * card follows in either case.
 */
import { StyleSheet } from 'react-native';

import type { PaymentsTabProps } from '#/features/payments/summary/PaymentsTabProps';
import { TcsCard } from '#/features/payments/summary/TcsCard';
import { openDialer } from '#/foundation/utils/openDialer';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';

import { InstallmentSchedule } from './InstallmentSchedule';
import { ProductPaymentOptions } from './ProductPaymentOptions';

interface UpcomingPaymentsTabProps extends PaymentsTabProps {
  itineraryId: string;
  canPay: boolean;
  payingType?: string;
  onPay: (paymentType: string) => void;
}

export function UpcomingPaymentsTab({
  summary,
  isLoading,
  reload,
  itineraryId,
  canPay,
  payingType,
  onPay,
}: UpcomingPaymentsTabProps) {
  function callSupport() {
    // Without a contact number a press on "Call Support" does nothing.
    if (summary.contactNumber) void openDialer(summary.contactNumber);
  }

  return (
    <RefreshScrollView refreshing={isLoading} onRefresh={reload} contentContainerStyle={styles.content}>
      {summary.hasOfficeSchedule ? (
        <InstallmentSchedule
          summary={summary}
          itineraryId={itineraryId}
          reload={reload}
          onCallSupport={callSupport}
        />
      ) : (
        <ProductPaymentOptions
          summary={summary}
          canPay={canPay}
          payingType={payingType}
          onPay={onPay}
          onCallSupport={callSupport}
        />
      )}
      <TcsCard tcsDetails={summary.tcsPending} />
    </RefreshScrollView>
  );
}

/**
 * `flexGrow` lets short content fill the screen's height, which gives the automatic margin in
 * `ProductPaymentOptions` room to push the alternative card down.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 16, padding: 24 } });
