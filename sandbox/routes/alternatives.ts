/*
 * Answers requests for what could replace or extend parts of an itinerary: hotels, rooms,
 * activities, flights, trains, other modes of transfer and cities. Routes about a saved itinerary
 * first find it for the user, turn its start into a day on the world's clock and pass both to a
 * function that makes the list. Those replies go out through `success` with INR. The routes for
 * modes and cities work from the request alone and look up no itinerary.
 */
import type { TransferMode } from '#/stores/records/Itinerary';
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { ActivityQuestion } from '#sandbox/world/alternatives/activities';
import { alternativeActivities } from '#sandbox/world/alternatives/activities';
import type { CityQuestion } from '#sandbox/world/alternatives/cities';
import { cityOptions } from '#sandbox/world/alternatives/cities';
import type { HotelQuestion } from '#sandbox/world/alternatives/hotels';
import { alternativeHotels, alternativeRooms } from '#sandbox/world/alternatives/hotels';
import type { FlightQuestion } from '#sandbox/world/alternatives/ways';
import { alternativeFlights, alternativeModes, alternativeTrains } from '#sandbox/world/alternatives/ways';
import { alternateHotelFilters } from '#sandbox/world/catalogue/searchHotels';
import type { World } from '#sandbox/world/createWorld';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import type { Person } from '#sandbox/world/people';

interface ModeQuestion {
  fromCity: number;
  toCity: number;
  currentModes: readonly TransferMode[];
}

/** Handles a request that lists something for the itinerary named in its body. */
const listing =
  <Question>(list: (plan: Plan, firstDay: number, question: Question) => unknown) =>
  ({ user, world }: { user: Person; world: World }, question: Question & { itineraryId: string }) => {
    // The lookup takes the user as well as the id. `startsIn` is relative to the world's clock, so
    // the first day is worked out anew for each request.
    const { plan, startsIn } = world.savedItineraries.one(user, question.itineraryId);
    return success(list(plan, world.clock.day(startsIn), question), INR);
  };

/** The hotels, rooms, activities and journeys that could replace those of an itinerary. */
export function alternativeRoutes({ api }: RouteTable) {
  api.post(
    'hotel/alternates',
    listing((plan, firstDay, question: HotelQuestion) => ({
      hotelCostingVOList: alternativeHotels(plan, firstDay, question),
      alternateHotelFilters,
    })),
  );

  // alternativeRooms takes the plan, the first day and the question in just this order, so it
  // needs no wrapper. Changing its parameters would break this line.
  api.post('hotel/alternaterooms', listing(alternativeRooms));

  api.post(
    'activity/alternates',
    listing((plan, _, question: ActivityQuestion) => alternativeActivities(plan, question)),
  );

  api.post(
    'flight/alternateflights',
    listing((plan, firstDay, question: FlightQuestion) => ({
      comboFlightCostings: alternativeFlights(plan, firstDay, question),
    })),
  );

  // The ids come from the path and there is no body, which is why this route repeats the lookup
  // instead of using `listing`.
  api.get('train/alternates/:itineraryId/:configKey', ({ user, world, params, query }) => {
    const { plan, startsIn } = world.savedItineraries.one(user, params.itineraryId);
    // Query values are text, so the string 'false' would count as true if used directly. A missing
    // flag becomes false. The last two tell what the caller had before, as the route itself
    // remembers no page.
    const page = {
      earlier: query.earlier === 'true',
      later: query.later === 'true',
      hadEarlier: query.earlieravailable === 'true',
      hadLater: query.lateravailable === 'true',
    };
    return success(alternativeTrains(plan, world.clock.day(startsIn), params.configKey, page), INR);
  });

  api.post('itinerary/transfer/alternateModes', (_, { fromCity, toCity, currentModes }: ModeQuestion) =>
    success(alternativeModes(fromCity, toCity, currentModes)),
  );

  // The last city has to stay: [10] gives canRemove false, while [10, 11] gives true for both.
  api.post('city/options/remove', (_, { cities }: { cities: readonly number[] }) => ({
    bare: cities.map((cityId) => ({ cityId, canRemove: cities.length > 1 })),
  }));

  api.post('city/options/add', (_, question: CityQuestion) => ({
    bare: cityOptions(question).map(({ fits, ...city }) => ({ ...city, canAdd: fits })),
  }));

  // The cityId in the path isn't read here; the question in the body decides. Unlike the route for
  // adding, this one leaves out idealNights.
  api.post('city/:cityId/options/replace', (_, question: CityQuestion) => ({
    bare: cityOptions(question).map(({ fits, idealNights, ...city }) => ({ ...city, canReplace: fits })),
  }));
}
