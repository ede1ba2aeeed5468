import { reaction } from 'mobx';

import { rootStore } from './rootStore';

/** Loads the user's coins as soon as it is known who that is. Gives a function that ends it. */
export function keepCoinsLoaded(): () => void {
  const { userStore, loyaltyCoinsStore } = rootStore;
  return reaction(
    () => userStore.userDisplayDetails.userId,
    (userId) => {
      const { isKnown, isLoading } = loyaltyCoinsStore;
      if (!userId) void userStore.getUserDisplayDetailsShared();
      else if (!isKnown && !isLoading) void loyaltyCoinsStore.getLoyaltyCoins(userId);
    },
    { fireImmediately: true },
  );
}
