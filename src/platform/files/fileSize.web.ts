/**
 * Reads the whole file into a blob to learn its size.
 */
export async function fileSize(uri: string): Promise<number> {
  const response = await fetch(uri);
  return (await response.blob()).size;
}
