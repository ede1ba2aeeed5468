import { getDocumentAsync } from 'expo-document-picker';

import type { LocalFile } from './LocalFile';

const MIME_TYPES = {
  any: '*/*',
  image: 'image/*',
  video: 'video/*',
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
};

export type DocumentKind = keyof typeof MIME_TYPES;

export interface PickedDocument extends LocalFile {
  /** In bytes. Not every source of files tells it. */
  size?: number;
}

/** Lets the user pick one file. Resolves to nothing when they cancel, or when the picker fails. */
export async function pickDocument(
  kinds: readonly DocumentKind[] = ['any'],
): Promise<PickedDocument | undefined> {
  try {
    const { assets } = await getDocumentAsync({ type: kinds.map((kind) => MIME_TYPES[kind]), base64: false });
    const [asset] = assets ?? [];
    return asset && { uri: asset.uri, name: asset.name ?? '', type: asset.mimeType ?? '', size: asset.size };
  } catch {
    return undefined;
  }
}
