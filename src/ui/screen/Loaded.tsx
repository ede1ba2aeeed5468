import { Observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import type { LoadState } from '#/foundation/api/useLoad';
import { logError } from '#/foundation/logging/logError';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';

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
 * Data that can't be rendered counts as a failed load.
 */
export function Loaded<Data>({
  load: { data, isLoading, hasFailed, reload },
  loading = <Spinner />,
  failed = <LoadFailed onRetry={reload} />,
  empty,
  isEmpty = (items) => Array.isArray(items) && items.length === 0,
  children,
}: LoadedProps<Data>) {
  function choose() {
    if (data !== undefined && !isEmpty(data)) return children(data);
    if (isLoading) return loading;
    if (hasFailed) return failed;
    return data === undefined || empty !== undefined ? empty : children(data);
  }

  return (
    <ErrorBoundary
      data={data}
      fallback={isLoading ? loading : failed}
      onError={(error, errorInfo) => logError(error, { errorInfo })}
    >
      <Observer>{() => <>{choose()}</>}</Observer>
    </ErrorBoundary>
  );
}
