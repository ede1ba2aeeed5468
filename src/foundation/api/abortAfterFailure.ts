import type { RequestOptions } from './createClient';

/** Sends a request that can't arrive late: after its time-out it could otherwise, behind what is sent next. */
export async function abortAfterFailure<Reply>(
  send: (options: RequestOptions) => Promise<Reply>,
): Promise<Reply> {
  const abortHandle = new AbortController();
  try {
    return await send({ abortHandle });
  } catch (error) {
    abortHandle.abort();
    throw error;
  }
}
