import { refreshBookingData } from '#/features/shared/bookedTrip/refreshBookingData';
import { runDeferred } from '#/foundation/logging/runDeferred';
import { useReturn } from '#/foundation/navigation/useReturn';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Voucher, VoucherDocument } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';

/**
 * The item that a voucher's screen was opened with, and the latest voucher of it: a pick-up may have been moved since.
 * `kinds` are the lists that the voucher can stand in. For observers.
 */
export function useLatestVoucher<Item extends { readonly voucher?: Partial<Voucher> }>(
  item: Item,
  ...kinds: Exclude<keyof VoucherDocument, 'itineraryId' | 'insuranceVoucher'>[]
): Item {
  useReturn(() => runDeferred(() => refreshBookingData({ voucher: true })));

  const identifier = item.voucher?.identifier;
  if (!identifier) return item;
  const { selectedVoucher } = rootStore.voucherStore;
  const vouchers = kinds.flatMap((kind) => readRecords<Voucher>(selectedVoucher[kind]));
  const voucher = vouchers.find((known) => known.identifier === identifier);
  return voucher ? { ...item, voucher } : item;
}
