/** Cuts the last segment of a name, path or URI at its last dot. Without a dot the extension is empty. */
export function splitFileName(path: string): { fileName: string; stem: string; extension: string } {
  const fileName = path.slice(path.lastIndexOf('/') + 1);
  const dot = fileName.lastIndexOf('.');
  if (dot < 0) return { fileName, stem: fileName, extension: '' };
  return { fileName, stem: fileName.slice(0, dot), extension: fileName.slice(dot + 1) };
}
