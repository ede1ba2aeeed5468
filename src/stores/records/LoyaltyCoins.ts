/** What the company owes a loyal traveller. One coin is worth one rupee. */
export interface LoyaltyCoinsBalance {
  readonly domesticLoyaltyBalance: number;
  readonly internationalLoyaltyBalance: number;
  readonly userId: string;
  readonly referralCode: string;
  readonly referralAmountCredited: number;
  readonly referralAmountPending: number;
  readonly totalBookedAmount: number;
  readonly tier: 'Silver' | 'Gold' | 'Platinum' | null;
  readonly incrementReferralCount: boolean;
  readonly numberOfReferrals: number;
}
