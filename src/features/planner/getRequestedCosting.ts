import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { rootStore } from '#/stores/rootStore';

/** The answers in the form that a costing takes. */
export function getRequestedCosting() {
  const { costingConfig } = rootStore.pdgStore;
  return { ...costingConfig, departureDate: toCostingDate(costingConfig.departureDate) };
}
