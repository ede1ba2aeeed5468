export interface FetchedDocument {
  bytes: Uint8Array<ArrayBuffer>;
  /** As the server names it; empty when it doesn't. */
  type: string;
}

/** A connection can stay open although nothing comes any more. */
const LONGEST_SILENCE_MS = 60_000;

const downloads = new Set<AbortController>();

/** Ends the downloads that are under way: they fail. */
export function stopDownloads(): void {
  downloads.forEach((download) => download.abort());
}

/** Fails when nothing has come for a minute, and when `stopDownloads` is called. */
export async function fetchDocument(
  address: string,
  onProgress: (fraction: number) => void,
): Promise<FetchedDocument> {
  const download = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const awaitMore = () => {
    clearTimeout(timer);
    timer = setTimeout(() => download.abort(), LONGEST_SILENCE_MS);
  };
  downloads.add(download);
  awaitMore();
  try {
    return await read(address, download.signal, (fraction) => {
      awaitMore();
      if (fraction !== undefined) onProgress(fraction);
    });
  } finally {
    clearTimeout(timer);
    downloads.delete(download);
  }
}

/** Any answer but a plain 200 is a failure: what comes with it is not the document. Nor is a web page. */
async function read(
  address: string,
  signal: AbortSignal,
  onPiece: (fraction?: number) => void,
): Promise<FetchedDocument> {
  const response = await fetch(address, { signal });
  if (response.status !== 200 || !response.body) throw new Error(`Download answered ${response.status}`);

  const expected = Number(response.headers.get('Content-Length'));
  const pieces: Uint8Array[] = [];
  let length = 0;
  const reader = response.body.getReader();
  for (let read = await reader.read(); !read.done; read = await reader.read()) {
    pieces.push(read.value);
    length += read.value.byteLength;
    onPiece(expected ? Math.min(length / expected, 1) : undefined);
  }
  // The announced length of a compressed answer is that of the bytes as they were sent.
  const isCutOff = length < expected && !response.headers.has('Content-Encoding');
  if (isCutOff) throw new Error(`Download ended after ${length} of ${expected} bytes`);
  const bytes = join(pieces, length);
  if (isWebPage(bytes)) throw new Error('Download brought a web page');
  return { bytes, type: response.headers.get('Content-Type') ?? '' };
}

/** A hotel's Wi-Fi answers every request with its own login page. */
function isWebPage(bytes: Uint8Array): boolean {
  return /^(\xef\xbb\xbf)?\s*</.test(String.fromCharCode(...bytes.subarray(0, 100)));
}

function join(pieces: Uint8Array[], length: number): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(length);
  let offset = 0;
  for (const piece of pieces) {
    bytes.set(piece, offset);
    offset += piece.byteLength;
  }
  return bytes;
}
