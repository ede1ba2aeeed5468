interface PollOptions {
  /** In milliseconds: before the first check, and from the end of each check to the next. */
  interval: number;
  /** Cancels the polling. */
  signal?: AbortSignal;
}

/**
 * Calls `check` until it yields something other than `undefined`, and resolves to that. Rejects when a check throws,
 * and at once when cancelled: whoever catches tells the two apart by `signal.aborted`.
 */
export function poll<Result>(
  check: () => Promise<Result | undefined> | Result | undefined,
  { interval, signal }: PollOptions,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let cancel: () => void;

  return new Promise<Result>((resolve, reject) => {
    cancel = () => {
      clearTimeout(timer);
      reject(new Error('The polling was cancelled'));
    };
    async function checkOnce() {
      const result = await check();
      if (result === undefined) wait();
      else resolve(result);
    }
    function wait() {
      if (signal?.aborted) cancel();
      else timer = setTimeout(() => checkOnce().catch(reject), interval);
    }
    signal?.addEventListener('abort', cancel);
    wait();
  }).finally(() => signal?.removeEventListener('abort', cancel));
}
