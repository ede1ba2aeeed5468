import type { Load } from '#/foundation/api/useLoad';

import { LoadFailed } from './LoadFailed';
import { Spinner } from './Spinner';

export type LoadProgress = Pick<Load<unknown>, 'isLoading' | 'reload'>;

/** Stands in for data that the caller knows to be missing: a load that has ended without it has failed. */
export function NotLoaded({ load }: { load: LoadProgress }) {
  return load.isLoading ? <Spinner /> : <LoadFailed onRetry={load.reload} />;
}
