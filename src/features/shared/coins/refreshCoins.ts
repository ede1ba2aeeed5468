import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import { rootStore } from '#/stores/rootStore';

/** For after coins were spent or given back, also if no answer has told whether they were. */
export function refreshCoins(): void {
  const { userStore, loyaltyCoinsStore } = rootStore;
  const { userId } = userStore.userDisplayDetails;
  if (userId) void askUntilAnswered('coins', () => loyaltyCoinsStore.getLoyaltyCoins(userId));
}
