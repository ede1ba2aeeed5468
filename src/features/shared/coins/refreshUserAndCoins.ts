import { rootStore } from '#/stores/rootStore';

/** Loads the user's details and then their coins, which a booking, a game or a referral may have changed. */
export async function refreshUserAndCoins(): Promise<void> {
  const { userStore, loyaltyCoinsStore } = rootStore;
  await userStore.getUserDisplayDetails();
  const { userId } = userStore.userDisplayDetails;
  if (userId) await loyaltyCoinsStore.getLoyaltyCoins(userId);
}
