import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { rootStore } from '#/stores/rootStore';

/** The answers as a costing takes them. */
export function getRequestedCosting() {
  const { costingConfig } = rootStore.pdgStore;
  return { ...costingConfig, departureDate: toCostingDate(costingConfig.departureDate) };
}
