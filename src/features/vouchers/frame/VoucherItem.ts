/** A booked item with its voucher, as a voucher screen is opened with it. Any of it may be missing. */
export type VoucherItem<Item, ItemVoucher> = Partial<Item> & { readonly voucher?: Partial<ItemVoucher> };
