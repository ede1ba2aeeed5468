import { useLoad } from '#/foundation/api/useLoad';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Spinner } from '#/ui/screen/Spinner';

/** Stands where a question has no choices yet, and runs the store's action that loads them. */
export function MissingChoices({ load }: { load: () => Promise<unknown> }) {
  const { isLoading, reload } = useLoad(load, []);
  return isLoading ? <Spinner /> : <LoadFailed onRetry={reload} />;
}
