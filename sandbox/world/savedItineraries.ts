import type { SavedItinerary } from '#/stores/records/Notification';
import { Refusal } from '#sandbox/frame/reply';
import { cityById } from './catalogue/cities';
import type { Clock } from './clock';
import type { Ids } from './createIds';
import { toDayAndMonth } from './dates';
import { composeItinerary } from './itinerary/composeItinerary';
import type { Plan } from './itinerary/Plan';
import type { Person } from './people';
import { islandDays, parisForTwo, stayInDubai } from './trips/plans';

/** An itinerary that somebody has begun and not booked. */
interface Draft {
  itineraryId: string;
  plan: Plan;
  /** Days from today. */
  startsIn: number;
  /** Days before today. */
  editedAgo: number;
}

export function createSavedItineraries(clock: Clock, ids: Ids) {
  const byOwner: Record<string, Draft[]> = {
    meera: [
      { itineraryId: 'meera-saved-paris', plan: parisForTwo(), startsIn: 40, editedAgo: 1 },
      { itineraryId: 'meera-saved-island', plan: islandDays(), startsIn: 60, editedAgo: 4 },
      { itineraryId: 'meera-saved-stay', plan: stayInDubai(), startsIn: 25, editedAgo: 9 },
    ],
  };
  const of = (user: Person) => (byOwner[user.userId] ??= []);

  return {
    add(user: Person, plan: Plan, startsIn: number) {
      const draft = { itineraryId: ids.next('itinerary'), plan, startsIn, editedAgo: 0 };
      of(user).unshift(draft);
      return draft;
    },
    /** Nobody else's. */
    one(user: Person, itineraryId: string | undefined) {
      const draft = of(user).find((own) => own.itineraryId === itineraryId);
      if (!draft) throw new Refusal('ERROR', 'There is no such itinerary');
      return draft;
    },
    detailsOf: ({ plan, itineraryId, startsIn }: Draft) =>
      composeItinerary(plan, itineraryId, clock.day(startsIn)),
    listFor: (user: Person): SavedItinerary[] =>
      of(user).map(({ itineraryId, plan, editedAgo }) => {
        const route = plan.stops.map(({ cityId }) => cityById(cityId));
        return {
          itineraryId,
          version: plan.version,
          title: plan.title,
          image: route[0]?.pictures[0],
          citiesArr: route.map(({ name }) => ({ cityName: name })),
          lastEdited: `Edited on ${toDayAndMonth(clock.day(-editedAgo))}`,
        };
      }),
  };
}
