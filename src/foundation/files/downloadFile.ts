import { downloadDocument } from '#/platform/files/files';

/** Completes with the path of the stored file. */
export async function downloadFile(
  url: string,
  fileName: string,
  onProgress?: (fraction: number) => void,
): Promise<{ data: string }> {
  return { data: await downloadDocument(url, fileName, onProgress) };
}
