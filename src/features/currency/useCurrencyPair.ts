/*
 * Keeps the converter's pair of currencies and converts between them at the store's rates, which
 * are stored per rupee.
 */
import { useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';

const RUPEE = 'INR';
const NO_RATE = '--';

export type Side = 'from' | 'to';

const pairKeyOf = (code: string) => RUPEE + code;

/** The two currencies of the converter. For an `observer`: it reads the rates. */
export function useCurrencyPair() {
  const { appState } = rootStore;
  const [chosen, setChosen] = useState<Partial<Record<Side, string>>>({});
  // A side that was never chosen keeps following its default, so `from` moves to the trip's first
  // currency once the list has loaded. A swap fixes both sides.
  const { from = appState.currencies[0] ?? RUPEE, to = RUPEE } = chosen;
  const { event, click } = analyticsEvents.CurrencyConverter;
  // The rupee needs a rate of its own, under "INRINR". A rate of 0 counts as none.
  const hasRate = (code: string) => Boolean(appState.conversionRates[pairKeyOf(code)]);

  return {
    from,
    to,
    convert(amount: number) {
      // Comes before the test for zero, so a pair without a rate shows "--" for 0 as well.
      if (!hasRate(from) || !hasRate(to)) return NO_RATE;
      if (amount === 0) return '0.00';
      return appState.currencyConverter({ amount, from: pairKeyOf(from), to: pairKeyOf(to) });
    },
    choose(side: Side, code: string) {
      recordEvent(event, { click: click.selectCurrency });
      // The currency is taken even without a rate; the alert explains the dashes that follow.
      setChosen({ ...chosen, [side]: code });
      if (!hasRate(code)) showAlert('This conversion is unavailable');
    },
    swap() {
      recordEvent(event, { click: click.swap });
      if (from !== to) setChosen({ from: to, to: from });
    },
  };
}
