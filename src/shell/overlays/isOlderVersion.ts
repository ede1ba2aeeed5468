const VERSION = /^\d+(\.\d+)*$/;

/** Compares versions such as "4.12.0" part by part. What is no version is older than none. */
export function isOlderVersion(version: string, minimum: unknown): boolean {
  if (typeof minimum !== 'string' || !VERSION.test(minimum) || !VERSION.test(version)) return false;
  const parts = version.split('.').map(Number);
  const wanted = minimum.split('.').map(Number);
  const differing = wanted.findIndex((part, index) => part !== (parts[index] ?? 0));
  return differing >= 0 && (parts[differing] ?? 0) < wanted[differing]!;
}
