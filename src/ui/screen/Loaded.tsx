import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import type { LoadState } from '#/foundation/api/useLoad';

import { LoadFailed } from './LoadFailed';
import { Spinner } from './Spinner';

export interface LoadedProps<Data> {
  /** What `useLoad` returns, or the same facts from a store. */
  load: LoadState<Data> & { reload: () => unknown };
  loading?: ReactNode;
  failed?: ReactNode;
  /** Without it, empty data goes to the children as well. */
  empty?: ReactNode;
  /** A list without items, unless this says otherwise. */
  isEmpty?: (data: Data) => boolean;
  children: (data: Data) => ReactNode;
}

/**
 * Renders one of loading, failed, empty and filled. Data that is there stays through a reload and its failure.
 * An observer, because `children` runs in this render and may read stores.
 */
export const Loaded = observer(function Loaded<Data>({
  load: { data, isLoading, hasFailed, reload },
  loading = <Spinner />,
  failed = <LoadFailed onRetry={reload} />,
  empty,
  isEmpty = (items) => Array.isArray(items) && items.length === 0,
  children,
}: LoadedProps<Data>) {
  if (data !== undefined && !isEmpty(data)) return children(data);
  if (isLoading) return loading;
  if (hasFailed) return failed;
  return data === undefined || empty !== undefined ? empty : children(data);
});
