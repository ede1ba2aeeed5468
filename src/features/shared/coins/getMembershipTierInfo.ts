import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';

interface MembershipTierInfo {
  memberType: string;
  /** What is missing for the next tier. */
  amountToSpendText: string;
}

/** The rupees that a user must have spent on bookings for a tier. */
const GOLD = 350_000;
const PLATINUM = 800_000;

export function getMembershipTierInfo(tier?: string | null, totalBookedAmount = 0): MembershipTierInfo {
  const missingFor = (threshold: number) =>
    `Spend ₹${getGlobalPriceWithoutSymbol({ amount: threshold - totalBookedAmount })}`;

  switch (tier || 'Silver') {
    case 'Platinum':
      return { memberType: 'Platinum member', amountToSpendText: '' };
    case 'Gold':
      return {
        memberType: 'Gold member',
        amountToSpendText: `${missingFor(PLATINUM)} to be a Platinum member`,
      };
    case 'Silver':
      return { memberType: 'Silver member', amountToSpendText: `${missingFor(GOLD)} to be a Gold member` };
    default:
      return { memberType: '', amountToSpendText: '🎉 Plan your first trip and earn coins' };
  }
}
