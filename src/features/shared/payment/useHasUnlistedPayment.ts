import { useIsFocused, useNavigation } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useEffect, useSyncExternalStore } from 'react';

import { poll } from '#/foundation/flow/poll';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

import { hasUnlistedPayment, paymentMemory } from './paymentMemory';
import { outcomeOfStatus, STATUS_INTERVAL, type PaymentOutcome } from './paymentOutcome';
import { getPaymentStatus } from './requests';

const watchPaid = (onChange: () => void) =>
  reaction(() => [paymentMemory.unlisted, paymentMemory.paid], onChange);

/**
 * As `hasUnlistedPayment`. While that holds, the back end is asked whether the payment stands: only the bank's page may
 * have told of it, and it may have been given back before it was ever listed.
 */
export function useHasUnlistedPayment(
  itineraryId: string,
  listedPayments: number | undefined,
  onUndone: () => unknown,
): boolean {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const payment = useSyncExternalStore(watchPaid, () => paymentMemory.unlisted[itineraryId]);
  const isPaid = useSyncExternalStore(watchPaid, () => hasUnlistedPayment(itineraryId, listedPayments));
  const tellUndone = useEffectEvent(onUndone);

  useEffect(() => {
    // The list of a covered screen may be older than the payment.
    if (payment && !isPaid && navigation.isFocused()) paymentMemory.noteListed(itineraryId);
  }, [navigation, itineraryId, payment, isPaid]);

  useEffect(() => {
    if (!payment || !isPaid || !isFocused) return;
    const { reference } = payment;
    const life = new AbortController();

    async function ask() {
      const reply = await getPaymentStatus(reference).catch(() => undefined);
      return outcomeOfStatus(reply?.status);
    }
    function end(outcome: PaymentOutcome) {
      if (outcome === 'success') return;
      paymentMemory.noteUndone(itineraryId);
      tellUndone();
    }
    // The polling rejects only when it is cancelled.
    void poll(ask, { interval: STATUS_INTERVAL, signal: life.signal }).then(end, () => undefined);
    return () => life.abort();
  }, [itineraryId, payment, isPaid, isFocused]);

  return isPaid;
}
