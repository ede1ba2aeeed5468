import { execFile } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

import { offlineExpo } from './offlineExpo';

export const PROJECT = path.resolve(__dirname, '../..');

interface Options {
  project?: string;
  env?: Record<string, string>;
}

/** Builds the app as it is shipped into a new temporary folder, and returns the folder. */
export async function exportApp(platform: 'web' | 'android', { project = PROJECT, env }: Options = {}) {
  const folder = await mkdtemp(path.join(tmpdir(), `quilmora-${platform}-`));
  const expo = path.join(PROJECT, 'node_modules/.bin/expo');
  try {
    await promisify(execFile)(expo, ['export', '--platform', platform, '--output-dir', folder], {
      cwd: project,
      env: { ...process.env, ...offlineExpo, ...env },
    });
  } catch (error) {
    await rm(folder, { recursive: true });
    throw error;
  }
  return folder;
}
