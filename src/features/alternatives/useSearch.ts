import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';

/**
 * A list that the back end searches: on mount with `firstQuery`, and at each call of `search`, even with the same
 * query. Only the latest search counts, and when that fails the list before it stays.
 */
export function useSearch<Query, Data>(
  firstQuery: Query,
  request: (query: Query) => Promise<Data>,
  callbacks?: { onSuccess?: (data: Data) => void; onError?: (error: unknown) => void },
) {
  const [{ query, count }, setSearch] = useState({ query: firstQuery, count: 0 });
  const load = useLoad(() => request(query), [count], { keepPreviousData: true, ...callbacks });
  const search = (next: Query) => setSearch((last) => ({ query: next, count: last.count + 1 }));

  return { load, query, search };
}
