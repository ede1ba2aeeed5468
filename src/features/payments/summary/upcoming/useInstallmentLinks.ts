import { recordPaymentClick } from '#/features/payments/recordPaymentClick';
import type { PaymentsTabProps } from '#/features/payments/summary/PaymentsTabProps';
import { requestPaymentLink } from '#/features/shared/payment/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import { openUrl } from '#/foundation/links/openUrl';
import { readRecords } from '#/foundation/utils/readRecords';
import type { DueInstalment } from '#/stores/records/Checklist';

const linkOf = (due: DueInstalment, isCreditCard: boolean) =>
  isCreditCard ? due.paymentUrl : due.paymentUrlNB;

/** Opens the page on which an instalment is paid, and has it made first where there is none yet. */
export function useInstallmentLinks(itineraryId: string, reload: PaymentsTabProps['reload']) {
  // Somebody who comes back from the page may have paid.
  const open = (link: string) => openUrl(link, () => void reload());

  const [requestAndOpen, isRequesting] = useSubmit(async (paymentId: string, isCreditCard: boolean) => {
    if (!(await requestPaymentLink(itineraryId, paymentId, isCreditCard))) return;
    const pending = readRecords((await reload())?.pelmarPayements?.pendingInstallments);
    const renewed = pending.find((due) => due.paymentId === paymentId);
    const link = renewed && linkOf(renewed, isCreditCard);
    if (link) open(link);
  });

  function openLink(due: DueInstalment, isCreditCard: boolean) {
    recordPaymentClick('offlinePaymentLink');
    const link = linkOf(due, isCreditCard);
    if (link) open(link);
    else void requestAndOpen(due.paymentId, isCreditCard);
  }

  return [openLink, isRequesting] as const;
}
