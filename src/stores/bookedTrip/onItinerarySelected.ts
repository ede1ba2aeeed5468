import { runDeferred } from '#/foundation/logging/runDeferred';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import type { TripCity } from './tripPlan';

interface SelectedTrip {
  itineraryId: string;
  cities: TripCity[];
}

/**
 * Loads what the screens of a booked trip show: first its vouchers, then, once this has completed, all the rest.
 * Completes with whether the vouchers are there.
 */
export async function onItinerarySelected({ itineraryId, cities }: SelectedTrip): Promise<boolean> {
  const { itineraries, voucherStore, ...stores } = storeRegistry;
  if (!(await voucherStore.selectVoucher(itineraryId))) return false;

  const loads = [
    () => stores.emergencyContactsStore.getEmergencyContacts(cities),
    () => stores.passportDetailsStore.updatePassportDetails(itineraryId),
    () => stores.visaStore.getVisaHomeScreenDetails(),
    () => stores.supportStore.loadFaqDetails(),
    () => stores.tripFeedStore.generateUnlessLoading(),
    () => stores.chatDetailsStore.getUserDetails(),
    () => stores.soFeedbackStore.loadSODetails(itineraryId),
  ];
  // One that fails must not keep the others from starting.
  loads.forEach((load) =>
    runDeferred(() => (itineraries.selectedItineraryId === itineraryId ? load() : undefined)),
  );
  return true;
}
