import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

/** The aim for the scripts of a start, compressed. */
export const MAX_START_KB = 450;

/** The paths of the scripts that the page of a web build loads by itself. */
export async function firstScripts(web: string) {
  const page = await readFile(path.join(web, 'index.html'), 'utf8');
  return [...page.matchAll(/<script src="([^"]+)"/g)].map(([, source = '']) => source);
}

/** The compressed size of these scripts in KB. */
export async function firstScriptSize(web: string) {
  const scripts = await Promise.all(
    (await firstScripts(web)).map((script) => readFile(path.join(web, script))),
  );
  return scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1024;
}
