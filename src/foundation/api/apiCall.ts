import { logoutExpiredSession } from '#/foundation/session/logout';

import type { ApiResponse } from './ApiResponse';
import { createClient } from './createClient';
import type { RequestOptions } from './createClient';
import { showExpiryNotice } from './showExpiryNotice';

const send = createClient({
  ownHeaders: { 'Content-Type': 'application/json' },
  expireSession(notice) {
    if (notice.isShown) return;
    logoutExpiredSession();
    notice.isShown = true;
    showExpiryNotice();
  },
});

/** The road to the company's back end for everything but uploads. `outsideCall` is the road to everybody else. */
export function apiCall<Data = unknown>(
  path: string,
  body: object = {},
  method = 'POST',
  options: RequestOptions = {},
): Promise<ApiResponse<Data>> {
  return send<Data>({ ...options, path, method, content: JSON.stringify(body), fields: body });
}
