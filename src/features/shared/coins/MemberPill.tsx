/*
 * Turns the tier and the booked amount from the loyalty store into the name of a membership, shown
 * in a pill.
 */
import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';
import { Pill } from '#/ui/primitives/Pill';

import { getMembershipTierInfo } from './getMembershipTierInfo';

/** Which kind of member the user is. */
export const MemberPill = observer(function MemberPill() {
  // Both are read during the render, so a change of either updates the pill.
  const { tier, totalBookedAmount } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  return (
    <Pill
      text={getMembershipTierInfo(tier, totalBookedAmount).memberType}
      textProps={{ variant: 'semiBold', fontSize: 12, color: 'primary004' }}
      alignSelf="flex-start"
      backgroundColor="primary001"
    />
  );
});
