import { showAlert } from '#/foundation/utils/showAlert';

import type { ApiResponse } from './ApiResponse';

/** For a request without the expected answer, or without any. */
export function showNetworkFailure(reply?: ApiResponse): void {
  // Of an expired session the traveller has been told already.
  if (reply?.status !== 'EXPIRED') showAlert('Oops!', 'Network Request Failed...');
}
