import { getMembershipTierInfo } from './getMembershipTierInfo';

it.each([
  ['Gold', 500_000, 'Gold member', 'Spend ₹3,00,000 to be a Platinum member'],
  ['Silver', 0, 'Silver member', 'Spend ₹3,50,000 to be a Gold member'],
  [null, undefined, 'Silver member', 'Spend ₹3,50,000 to be a Gold member'],
  ['Silver', 400_000, 'Silver member', ''],
  ['Platinum', 900_000, 'Platinum member', ''],
  ['Copper', 0, '', '🎉 Plan your first trip and earn coins'],
])(
  'tells a member of tier %s with %s booked what is missing',
  (tier, booked, memberType, amountToSpendText) => {
    expect(getMembershipTierInfo(tier, booked)).toEqual({ memberType, amountToSpendText });
  },
);
