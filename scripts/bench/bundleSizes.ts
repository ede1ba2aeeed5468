/*
 * Weighs builds in KB: for the web the scripts that `index.html` names, each compressed by itself,
 * and for Android the `.hbc` files as they lie on disk.
 */
import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const sumInKilobytes = async (sizes: Promise<number>[]) =>
  (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1024;

/** What a browser loads before anything runs, compressed. */
export async function initialScriptSize(web: string) {
  const page = await readFile(path.join(web, 'index.html'), 'utf8');
  // Finds only tags with `src` as their first attribute.
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, source = '']) => source);
  return sumInKilobytes(
    scripts.map(async (script) => gzipSync(await readFile(path.join(web, script))).length),
  );
}

export async function androidBundleSize(android: string) {
  // Looks into subfolders too. Without a bundle the sum is 0.
  const files = await readdir(android, { recursive: true });
  const bundles = files.filter((file) => file.endsWith('.hbc'));
  return sumInKilobytes(bundles.map(async (file) => (await stat(path.join(android, file))).size));
}
