import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { CONSTANT_requestCallback } from '#/foundation/constants/endpoints';
import type { SCREEN_REQUEST_CALLBACK_OTP } from '#/foundation/constants/routeNames';
import type { RouteParams } from '#/foundation/navigation/RouteParams';

export type CallbackRequest = RouteParams[typeof SCREEN_REQUEST_CALLBACK_OTP];

/** Asks for a call to a logged-in user, who needs no one-time password. */
export const requestCallback = (request: CallbackRequest): Promise<ApiResponse & { title?: string }> =>
  apiCall(CONSTANT_requestCallback, {
    preferredLanguage: { key: '', name: '', codec: '' },
    otp: '',
    id: '',
    ...request,
  });
