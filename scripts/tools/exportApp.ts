import { createScratchFolder } from './createScratchFolder';
import type { ExpoOptions } from './expo';
import { expo } from './expo';

/** Builds the app as it is shipped into a scratch folder, and returns the folder. */
export async function exportApp(platform: 'web' | 'android', options?: ExpoOptions) {
  const folder = createScratchFolder();
  // For Android, Gradle asks for source maps too: debug data then goes there instead of into the app.
  const maps = platform === 'android' ? ['--source-maps'] : [];
  await expo(['export', '--platform', platform, '--output-dir', folder, ...maps], options);
  return folder;
}
