/*
 * Serves the cards and questions of a trip's feed, and notes which questions are done with. Both
 * ways of answering add to the one `answered` list on the trip.
 */
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';

/**
 * The first route below takes the question from its address and reads only the itinerary ID here;
 * the feedback route reads both.
 */
interface Answer {
  itineraryId: string;
  identifier: string;
}

export function feedRoutes({ api }: RouteTable) {
  api.post('mobile/feeds', ({ user, world, query }) =>
    success(world.trips.feedOf(user, world.trips.one(user, query.itineraryId))),
  );

  api.patch('mobile/feed/clicked', () => success());

  api.get('mobile/footers', ({ user, world, query }) =>
    success(world.trips.questionsOf(world.trips.one(user, query.itineraryId))),
  );

  // Questions on cards and days come again until they are answered, or swiped away.
  api.post('mobile/questions/:question', ({ user, world, params }, { itineraryId }: Answer) => {
    const trip = world.trips.one(user, itineraryId);
    // Only the question's name is kept, not what was answered. The list is made with the first
    // answer.
    trip.answered = [...(trip.answered ?? []), params.question];
    return success();
  });

  api.post('mobile/v2/feedback', ({ user, world }, { itineraryId, identifier }: Answer) => {
    const trip = world.trips.one(user, itineraryId);
    trip.answered = [...(trip.answered ?? []), identifier];
    return success();
  });
}
