import { reaction } from 'mobx';

import { rootStore } from './rootStore';

/** Loads the user's coins as soon as it is known who that is. Gives a function that ends it. */
export function keepCoinsLoaded(): () => void {
  return reaction(
    () => rootStore.userStore.userDisplayDetails.userId,
    () => void loadMissingCoins(),
    { fireImmediately: true },
  );
}

async function loadMissingCoins(): Promise<void> {
  const { userStore, loyaltyCoinsStore } = rootStore;
  // They come with a profile that is loaded now.
  await userStore.getUserDisplayDetailsShared();
  const { userId } = userStore.userDisplayDetails;
  const { isKnown, isLoading } = loyaltyCoinsStore;
  if (userId && !isKnown && !isLoading) void loyaltyCoinsStore.getLoyaltyCoins(userId);
}
