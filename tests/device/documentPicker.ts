// Stands in for `expo-document-picker`. Without an offered document the user cancels.
import { storedFiles } from './fileSystem';

const offered: object[] = [];
let count = 0;

/** What the user picks next. Its content is its name, unless it is given a size. */
export function offerDocument(
  name: string,
  { type = 'application/pdf', size }: { type?: string; size?: number } = {},
) {
  const uri = `file:///cache/DocumentPicker/${++count}.${name.split('.').pop()}`;
  const bytes = size === undefined ? new TextEncoder().encode(name) : new Uint8Array(size);
  storedFiles.set(uri, bytes);
  offered.push({ uri, name, mimeType: type, size: bytes.length });
}

export async function getDocumentAsync() {
  const asset = offered.shift();
  return { canceled: !asset, assets: asset ? [asset] : null };
}
