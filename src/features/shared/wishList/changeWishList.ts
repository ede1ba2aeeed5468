import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_addWishList, CONSTANT_removeWishList } from '#/foundation/constants/endpoints';
import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import { watchReset } from '#/stores/machinery/defineStore';
import { inOrder } from '#/stores/machinery/inOrder';
import { rootStore } from '#/stores/rootStore';

export interface Wish {
  /** The id of a package or a deal. */
  campaignItineraryId?: string;
  /** The id of a hotel. `cost` is its present price. */
  planningToolId?: number;
  cost?: number;
}

/** Saves or removes something. Completes with whether that was done; the list is loaded anew either way. */
export async function changeWishList(change: 'add' | 'remove', wish: Wish, userId: string): Promise<boolean> {
  const [path, method] =
    change === 'add' ? [CONSTANT_addWishList, 'POST'] : [CONSTANT_removeWishList, 'DELETE'];
  const hasLoggedOut = watchReset(rootStore.wishListStore);
  const thing = `wish ${wish.campaignItineraryId ?? wish.planningToolId}`;
  try {
    const { status } = await inOrder(thing, (options) =>
      apiCall(withQuery(path, { userId }), toBody(wish), method, options),
    );
    return status === 'SUCCESS';
  } catch {
    return false;
  } finally {
    if (!hasLoggedOut()) {
      void askUntilAnswered('wish list', () => rootStore.wishListStore.getWishList(userId));
    }
  }
}

// A missing cost is sent as null: JSON leaves undefined out, and the hotel's id with it.
const toBody = ({ campaignItineraryId, planningToolId, cost }: Wish) =>
  planningToolId === undefined
    ? { campaignItineraries: [campaignItineraryId] }
    : { hotels: { [planningToolId]: cost ?? null } };
