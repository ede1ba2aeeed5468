import { rootStore } from '#/stores/rootStore';

/** Who has booked the selected trip, and for how many. */
export function whoTravels() {
  const { leadPassengerName, passengerCount } = rootStore.passportDetailsStore;
  return { leadPassenger: leadPassengerName || 'NA', passengerCount: passengerCount || 'NA' };
}
