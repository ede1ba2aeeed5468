import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import { rootStore } from '#/stores/rootStore';

/** Loads a visa and its ticked documents in the form that `useLoad` takes: it rejects when the visa has failed. */
export async function loadVisa(visaId: string): Promise<void> {
  const { visaStore } = rootStore;
  void askUntilAnswered('visa documents', () => visaStore.loadVisaChecklistStatus(visaId));
  if (!(await visaStore.loadVisaDetails(visaId))) throw new Error('The visa could not be loaded');
}
