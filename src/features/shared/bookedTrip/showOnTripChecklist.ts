import { rootStore } from '#/stores/rootStore';

/** Whether the tasks for the time on the trip count, as they do from its first day on. */
export function showOnTripChecklist(): boolean {
  const { startDate } = rootStore.itineraries.startEndDates;
  if (!startDate) return false;
  const now = new Date();
  return startDate.getTime() <= Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
}
