import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';

export const coinKindOf = (isDomestic: boolean | undefined) => (isDomestic ? 'domestic' : 'international');

/** A trip can be paid only with the coins of its own kind. */
export const coinBalanceFor = (coins: LoyaltyCoinsBalance, isDomestic: boolean | undefined) =>
  (isDomestic ? coins.domesticLoyaltyBalance : coins.internationalLoyaltyBalance) || 0;
