/*
 * Fetches the options for building an itinerary and the tournament's leaderboard. Hotels,
 * activities and transfers are asked from the campaign domain through one shared helper, while the
 * leaderboard uses the default of apiCall. Transfers look at the response themselves, because
 * having none is a normal outcome there; the others hand it to requireData.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { envConfig } from '#/foundation/config/envConfig';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_gameItineraryActivityListing,
  CONSTANT_gameItineraryHotelListing,
  CONSTANT_gameItineraryInterCityTransfers,
  CONSTANT_gameItineraryIntraCityTransfers,
  CONSTANT_tournament,
} from '#/foundation/constants/endpoints';

import type { ActivityOptions, HotelOptions, TransferOptions } from './GameOptions';
import type { TournamentLeaderboard } from './result/Tournament';

/**
 * The type parameter is only a promise to the compiler; nothing here checks the data against it.
 */
const askCampaign = <Data>(path: string) =>
  apiCall<Data>(path, {}, 'GET', { baseUrl: envConfig.campaignApiDomain });

export const fetchHotelOptions = (theme: string, cityId: number) =>
  askCampaign<HotelOptions>(buildPath(CONSTANT_gameItineraryHotelListing, { theme, id: cityId })).then(
    requireData,
  );

export const fetchActivityOptions = (theme: string, cityId: number) =>
  askCampaign<ActivityOptions>(buildPath(CONSTANT_gameItineraryActivityListing, { theme, id: cityId })).then(
    requireData,
  );

/** The transfers between two cities, or within one. Resolves to null when the back end offers nothing. */
export async function fetchTransferOptions(theme: string, fromCityId: number, toCityId: number) {
  // Cities 7 and 7 ask for transfers within the city, 7 and 9 for those between the two.
  const { status, data } = await askCampaign<TransferOptions>(
    fromCityId === toCityId
      ? CONSTANT_gameItineraryIntraCityTransfers({ theme, cityId: fromCityId })
      : CONSTANT_gameItineraryInterCityTransfers({ theme, fromCityId, toCityId }),
  );
  // A rejected call isn't caught here and still reaches the caller.
  return status === 'SUCCESS' && data?.transfers ? data : null;
}

export const fetchTournament = (tournamentId?: string, userId?: string) =>
  apiCall<TournamentLeaderboard>(CONSTANT_tournament({ tournamentId, userId }), {}, 'GET').then(requireData);
