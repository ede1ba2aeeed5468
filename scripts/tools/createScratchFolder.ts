import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** A new temporary folder that is gone once the script has ended. */
export function createScratchFolder(): string {
  const folder = mkdtempSync(path.join(tmpdir(), 'quilmora-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  return folder;
}
