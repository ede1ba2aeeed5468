import { readJson } from './readJson';

const TIMEOUT = 60_000;

/** JSON from anybody but the company's back end: neither token nor device headers, and any status but 200 fails. */
export async function outsideCall<Data = unknown>(
  url: string,
  { signal, ...init }: RequestInit = {},
  /** For a service that explains its refusals in JSON. */
  { readsAnyStatus = false } = {},
): Promise<Data> {
  const abort = new AbortController();
  const giveUp = () => abort.abort();
  const timer = setTimeout(giveUp, TIMEOUT);
  signal?.addEventListener('abort', giveUp);
  if (signal?.aborted) giveUp();
  try {
    const response = await fetch(url, { ...init, signal: abort.signal });
    if (response.status !== 200 && !readsAnyStatus)
      throw new Error(`Outside service answered ${response.status}`);
    return (await readJson(response)) as Data;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}
