import { execFile } from 'node:child_process';
import path from 'node:path';

export const PROJECT = path.resolve(__dirname, '../..');

/** Keeps Expo's commands from asking a network, reporting usage or fetching tools. */
export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' };

export interface ExpoOptions {
  project?: string;
  env?: Record<string, string>;
}

/** Runs an Expo command to its end. What it says is only of interest when it fails. */
export function expo(args: string[], { project = PROJECT, env }: ExpoOptions = {}) {
  const command = path.join(PROJECT, 'node_modules/.bin/expo');
  const options = { cwd: project, env: { ...process.env, ...offline, ...env } };
  return new Promise<void>((resolve, reject) => {
    execFile(command, args, options, (error, stdout, stderr) =>
      error ? reject(new Error(`expo ${args.join(' ')} failed:\n${stdout}${stderr}`)) : resolve(),
    );
  });
}
