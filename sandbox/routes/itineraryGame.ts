/*
 * Serves the choices of the itinerary game. Months, durations and cities come straight from the
 * `australia` data, while hotels, activities and transfers are made for a city that the query
 * names by id. That id goes through `gameCityById` before a list is built.
 */
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { australia, gameCityById } from '#sandbox/world/games/australia';
import { gameActivities } from '#sandbox/world/games/gameActivities';
import { gameHotels } from '#sandbox/world/games/gameHotels';
import { transfersBetween, transfersWithin } from '#sandbox/world/games/gameTransfers';

const BOARD = 'v1/static/kantera-board/:theme';

/** The lists for the itinerary game, which are the same for every theme. */
export function itineraryGameRoutes({ api }: RouteTable) {
  api.get(`${BOARD}/months`, () => success(australia.months));
  api.get(`${BOARD}/durations`, () => success(australia.durations));
  api.get(`${BOARD}/cities`, () => success(australia.cities));

  // Hotels are the only list that also takes a day, which comes from the world's clock.
  api.get(`${BOARD}/hotels`, ({ world, query }) =>
    success(gameHotels(gameCityById(query.cityId), world.clock.day(30))),
  );
  api.get(`${BOARD}/activities`, ({ query }) => success(gameActivities(gameCityById(query.cityId))));
  api.get(`${BOARD}/intra-city-transfers`, ({ query }) =>
    success(transfersWithin(gameCityById(query.cityId))),
  );
  // The order of the two cities gives the direction of travel.
  api.get(`${BOARD}/inter-city-transfers`, ({ query }) =>
    success(transfersBetween(gameCityById(query.fromCityId), gameCityById(query.toCityId))),
  );
}
