import { useCallback } from 'react';

import { pagePath } from '#/features/explore/requests';
import { useApiRequest } from '#/foundation/api/useApiRequest';

import type { PageWidget } from './PageWidget';

/** Loads a page that the back end lays out: the explore home, unless the request names another. */
export function usePageData<Value = readonly PageWidget[]>() {
  const [request, call] = useApiRequest<readonly { value?: Value }[]>();
  const fetchPage = useCallback((pageName?: string) => call({ route: pagePath(pageName) }), [call]);
  return [request, fetchPage] as const;
}
