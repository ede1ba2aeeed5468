import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import type { RootStore } from '#/stores/rootStore';

/** Registers stores that have only the members which the code under test reads. */
export function standInStores(stores: { [Key in keyof RootStore]?: object }): void {
  updateStoreService(stores as Partial<RootStore>);
}
