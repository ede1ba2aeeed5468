import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import { toastBottom } from '#/foundation/utils/toasts';

/**
 * A list that the back end searches: on mount with `firstQuery`, and at each call of `search`, even with the same
 * query. Only the latest search counts, and when that fails the list before it stays and a toast says so.
 */
export function useSearch<Query, Data>(
  firstQuery: Query,
  request: (query: Query) => Promise<Data>,
  callbacks: { onSuccess?: (data: Data) => void; onError?: (error: unknown) => void } = {},
) {
  const [{ query, count }, setSearch] = useState({ query: firstQuery, count: 0 });
  const load = useLoad(() => request(query), [count], {
    keepPreviousData: true,
    onSuccess: callbacks.onSuccess,
    onError(error) {
      if (load.data) toastBottom('We couldn’t update the list. Please try again.');
      callbacks.onError?.(error);
    },
  });
  const search = (next: Query) => setSearch((last) => ({ query: next, count: last.count + 1 }));

  return { load, query, search };
}
