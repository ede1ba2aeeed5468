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
  /** Nothing when enough was spent, and the new tier is yet to come. */
  function missingFor(threshold: number, member: string): string {
    const amount = threshold - totalBookedAmount;
    return amount > 0 ? `Spend ₹${getGlobalPriceWithoutSymbol({ amount })} to be a ${member}` : '';
  }

  switch (tier || 'Silver') {
    case 'Platinum':
      return { memberType: 'Platinum member', amountToSpendText: '' };
    case 'Gold':
      return { memberType: 'Gold member', amountToSpendText: missingFor(PLATINUM, 'Platinum member') };
    case 'Silver':
      return { memberType: 'Silver member', amountToSpendText: missingFor(GOLD, 'Gold member') };
    default:
      return { memberType: '', amountToSpendText: '🎉 Plan your first trip and earn coins' };
  }
}
