/*
 * Turns the loaded animations into JSON files under assets/animations and keeps that folder in
 * step with them. All texts are built and measured in memory first, so one oversized animation
 * stops the run before the folder is touched.
 */
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { loadAnimations } from './loadAnimations';

const KB = 1024;
const MAX_SIZE = 60 * KB;
const MAX_SIZE_WITH_PICTURE = 300 * KB;

const folder = path.join(__dirname, '../assets/animations');

/** Writes every animation to assets/animations and removes files that no animation has any more. */
const build = async () => {
  const files = (await loadAnimations()).map(({ name, document }) => {
    // The key alone decides, whatever its value: one asset with a `p` raises the limit from 61440
    // to 307200.
    const holdsPicture = document.assets.some((asset) => 'p' in asset);
    const text = JSON.stringify(document);
    return { name: `${name}.json`, text, limit: holdsPicture ? MAX_SIZE_WITH_PICTURE : MAX_SIZE };
  });
  const tooLarge = files.filter(({ text, limit }) => text.length > limit);
  if (tooLarge.length) {
    const list = tooLarge.map(({ name, text, limit }) => `${name}: ${text.length} of ${limit} bytes`);
    throw new Error(`Too large, nothing was written:\n${list.join('\n')}`);
  }

  await mkdir(folder, { recursive: true });
  const known = new Set(files.map(({ name }) => name));
  // Whatever else lies in the folder counts as stale too, including files put there by hand.
  const stale = (await readdir(folder)).filter((file) => !known.has(file));
  await Promise.all(stale.map((file) => rm(path.join(folder, file))));
  await Promise.all(files.map(({ name, text }) => writeFile(path.join(folder, name), text)));

  const total = files.reduce((sum, { text }) => sum + text.length, 0);
  console.log(`${files.length} animations, ${Math.round(total / KB)} KB`);
};

build().catch((error: Error) => {
  console.error(error.message);
  // Setting the code instead of exiting lets pending output finish, while the run still counts as
  // failed.
  process.exitCode = 1;
});
