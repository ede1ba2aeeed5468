import { useEffect, useState } from 'react';

import { poll } from '#/foundation/flow/poll';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

import { paymentMemory } from './paymentMemory';
import { outcomeOfStatus, outcomeOfUrl, STATUS_INTERVAL, type PaymentOutcome } from './paymentOutcome';
import { getPaymentStatus, type PaymentReference } from './requests';

interface Options {
  payment: PaymentReference;
  /**
   * Sends the checkout's answer to the back end. Called before the first status request, and again before
   * each later one until it succeeds.
   */
  verify?: () => Promise<unknown>;
  /** Called once, with the first outcome that is found. */
  onOutcome: (outcome: PaymentOutcome) => void;
}

/**
 * Follows a payment to its end: its status or a URL of the payment page, whichever decides first. A request without
 * an answer decides nothing, since the money may have been taken all the same.
 */
export function usePaymentOutcome({ payment, verify, onOutcome }: Options) {
  const [outcome, setOutcome] = useState<PaymentOutcome>();
  const [isUnreachable, setIsUnreachable] = useState(false);
  const decide = (found: PaymentOutcome | undefined) => setOutcome((earlier) => earlier ?? found);

  const follow = useEffectEvent(async (signal: AbortSignal) => {
    const isAnswered = async () =>
      (await verify?.().then(
        () => true,
        () => false,
      )) ?? true;
    let isVerified = await isAnswered();
    setIsUnreachable(!isVerified);

    async function check() {
      isVerified ||= await isAnswered();
      const reply = await getPaymentStatus(payment).catch(() => undefined);
      setIsUnreachable(!reply);
      return outcomeOfStatus(reply?.status);
    }
    // The polling rejects only when it is cancelled.
    await poll(check, { interval: STATUS_INTERVAL, signal }).then(decide, () => undefined);
  });
  const report = useEffectEvent((found: PaymentOutcome) => {
    // A page can fail after the money was taken. So the memory keeps the payment until another is to start, and the
    // back end is asked then. A success is asked about until it is listed, since the page's address can't prove it.
    if (found === 'success') paymentMemory.noteEnd(payment.itineraryId, true);
    onOutcome(found);
  });

  useEffect(() => {
    if (outcome) return report(outcome);
    const life = new AbortController();
    void follow(life.signal);
    return () => life.abort();
  }, [outcome]);

  return {
    isDecided: outcome !== undefined,
    /** Whether the latest request got no answer. */
    isUnreachable,
    judgeUrl: (url: string) => decide(outcomeOfUrl(url)),
  };
}
