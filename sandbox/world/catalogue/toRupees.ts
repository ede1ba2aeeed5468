/** Prices are whole tens. */
export const toRupees = (amount: number) => Math.round(amount / 10) * 10;
