/*
 * Takes the user from an instalment to its payment page. If the record already holds a link for
 * the chosen method, `openLink` opens it directly. Otherwise a link is requested, the payments are
 * reloaded and the new link is read from the fresh data. `isRequesting` covers that whole second
 * path, reload included.
 */
import { useNavigation } from '@react-navigation/native';

import { recordPaymentClick } from '#/features/payments/recordPaymentClick';
import type { PaymentsTabProps } from '#/features/payments/summary/PaymentsTabProps';
import { PAYMENT_LINK_UNAVAILABLE, requestPaymentLink } from '#/features/shared/payment/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import { openUrl } from '#/foundation/links/openUrl';
import { logError } from '#/foundation/logging/logError';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import type { DueInstalment } from '#/stores/records/Checklist';

/**
 * Each method has its own link, so one can exist while the other still has to be made.
 */
const linkOf = (due: DueInstalment, isCreditCard: boolean) =>
  isCreditCard ? due.paymentUrl : due.paymentUrlNB;

/** Opens the page on which an instalment is paid, and has it made first where there is none yet. */
export function useInstallmentLinks(itineraryId: string, reload: PaymentsTabProps['reload']) {
  const navigation = useNavigation();
  const [requestAndOpen, isRequesting] = useSubmit(async (paymentId: string, isCreditCard: boolean) => {
    const isMade = await requestPaymentLink(itineraryId, paymentId, isCreditCard).catch(logError);
    if (!isMade) return toastBottom(PAYMENT_LINK_UNAVAILABLE);
    // The screen reports a failed reload itself, and an instalment that is gone has been paid.
    const pending = readRecords((await reload())?.pelmarPayements?.pendingInstallments);
    // Looked up by id in the reloaded list, because the record that was pressed still lacks the
    // link.
    const renewed = pending.find((due) => due.paymentId === paymentId);
    if (!renewed) return;
    // Request and reload take time, so the page opens only if the user is still on this screen.
    const link = linkOf(renewed, isCreditCard);
    if (!link) toastBottom(PAYMENT_LINK_UNAVAILABLE);
    else if (navigation.isFocused()) openUrl(link);
  });

  function openLink(due: DueInstalment, isCreditCard: boolean) {
    // Recorded before the link is looked at, so a press counts whether or not a link exists yet.
    recordPaymentClick('offlinePaymentLink');
    const link = linkOf(due, isCreditCard);
    if (link) openUrl(link);
    else void requestAndOpen(due.paymentId, isCreditCard);
  }

  return [openLink, isRequesting] as const;
}
