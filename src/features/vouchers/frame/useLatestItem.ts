import { useLatestTrip } from '#/features/shared/bookedTrip/useLatestTrip';
import type { Voucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';

interface OpenedItem {
  readonly configKey?: string;
  /** Activities have their `configKey` here. */
  readonly costing?: { readonly configKey?: string };
  readonly voucher?: Partial<Voucher>;
}

/**
 * The item that a voucher's screen was opened with, as it is by now: overnight the office may have moved its time or
 * replaced it. `find` looks for it in the selected trip. For observers.
 */
export function useLatestItem<Item extends OpenedItem>(
  opened: Item,
  find: (configKey: string) => Item,
): Item {
  useLatestTrip();

  const { itineraries, voucherStore } = rootStore;
  const { configKey, costing, voucher } = opened;
  const { _id, entityCosting } = itineraries.getCustomCostingsById(voucher?.identifier ?? '');
  if (_id && entityCosting) {
    return { ...opened, ...entityCosting, voucher: voucherStore.getCoustomCostingVoucherById(_id) };
  }
  const latest = find(configKey ?? costing?.configKey ?? '');
  return latest.voucher ? latest : opened;
}
