import { chromium } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];
const MINUTE_MS = 60_000;

const ADVICE =
  'The browser journeys need Chromium, and none was found or could be installed. ' +
  'Install Chromium or Chrome, or set CHROMIUM_PATH to the program.';

function findInstalled() {
  const folders: string[] = process.env.PATH?.split(path.delimiter) ?? [];
  const onPath = COMMANDS.flatMap((command) => folders.map((folder) => path.join(folder, command)));
  return [...onPath, ...MAC_APPS, chromium.executablePath()].find((file) => existsSync(file));
}

/** What the installer says is shown when it fails. */
function run(command: string, args: string[]) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
  const giveUpAt = Date.now() + 10 * MINUTE_MS;
  for (;;) {
    const result = spawnSync(command, args, { env, encoding: 'utf8', timeout: 10 * MINUTE_MS });
    if (result.status === 0) return;
    // A machine that has just booted updates itself, and lets nobody else install anything meanwhile.
    if (!result.stderr.includes('Could not get lock') || Date.now() > giveUpAt) {
      return console.error(
        [command, ...args].join(' '),
        'failed:',
        result.error ?? '',
        result.stdout,
        result.stderr,
      );
    }
    spawnSync('sleep', ['5']);
  }
}

function installFromDistribution() {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  run('apt-get', ['update']);
  run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium', 'fonts-liberation']);
}

function downloadForTests() {
  run(process.execPath, [require.resolve('@playwright/test/cli'), 'install', 'chromium']);
}

/** The path of a Chromium, which is installed first when the machine has none. */
export function findChromium(): string {
  const chosen: string | undefined = process.env.CHROMIUM_PATH;
  if (chosen) {
    if (existsSync(chosen)) return chosen;
    throw new Error(`CHROMIUM_PATH names ${chosen}, and there is no such file.`);
  }
  for (const install of [() => {}, installFromDistribution, downloadForTests]) {
    install();
    const found = findInstalled();
    if (found) return found;
  }
  throw new Error(ADVICE);
}
