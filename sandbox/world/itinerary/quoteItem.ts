import type { CostedItem } from '#/stores/records/CostedItem';
import type { CostedFlight } from '#/stores/records/Flight';

import type { Priced } from './costedItem';
import { toDiff } from './costedItem';
import type { Plan } from './Plan';

export const isSoldOut = ({ status }: Pick<CostedItem, 'status'>) =>
  ['ERROR', 'UNAVAILABLE', 'SOLD_OUT', 'ROOM_SOLD_OUT'].includes(status);

/** The item with what its supplier has said of it. */
export function quoteItem<Item extends CostedItem & { publishedCost?: number }>(
  { item, cost }: Priced<Item>,
  { statuses, priceChanges }: Plan,
  tellsChange: boolean,
): Priced<Item> {
  const change = priceChanges?.[item.configKey] ?? 0;
  return {
    cost: cost + change,
    item: {
      ...item,
      status: statuses?.[item.configKey] ?? item.status,
      ...(item.publishedCost !== undefined && { publishedCost: item.publishedCost + change }),
      ...(change !== 0 && tellsChange && { diff: toDiff(change) }),
    },
  };
}

/** A trip can be booked without its flight, which is then not charged. */
export function withoutSoldOutFare({ item, cost }: Priced<CostedFlight>): Priced<CostedFlight> {
  if (!isSoldOut(item)) return { item, cost };
  const flightErrorDetails = Object.values(item.trips).map(({ routes }) => ({
    departureCityName: routes[0]?.departureCity ?? '',
    arrivalCityName: routes.at(-1)?.arrivalCity ?? '',
  }));
  return { cost: 0, item: { ...item, errorDetail: { flightErrorDetails } } };
}
