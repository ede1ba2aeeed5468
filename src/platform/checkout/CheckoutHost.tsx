/*
 * Shows the payment sheet for as long as a checkout is open, and loads the sheet's code only once
 * one is.
 */
import { lazy, Suspense } from 'react';

import { useOpenCheckout } from './checkout';

const CheckoutSheet = lazy(async () => ({ default: (await import('./CheckoutSheet')).CheckoutSheet }));

/** Renders the open checkout above the whole app. */
export function CheckoutHost() {
  const options = useOpenCheckout();
  if (!options) return null;
  return (
    <Suspense fallback={null}>
      <CheckoutSheet options={options} />
    </Suspense>
  );
}
