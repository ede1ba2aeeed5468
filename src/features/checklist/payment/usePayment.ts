/*
 * Follows one instalment from the tap that begins its payment to the opening of its payment page.
 * State holds only its id; the instalment itself is looked up in the current checklist on each
 * render, so a reload brings in new links, and `isOpen` turns false once the instalment is no
 * longer pending. If the chosen mode has no page yet, one is requested and the checklist is loaded
 * again to get its link.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { PAYMENT_LINK_UNAVAILABLE, requestPaymentLink } from '#/features/shared/payment/requests';
import { openUrl } from '#/foundation/links/openUrl';
import { logError } from '#/foundation/logging/logError';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import type { DueInstalment, TripChecklist } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';

import { paymentPageOf, type PaymentMode } from './paymentModes';

/** The milliseconds until the sheet with the loader is gone, which would cover the notice. */
const NOTICE_DELAY = 800;

export type Payment = ReturnType<typeof usePayment>;

/** The instalment that the traveller is about to pay. It is over when the checklist no longer has it as due. */
export function usePayment(
  checklist: TripChecklist | undefined,
  reload: () => Promise<TripChecklist | undefined>,
) {
  const navigation = useNavigation();
  const [paymentId, setPaymentId] = useState('');
  const [modeId, setModeId] = useState(0);
  const [isPreparing, setIsPreparing] = useState(false);
  const due = findDue(checklist, paymentId);

  const begin = (instalment: DueInstalment) => {
    // The bank's page is made while the traveller still chooses, because most pay through their bank.
    if (!instalment.paymentUrlNB) requestPage(instalment.paymentId, false).then(reload).catch(logError);
    setPaymentId(instalment.paymentId);
  };

  const end = useCallback(() => {
    setPaymentId('');
    setModeId(0);
  }, []);

  // A page may arrive long after the tap, so it is opened only if this screen still has the focus.
  const openPage = (page: string) => navigation.isFocused() && openUrl(page, undefined, logError);

  async function pay(mode: PaymentMode) {
    if (!due) return;
    setModeId(mode.id);
    const page = paymentPageOf(due, mode);
    if (page) return openPage(page);

    setIsPreparing(true);
    try {
      const isMade = await requestPage(due.paymentId, mode.isCreditCard);
      // The request tells only whether a page was made; the link is read from the reloaded
      // checklist. If none was made, the old instalment is kept, so that the notice below appears.
      const renewed = isMade ? findDue(await reload(), due.paymentId) : due;
      const newPage = renewed && paymentPageOf(renewed, mode);
      // An instalment that is gone after the reload takes neither branch, as nothing is left to
      // pay.
      if (newPage) openPage(newPage);
      else if (renewed) {
        setTimeout(() => toastBottom(PAYMENT_LINK_UNAVAILABLE), NOTICE_DELAY);
      }
    } catch (error) {
      logError(error);
      toastBottom('Try again');
    } finally {
      setIsPreparing(false);
    }
  }

  return { isOpen: due !== undefined, modeId, isPreparing, begin, end, pay };
}

function findDue(checklist: TripChecklist | undefined, paymentId: string): DueInstalment | undefined {
  // An empty id means that no payment is going on.
  if (!paymentId) return undefined;
  const items = readRecords(checklist?.pending).filter(({ type }) => type === 'PAYMENT');
  const item = items.find(({ pelmarPaymentPendingInfo: due }) => due?.paymentId === paymentId);
  return item?.pelmarPaymentPendingInfo ?? undefined;
}

const requestPage = (paymentId: string, isCreditCard: boolean) =>
  requestPaymentLink(rootStore.itineraries.selectedItineraryId, paymentId, isCreditCard);
