/**
 * Revokes a crop's object URL, so the browser can free its blob.
 */
export function removeCropFile(path: string): void {
  URL.revokeObjectURL(path);
}
