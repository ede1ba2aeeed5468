import { fetchAlerts } from '#/features/shared/itinerary/requests';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { ItineraryState } from './ItineraryState';

/** Throws unless the record has what no screen of an itinerary can do without. */
export function expectItinerary(record: ItineraryDetail | undefined): ItineraryDetail {
  const hasRoute = Array.isArray(record?.itinerary?.allCityKeys);
  if (record && hasRoute && record.iterDayByKey && record.iterCityByKey && record.cityById) return record;
  throw new Error('The reply holds no itinerary');
}

/** Puts the itinerary of a reply in place of the one at hand, and has its alerts follow. Throws on a refusal. */
export function applyItineraryReply({ get, set }: Flow<ItineraryState>, reply: ApiResponse<ItineraryDetail>) {
  const itineraryDetail = expectItinerary(expectSuccess(reply).data);
  set({ itineraryDetail, mayBeOutdated: false });

  const { itineraryId, staleCost } = itineraryDetail.itinerary;
  if (!staleCost) {
    fetchAlerts(itineraryId)
      .then(expectSuccess)
      .then(({ data }) => {
        if (get().itineraryDetail === itineraryDetail) set({ alertMessages: data?.alertMessages ?? {} });
      }, logError);
  }
  return itineraryDetail;
}
