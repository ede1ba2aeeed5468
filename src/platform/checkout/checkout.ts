import { useSyncExternalStore } from 'react';

import { buildSettings } from '#/platform/buildSettings';

/** Written by the back end for the payment provider. */
export interface CheckoutOptions {
  order_id?: string;
  /** In hundredths of the currency. */
  amount?: number;
  currency?: string;
  name?: string;
  description?: string;
}

export interface CheckoutError {
  code: number;
  description: string;
}

/** The result is the provider's proof of payment, which only the back end can read. */
export type CheckoutEnd = { result: object } | { error: CheckoutError };

export const CLOSED_BY_USER = 0;
const NETWORK_ERROR = 2;

const TIMEOUT = 30_000;
const closed: CheckoutEnd = { error: { code: CLOSED_BY_USER, description: 'The checkout was closed.' } };

let current: { options: CheckoutOptions; resolve: (end: CheckoutEnd) => void } | undefined;
const watchers = new Set<() => void>();

/** This checkout stands in for a provider's and takes no money, so it works against the sandbox only. */
export const canTakePayments = () => buildSettings.checkoutUrl !== '';

/** Covers the app until the payment is made, has failed or was given up. Never rejects. */
export function openCheckout(options: CheckoutOptions): Promise<CheckoutEnd> {
  closeCheckout();
  return new Promise((resolve) => show({ options, resolve }));
}

export function closeCheckout(): void {
  finish(closed);
}

/** Has the sandbox's bank accept or decline the payment of the open checkout. */
export async function submitPayment(answer: 'accept' | 'decline'): Promise<void> {
  if (!current || !canTakePayments()) return;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT);
  try {
    const response = await fetch(buildSettings.checkoutUrl + answer, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ order_id: current.options.order_id }),
      signal: abort.signal,
    });
    if (!response.ok) throw new Error(`The bank answered ${response.status}`);
    finish((await response.json()) as CheckoutEnd);
  } catch {
    finish({ error: { code: NETWORK_ERROR, description: 'The bank could not be reached.' } });
  } finally {
    clearTimeout(timer);
  }
}

export function useOpenCheckout(): CheckoutOptions | undefined {
  return useSyncExternalStore(watch, () => current?.options);
}

function finish(end: CheckoutEnd): void {
  const finished = current;
  show(undefined);
  finished?.resolve(end);
}

function show(checkout: typeof current): void {
  current = checkout;
  watchers.forEach((tell) => tell());
}

function watch(tell: () => void): () => void {
  watchers.add(tell);
  return () => watchers.delete(tell);
}
