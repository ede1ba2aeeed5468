/*
 * Runs the loyalty page against the sandbox back end. The tests cover the tier progress, the
 * behaviour while the balance can't be fetched, and the switch to the referral terms. Sharing is
 * mocked, so that a test can tell whether an invitation went out.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { shareAnywhere } from '#/platform/links/sharing';
import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

jest.mock('#/platform/links/sharing', () => ({ shareAnywhere: jest.fn() }));

// The amounts add up to the start of the next tier: 10,000 + 340,000 = 350,000 for Gold, and
// 500,000 + 300,000 = 800,000 for Platinum.
test.each([
  ['Silver', 10_000, [60, 0], ['Book for ₹340,000 to become Gold member']],
  ['Gold', 500_000, [100, 60], ['Book for ₹300,000 to become Platinum member']],
  ['Platinum', 900_000, [100, 100], []],
  ['Bronze', 0, [0, 0], ['🎉 Plan your first trip and earn coins']],
])('the tier %s shows how far the next one is', async (tier, totalBookedAmount, fills, lines) => {
  // The balance is read before the spy below takes the place of `balanceOf`.
  const balance = { ...sandbox.world.coins.balanceOf(sandbox.world.people.kabir), tier, totalBookedAmount };
  jest.spyOn(sandbox.world.coins, 'balanceOf').mockReturnValue(balance as LoyaltyCoinsBalance);
  await openRoute('LoyaltyCoin', { as: 'kabir' });

  // The name pattern finds "Silver to Gold" and "Gold to Platinum", in that order, which is the
  // order of `fills`.
  const bars = await screen.findAllByRole('progressbar', { name: / to / });
  expect(bars.map(({ props }) => props['aria-valuenow'])).toEqual(fills);
  const shown = screen.queryAllByText(/^Book for|^🎉/);
  // The count catches a line too many. For Platinum it is the whole check, as there is no line to
  // look for.
  expect(shown).toHaveLength(lines.length);
  lines.forEach((line) => screen.getByText(line));
});

test('without the coins there is neither a tier nor an invitation, until they are there', async () => {
  const share = jest.mocked(shareAnywhere).mockResolvedValue('shared');
  const BALANCE = 'user/rewards/:userId';
  // Four failures are queued together, because the balance may be requested more than once before
  // the reset.
  const failAll = () => [1, 2, 3, 4].forEach(() => sandbox.nextAnswer(BALANCE, 'fail'));
  failAll();
  await openRoute('LoyaltyCoin', { as: 'kabir' });
  await screen.findByText('Try again');
  expect(screen.queryByText('Silver')).toBeNull();
  await press('Refer and earn');
  // The dialog is awaited first; before it appears, the missing share would prove nothing.
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(share).not.toHaveBeenCalled();

  sandbox.reset();
  await press('Refer and earn');
  await waitFor(() => expect(share).toHaveBeenCalledTimes(1));
  const { referralCode } = sandbox.world.coins.balanceOf(sandbox.world.people.kabir);
  expect(share).toHaveBeenCalledWith({ message: expect.stringContaining(referralCode) });
  // The tier appears without a press on "Try again": the successful refresh behind the invitation
  // is enough.
  await screen.findByText('Silver');
});

test('who asks about referrals reads their terms instead of the tiers', async () => {
  await openRoute('LoyaltyCoin', { as: 'kabir', params: { knowMoreAboutReferral: true } });
  await screen.findByText(/^A referral is qualified/);
  expect(screen.queryByText('Platinum')).toBeNull();
  expect(screen.queryByText('Coins cannot be encashed or transferred')).toBeNull();
});
