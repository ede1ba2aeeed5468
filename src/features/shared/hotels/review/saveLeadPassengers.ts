import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { savePassengers } from '#/features/shared/passengers/requests';
import { expectSuccess } from '#/foundation/api/expectSuccess';

import type { LeadPassenger } from './LeadPassenger';

/** Rejects when the back end refuses, so that no payment follows. */
export function saveLeadPassengers(itineraryId: string, passengers: readonly LeadPassenger[]) {
  const rooms = passengers.map((passenger) => ({
    otherPassengerDetailList: [],
    leadPassengerDetail: { ...passenger, birthDay: passenger.birthDay && toCostingDate(passenger.birthDay) },
  }));
  return savePassengers(itineraryId, rooms).then(expectSuccess);
}
