import { useSyncExternalStore } from 'react';

import type { PaymentOrder, PaymentReference } from '#/features/shared/payment/requests';
import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_checkCostingStatus } from '#/foundation/constants/endpoints';
import { poll } from '#/foundation/flow/poll';
import { logError } from '#/foundation/logging/logError';
import { readItem, writeItem } from '#/platform/storage/storage';

/**
 * The requests and the payment that are under way for an itinerary. This outlives the screens, because what
 * one screen has asked for still changes the itinerary that the next one shows and has paid. All but the
 * requests outlives a restart too.
 */
interface OpenWork {
  /** Settles when the last of the requests that are under way or wait for their turn is done. */
  lastTurn?: Promise<unknown>;
  /**
   * Stays true until the back end says that the costing has ended, which goes on whether or not anybody asks.
   */
  mayBeCosting?: boolean;
  /** The payment that was opened last, while its outcome isn't known. */
  payment?: BegunPayment;
  /** The order of the last payment that succeeded. */
  paidOrder?: PaymentOrder;
}

export interface BegunPayment {
  order: PaymentOrder;
  reference: PaymentReference;
  /** True when the checkout has taken the payment, but the back end has yet to confirm it. */
  isAccepted?: boolean;
}

const STATUS_INTERVAL = 1500;
/** How long the back end may be out of reach before whoever waits for a costing is told of a failure. */
const PATIENCE = 20_000;
/** A costing that takes longer than this has failed. */
const LONGEST_COSTING = 180_000;

const STORAGE_ITEM = 'openWork';

const nothing: OpenWork = {};
const workById = new Map<string, OpenWork>();
const watchers = new Set<() => void>();
const notify = () => watchers.forEach((watcher) => watcher());

let restoration: Promise<void> | undefined;

/** The phone may end the app while the traveller pays in another one. */
const restore = () =>
  (restoration ??= readItem(STORAGE_ITEM)
    .then((text) => {
      const stored = JSON.parse(text || '[]') as [string, OpenWork][];
      stored.forEach(([itineraryId, work]) =>
        workById.set(itineraryId, { ...work, ...openWorkOn(itineraryId) }),
      );
      notify();
    })
    .catch(logError));

function save(): void {
  const works = [...workById]
    .map(([itineraryId, { lastTurn: _, ...work }]) => [itineraryId, work] as const)
    .filter(([, work]) => Object.values(work).some(Boolean));
  writeItem(STORAGE_ITEM, JSON.stringify(works)).catch(logError);
}

export const openWorkOn = (itineraryId: string) => workById.get(itineraryId) ?? nothing;

export function noteWork(itineraryId: string, changed: OpenWork): void {
  workById.set(itineraryId, { ...openWorkOn(itineraryId), ...changed });
  if (!('lastTurn' in changed)) save();
  notify();
}

export function notePaymentOutcome(itineraryId: string, isPaid: boolean): void {
  const { payment } = openWorkOn(itineraryId);
  noteWork(itineraryId, { payment: undefined, ...(isPaid && payment && { paidOrder: payment.order }) });
}

export function forgetOpenWork(): void {
  workById.clear();
  save();
}

function watch(watcher: () => void) {
  void restore();
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export const useOpenWork = (itineraryId: string) =>
  useSyncExternalStore(watch, () => openWorkOn(itineraryId));

/**
 * Sends a request that reads, changes or pays an itinerary, once all earlier ones are done, costings
 * included.
 */
export function inTurn<Reply>(
  itineraryId: string,
  send: (options: RequestOptions) => Promise<Reply>,
): Promise<Reply> {
  const { lastTurn } = openWorkOn(itineraryId);

  async function takeTurn() {
    await restore();
    await lastTurn;
    if (openWorkOn(itineraryId).mayBeCosting) {
      await waitForCosting(itineraryId).catch((error: unknown) => {
        if (openWorkOn(itineraryId).mayBeCosting) throw error;
      });
    }
    const abortHandle = new AbortController();
    return send({ abortHandle }).catch((error: unknown) => {
      // Aborted, because after its time-out the request could still arrive, behind what is sent next.
      abortHandle.abort();
      throw error;
    });
  }

  function leave() {
    if (openWorkOn(itineraryId).lastTurn === thisTurn) noteWork(itineraryId, { lastTurn: undefined });
  }

  const reply = takeTurn();
  const thisTurn = reply.then(leave, leave);
  noteWork(itineraryId, { lastTurn: thisTurn });
  return reply;
}

/** Resolves once the costing is complete. A lost request for the status doesn't end the wait. */
export async function waitForCosting(itineraryId: string, signal?: AbortSignal): Promise<void> {
  const startedAt = Date.now();
  let answeredAt = startedAt;

  async function checkStatus() {
    const path = buildPath(CONSTANT_checkCostingStatus, { itineraryId });
    const reply = await apiCall<string>(path, {}, 'GET').catch((error: unknown) => {
      if (Date.now() - answeredAt > PATIENCE) throw error;
    });
    if (!reply || signal?.aborted) return undefined;

    answeredAt = Date.now();
    const isRunning = reply.status === 'SUCCESS' && reply.data !== 'COMPLETE' && reply.data !== 'ERROR';
    if (isRunning && answeredAt - startedAt < LONGEST_COSTING) return undefined;
    noteWork(itineraryId, { mayBeCosting: false });
    return reply;
  }

  const reply = await poll(checkStatus, { interval: STATUS_INTERVAL, signal });
  if (expectSuccess(reply).data !== 'COMPLETE') throw new Error('The costing has failed');
}
