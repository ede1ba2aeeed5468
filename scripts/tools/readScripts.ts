import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';

/** All the code of a build: scripts for the browser, bytecode for Android. */
export async function readScripts(build: string) {
  const files = await readdir(build, { recursive: true });
  const scripts = files.filter((file) => /\.(js|hbc)$/.test(file));
  return Promise.all(scripts.map((file) => readFile(path.join(build, file))));
}
