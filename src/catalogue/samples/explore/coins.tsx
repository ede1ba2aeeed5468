/*
 * Shows the coin cards against the shared root store instead of fixtures. A button writes new
 * balances to that store, so the change also reaches whatever else reads it.
 */
import { observer } from 'mobx-react-lite';

import type { Samples } from '#/catalogue/stories';
import { LoyaltyCoinCard } from '#/features/shared/coins/LoyaltyCoinCard';
import { ReferNowCard } from '#/features/shared/coins/ReferNowCard';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';

const { loyaltyCoinsStore } = rootStore;

/**
 * As an observer it renders again when the balances it read are replaced, which updates the button
 * text.
 */
const CoinsThatCanBeSpent = observer(function CoinsThatCanBeSpent() {
  const { loyaltyCoins } = loyaltyCoinsStore;
  // Only the domestic balance counts: with 0 domestic and 4500 international coins the button
  // still offers to earn some.
  const hasCoins = loyaltyCoins.domesticLoyaltyBalance > 0;
  const set = (domesticLoyaltyBalance: number, internationalLoyaltyBalance: number) => {
    const balance = { domesticLoyaltyBalance, internationalLoyaltyBalance, tier: 'Gold' as const };
    // The old fields are spread first, so those not named in balance survive the replacement.
    loyaltyCoinsStore.loyaltyCoins = { ...loyaltyCoins, ...balance };
  };

  return (
    <Box padding={16} gap={16}>
      <LoyaltyCoinCard />
      <LoyaltyCoinCard onlyTotalCoin showKnowMore={false} />
      <Button
        text={hasCoins ? 'Spend them all' : 'Earn some'}
        onPress={() => (hasCoins ? set(0, 0) : set(1200, 4500))}
      />
    </Box>
  );
});

export const loyaltyCoinCardSamples: Samples = { 'Whole and in short': CoinsThatCanBeSpent };

export const referNowCardSamples: Samples = {
  Card: () => (
    <Box padding={16}>
      <ReferNowCard />
    </Box>
  ),
};
