import { useLoad } from '#/foundation/api/useLoad';

/** Runs a store's action, which resolves to whether it worked, and gives `Loaded` what the store holds meanwhile. */
export function useStoreLoad<Data>(data: Data, load: () => Promise<boolean>, inputs: readonly unknown[]) {
  const { data: isLoaded, isLoading, reload } = useLoad(load, inputs);
  return { data, isLoading, hasFailed: !isLoading && !isLoaded, reload };
}
