import { rootStore } from '#/stores/rootStore';

/** What is to be done on the way counts from the first day of the trip on. */
export function showOnTripChecklist(): boolean {
  const { startDate } = rootStore.itineraries.startEndDates;
  if (!startDate) return false;
  const now = new Date();
  return startDate.getTime() <= Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
}
