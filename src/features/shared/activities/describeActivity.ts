import type { CardLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { formatPrice } from '#/foundation/utils/formatPrice';
import type { Activity } from '#/stores/records/Activity';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';

/** Such as "Half day tour". */
export const describeTour = ({ selectedTourGrade }: Activity) =>
  selectedTourGrade?.durationType ? `${formatEnumLabel(selectedTourGrade.durationType)} day tour` : '';

export const durationLines = ({ selectedTourGrade }: Activity): CardLine[] =>
  selectedTourGrade?.duration ? [{ icon: 'Clock', text: selectedTourGrade.duration }] : [];

/** The price badge of a card. A cost that comes without a difference has nothing to be compared with. */
export function describeActivityPrice({ selectedTourGrade }: Activity, displayCurrency: string) {
  const { diff, cost } = selectedTourGrade ?? {};
  if (!diff?.diffCost) return { samePrice: Boolean(diff) || !cost };

  const amount = formatPrice(diff.diffCost, displayCurrency);
  return diff.diffChangeType === 'PRICEINCREASE'
    ? { priceDiff: true, priceIncreasedBy: amount }
    : { priceDiff: true, priceDecreasedBy: amount };
}
