import { useCallback, useRef, useState } from 'react';

import { apiCall } from './apiCall';
import type { ApiResponse } from './ApiResponse';

interface RequestState<Data> {
  /** The last reply when its status was success … */
  successResponseData?: ApiResponse<Data>;
  /** … or when it was a refusal. */
  failureResponseData?: ApiResponse<Data>;
  isLoading: boolean;
  /** The last call failed without a reply. */
  isError: boolean;
  /** A reply came, whatever its status. */
  isSuccess: boolean;
}

interface CallSettings {
  route?: string;
  method?: string;
  requestBody?: object;
  customDomain?: string;
  customToken?: string;
  customHeader?: Record<string, string>;
  abortController?: AbortController;
}

/** One screen's requests, with the newest one's whole reply and flags as state. */
export function useApiRequest<Data = unknown>() {
  const [state, setState] = useState<RequestState<Data>>({
    isLoading: false,
    isError: false,
    isSuccess: false,
  });

  const newestCall = useRef(0);

  /** Completes with whether the back end said yes, and fails when it said nothing. */
  const call = useCallback(async (settings: CallSettings = {}): Promise<boolean> => {
    const thisCall = ++newestCall.current;
    const finish = (next: RequestState<Data>) => thisCall === newestCall.current && setState(next);
    setState(({ isError, isSuccess }) => ({ isError, isSuccess, isLoading: true }));
    try {
      const reply = await apiCall<Data>(
        settings.route ?? '',
        settings.requestBody,
        settings.method ?? 'GET',
        {
          baseUrl: settings.customDomain,
          authorization: settings.customToken,
          extraHeaders: settings.customHeader,
          abortHandle: settings.abortController,
        },
      );
      if (!reply.status) throw new Error('The reply has no status');
      const isDone = reply.status === 'SUCCESS';
      finish({
        [isDone ? 'successResponseData' : 'failureResponseData']: reply,
        isLoading: false,
        isError: false,
        isSuccess: true,
      });
      return isDone;
    } catch (error) {
      finish({ isLoading: false, isError: true, isSuccess: false });
      throw error;
    }
  }, []);

  return [state, call] as const;
}
