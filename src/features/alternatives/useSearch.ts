import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import { toastBottom } from '#/foundation/utils/toasts';

/**
 * A list that the back end searches: on mount with `firstQuery`, at each call of `search`, even with the same query,
 * and when `replaced` changes, the item whose place the listed ones could take. Only the latest search counts. When
 * that fails, the list before it stays and a toast says so; `query` is then that of the list, so that the same choice
 * can be made again.
 */
export function useSearch<Query, Data>(
  firstQuery: Query,
  request: (query: Query) => Promise<Data>,
  replaced: unknown,
  callbacks: { onSuccess?: (data: Data) => void; onError?: (error: unknown) => void } = {},
) {
  const [{ latest, count }, setSearch] = useState({ latest: firstQuery, count: 0 });
  const [listed, setListed] = useState(firstQuery);
  const load = useLoad(() => request(latest), [count, replaced], {
    keepPreviousData: true,
    onSuccess(data) {
      setListed(latest);
      callbacks.onSuccess?.(data);
    },
    onError(error) {
      if (load.data) toastBottom('We couldn’t update the list. Please try again.');
      callbacks.onError?.(error);
    },
  });
  const search = (next: Query) => setSearch((last) => ({ latest: next, count: last.count + 1 }));

  return { load, query: load.hasFailed ? listed : latest, search };
}
