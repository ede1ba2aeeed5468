import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { composeTimeline } from '#sandbox/world/drafts/composeTimeline';
import type { Wishes } from '#sandbox/world/wishLists';

/** What users have put aside for later, and what the app has to tell them. */
export function savedThingsRoutes({ api }: RouteTable) {
  api.get('mobile/wishlist', ({ user, world }) => success(world.wishLists.listFor(user)));

  api.post('mobile/wishlist/add', ({ user, world }, wishes: Wishes) => {
    world.wishLists.add(user, wishes);
    return success();
  });

  api.delete('mobile/wishlist/remove', ({ user, world }, wishes: Wishes) => {
    world.wishLists.remove(user, wishes);
    return success();
  });

  api.get('itinerary/:itineraryId/notifications', ({ user, world: { savedItineraries, clock }, params }) => {
    const draft = savedItineraries.one(user, params.itineraryId);
    return success(composeTimeline(draft, !!savedItineraries.detailsOf(draft).itinerary.staleCost, clock));
  });

  api.get('user/saveditineraries/v2', ({ user, world }) =>
    success({
      savedItineraries: world.savedItineraries.listFor(user),
      notifications: world.notifications.listFor(user),
    }),
  );
}
