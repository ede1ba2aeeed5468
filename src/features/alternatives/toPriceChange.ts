import { formatPrice } from '#/foundation/utils/formatPrice';
import type { Diff } from '#/stores/records/CostedItem';

/** The amount after "Higher by" or "Lesser by". Undefined when the price goes neither up nor down. */
export function toPriceChange(diff: Diff | undefined, displayCurrency: string) {
  if (!diff?.diffCost) return undefined;
  const amount = formatPrice(diff.diffCost, displayCurrency);
  if (diff.diffChangeType === 'PRICEINCREASE') return { increasedBy: amount };
  return diff.diffChangeType === 'PRICEDECREASE' ? { decreasedBy: amount } : undefined;
}
