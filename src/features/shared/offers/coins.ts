import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';

export const coinKindOf = (isDomestic: boolean | undefined) => (isDomestic ? 'domestic' : 'international');

/** The coins that can pay for a trip. Domestic and international trips have coins of their own. */
export const coinBalanceFor = (coins: LoyaltyCoinsBalance, isDomestic: boolean | undefined) =>
  (isDomestic ? coins.domesticLoyaltyBalance : coins.internationalLoyaltyBalance) || 0;
