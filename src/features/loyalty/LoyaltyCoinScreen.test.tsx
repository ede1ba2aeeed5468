import { screen } from '@testing-library/react-native';

import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { rootStore } from '#/stores/rootStore';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

test.each([
  ['Silver', 10_000, [60, 0], ['Book for ₹340,000 to become Gold member']],
  ['Gold', 500_000, [100, 60], ['Book for ₹300,000 to become Platinum member']],
  ['Platinum', 900_000, [100, 100], []],
  ['Bronze', 0, [0, 0], ['🎉 Plan your first trip and earn coins']],
])('the tier %s shows how far the next one is', async (tier, totalBookedAmount, fills, lines) => {
  const balance = { ...sandbox.world.coins.balanceOf(sandbox.world.people.kabir), tier, totalBookedAmount };
  jest.spyOn(sandbox.world.coins, 'balanceOf').mockReturnValue(balance as LoyaltyCoinsBalance);
  await openRoute('LoyaltyCoin', {
    as: 'kabir',
    before: () => rootStore.loyaltyCoinsStore.getLoyaltyCoins('kabir'),
  });

  const bars = await screen.findAllByRole('progressbar', { name: / to / });
  expect(bars.map(({ props }) => props['aria-valuenow'])).toEqual(fills);
  const shown = screen.queryAllByText(/^Book for|^🎉/);
  expect(shown).toHaveLength(lines.length);
  lines.forEach((line) => screen.getByText(line));
});

test('who asks about referrals reads their terms instead of the tiers', async () => {
  await openRoute('LoyaltyCoin', { as: 'kabir', params: { knowMoreAboutReferral: true } });
  await screen.findByText(/^A referral is qualified/);
  expect(screen.queryByText('Platinum')).toBeNull();
  expect(screen.queryByText('Coins cannot be encashed or transferred')).toBeNull();
});
