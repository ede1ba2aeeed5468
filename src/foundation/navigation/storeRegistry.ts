import type { RootStore } from '#/stores/rootStore';

/** Every store under its key, for code that is no screen. Filled once at start-up. */
export const storeRegistry = {} as RootStore;

export function updateStoreService(stores: Partial<RootStore>): RootStore {
  return Object.assign(storeRegistry, stores);
}
