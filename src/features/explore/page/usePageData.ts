import { useCallback } from 'react';

import { useApiRequest } from '#/foundation/api/useApiRequest';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveGlobalData } from '#/foundation/constants/endpoints';
import { getAppVersion, getPlatformName } from '#/platform/device/deviceFacts';

import type { PageWidget } from './PageWidget';

const version = getAppVersion();

/** Loads a page that the back end lays out: the explore home, unless the request names another. */
export function usePageData<Value = readonly PageWidget[]>() {
  const [request, call] = useApiRequest<readonly { value?: Value }[]>();

  const fetchPage = useCallback(
    (pageName?: string) =>
      call({
        route: withQuery(CONSTANT_retrieveGlobalData, {
          pageName: pageName || 'mobile_explore',
          version,
          os: getPlatformName(),
        }),
      }),
    [call],
  );

  return [request, fetchPage] as const;
}
