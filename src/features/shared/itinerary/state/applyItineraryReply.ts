import { fetchAlerts } from '#/features/shared/itinerary/requests';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { ItineraryState } from './ItineraryState';

/** Throws unless the record has what no screen of an itinerary can do without. */
export function expectItinerary(record: ItineraryDetail | undefined): ItineraryDetail {
  const hasRoute = Array.isArray(record?.itinerary?.allCityKeys);
  if (record && hasRoute && record.iterDayByKey && record.iterCityByKey && record.cityById) return record;
  throw new Error('The reply holds no itinerary');
}

/** Puts the itinerary of a reply in place of the one at hand, and has its alerts follow. Throws on a refusal. */
export function applyItineraryReply(flow: Flow<ItineraryState>, reply: ApiResponse<ItineraryDetail>) {
  const itineraryDetail = expectItinerary(expectSuccess(reply).data);
  flow.set({ itineraryDetail, mayBeOutdated: false });

  const { itineraryId, staleCost } = itineraryDetail.itinerary;
  if (!staleCost) void askUntilAnswered(`alerts of ${itineraryId}`, () => loadAlerts(flow, itineraryDetail));
  return itineraryDetail;
}

/** Resolves to whether nothing is left to ask: the former alerts may be about what has left the trip. */
async function loadAlerts({ get, set, signal }: Flow<ItineraryState>, itineraryDetail: ItineraryDetail) {
  const isOver = () => signal.aborted || get().itineraryDetail !== itineraryDetail;
  if (isOver()) return true;
  try {
    const { data } = expectSuccess(await fetchAlerts(itineraryDetail.itinerary.itineraryId));
    if (!isOver()) set({ alertMessages: data?.alertMessages ?? {} });
    return true;
  } catch (error) {
    logError(error);
    return false;
  }
}
