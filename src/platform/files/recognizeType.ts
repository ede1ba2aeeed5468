const BEGINNINGS = {
  'application/pdf': '%PDF',
  'image/jpeg': '\xff\xd8\xff',
  'image/png': '\x89PNG',
};

/** Documents may have no extension in their names, and storage servers often don't know what they hold. */
export function recognizeType(bytes: Uint8Array): string | undefined {
  const beginning = String.fromCharCode(...bytes.subarray(0, 4));
  return Object.entries(BEGINNINGS).find(([, known]) => beginning.startsWith(known))?.[0];
}
