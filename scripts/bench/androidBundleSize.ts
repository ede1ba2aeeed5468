/*
 * Adds up the lengths of an Android build's scripts, in KB.
 */
import { readScripts } from '#scripts/tools/readScripts';

export async function androidBundleSize(android: string) {
  const bundles = await readScripts(android);
  return bundles.reduce((sum, { length }) => sum + length, 0) / 1024;
}
