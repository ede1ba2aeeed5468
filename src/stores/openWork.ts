import { reaction } from 'mobx';
import { useSyncExternalStore } from 'react';

import { abortAfterFailure } from '#/foundation/api/abortAfterFailure';
import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import type { RequestOptions } from '#/foundation/api/createClient';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_checkCostingStatus } from '#/foundation/constants/endpoints';
import { poll } from '#/foundation/flow/poll';
import { defineStore } from '#/stores/machinery/defineStore';
import { hydrate } from '#/stores/machinery/hydrate';
import type { ItineraryDetail, ItineraryHeader } from '#/stores/records/Itinerary';

type ById<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * The requests that are under way for each itinerary, and what the back end has told last. This outlives the
 * screens, because what one screen has asked for still changes the itinerary that the next one shows and has paid.
 */
class OpenWork {
  /** Each settles when the last of the requests that are under way or wait for their turn is done. */
  lastTurns: ById<Promise<unknown>> = {};
  /**
   * When the costings that may still run count as failed. Each goes on, whether or not anybody asks, until the
   * back end says that it has ended.
   */
  costingLimits: ById<number> = {};
  /** What the last reply held. Null while it may have changed since. */
  latest: ById<ItineraryHeader | null> = {};

  constructor() {
    defineStore(this, { persisted: ['costingLimits'], items: ['openCostings'], ofOwner: ['costingLimits'] });
  }

  noteTurn(itineraryId: string, lastTurn?: Promise<unknown>) {
    this.lastTurns = { ...this.lastTurns, [itineraryId]: lastTurn };
  }

  noteCosting(itineraryId: string, limit?: number) {
    this.costingLimits = { ...this.costingLimits, [itineraryId]: limit };
  }

  noteLatest(itineraryId: string, latest?: ItineraryHeader | null) {
    this.latest = { ...this.latest, [itineraryId]: latest };
  }
}

export const openWork = new OpenWork();

const STATUS_INTERVAL = 1500;
/** How long the back end may be out of reach before whoever waits for a costing is told of a failure. */
const PATIENCE = 20_000;
/** A costing that takes longer than this has failed. */
const LONGEST_COSTING = 180_000;

const startOfApp = Date.now() - performance.now();
/** The time by the clock at the app's start. Whoever sets the clock later changes no wait. */
const now = () => Math.round(startOfApp + performance.now());

function mayBeCosting(itineraryId: string): boolean {
  const left = (openWork.costingLimits[itineraryId] ?? 0) - now();
  // More is left only when the clock was set back between two starts of the app.
  return left > 0 && left <= LONGEST_COSTING;
}

export const isWorkOpen = (itineraryId: string) => openWork.lastTurns[itineraryId] !== undefined;

const watchTurns = (onChange: () => void) => reaction(() => openWork.lastTurns, onChange);

export const useIsWorkOpen = (itineraryId: string) =>
  useSyncExternalStore(watchTurns, () => isWorkOpen(itineraryId));

/** Whether the back end has told nothing newer about the itinerary than this record. */
export function isLatest({ itinerary }: ItineraryDetail): boolean {
  const latest = openWork.latest[itinerary.itineraryId];
  return latest === undefined || latest === itinerary;
}

let enteredId: string | undefined;

/**
 * Runs a step of a turn. It throws when the step asks for another turn, which would wait for this one forever. What the
 * step asks for after an `await` isn't noticed, and does wait forever.
 */
export function enterTurn<Result>(itineraryId: string, step: () => Result): Result {
  enteredId = itineraryId;
  try {
    return step();
  } finally {
    enteredId = undefined;
  }
}

/**
 * Sends a request that reads, changes or pays an itinerary, once all earlier ones are done, costings
 * included.
 */
export function inItineraryTurn<Reply>(
  itineraryId: string,
  send: (options: RequestOptions) => Promise<Reply>,
): Promise<Reply> {
  if (enteredId === itineraryId) throw new Error('A turn inside a turn would wait for itself');
  const lastTurn = openWork.lastTurns[itineraryId];

  async function takeTurn() {
    await hydrate(openWork);
    await lastTurn;
    if (mayBeCosting(itineraryId)) {
      await waitForCosting(itineraryId).catch((error: unknown) => {
        if (mayBeCosting(itineraryId)) throw error;
      });
    }
    return enterTurn(itineraryId, () => abortAfterFailure(send));
  }

  function leave() {
    if (openWork.lastTurns[itineraryId] === thisTurn) openWork.noteTurn(itineraryId);
  }

  const reply = takeTurn();
  const thisTurn = reply.then(leave, leave);
  openWork.noteTurn(itineraryId, thisTurn);
  return reply;
}

/** As `inItineraryTurn`, for requests whose reply holds the whole itinerary. */
export const askInTurn = (
  itineraryId: string,
  send: (options: RequestOptions) => Promise<ApiResponse<ItineraryDetail>>,
) =>
  inItineraryTurn(itineraryId, async (options) => {
    const before = openWork.latest[itineraryId];
    openWork.noteLatest(itineraryId, null);
    const reply = await send(options);
    openWork.noteLatest(itineraryId, reply.status === 'SUCCESS' ? (reply.data?.itinerary ?? null) : before);
    return reply;
  });

/** Starts a costing, and resolves once it is complete. */
export const costInTurn = (
  itineraryId: string,
  start: (options: RequestOptions) => Promise<unknown>,
  signal?: AbortSignal,
) =>
  inItineraryTurn(itineraryId, async (options) => {
    if (signal?.aborted) throw new Error('The costing was cancelled');
    openWork.noteLatest(itineraryId, null);
    openWork.noteCosting(itineraryId, now() + LONGEST_COSTING);
    await start(options);
    await waitForCosting(itineraryId, signal);
  });

/** Resolves once the costing is complete. A lost request for the status doesn't end the wait. */
async function waitForCosting(itineraryId: string, signal?: AbortSignal): Promise<void> {
  let answeredAt = now();

  async function checkStatus() {
    const path = buildPath(CONSTANT_checkCostingStatus, { itineraryId });
    const reply = await apiCall<string>(path, {}, 'GET').catch((error: unknown) => {
      if (mayBeCosting(itineraryId) && now() - answeredAt > PATIENCE) throw error;
    });
    if (signal?.aborted) return undefined;

    if (reply) answeredAt = now();
    const hasEnded =
      reply && (reply.status !== 'SUCCESS' || ['COMPLETE', 'ERROR'].includes(reply.data ?? ''));
    if (!hasEnded && mayBeCosting(itineraryId)) return undefined;
    openWork.noteCosting(itineraryId);
    return { isComplete: reply?.status === 'SUCCESS' && reply.data === 'COMPLETE' };
  }

  const { isComplete } = await poll(checkStatus, { interval: STATUS_INTERVAL, signal });
  if (!isComplete) throw new Error('The costing has failed');
}
