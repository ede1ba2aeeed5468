import { rootStore } from '#/stores/rootStore';

/** The store's request in the form that `useLoad` takes: it rejects when it has failed. */
export async function loadVisaHome(): Promise<void> {
  const isLoaded = await rootStore.visaStore.getVisaHomeScreenDetails();
  if (!isLoaded) throw new Error("The trip's visas could not be loaded");
}
