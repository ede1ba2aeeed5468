import { stripVTControlCharacters } from 'node:util';

import { countWorkers } from './tools/countWorkers';
import { quit, quitCleanly, startProcess } from './tools/processes';

interface Check {
  name: string;
  command: string;
  /** The line of the output that tells how much was tested. */
  summary?: RegExp;
}

const workers = countWorkers();

const CHECKS: Record<string, Check> = {
  types: { name: 'Types', command: 'tsc --noEmit' },
  lint: { name: 'Linter', command: 'eslint . --max-warnings 0' },
  format: { name: 'Formatting', command: 'prettier --check .' },
  jest: {
    name: 'Unit and screen tests',
    command: `jest --maxWorkers=${workers}`,
    summary: /^Tests: +(.*)$/m,
  },
  browser: {
    name: 'Browser journeys',
    command: `playwright test --workers=${workers}`,
    summary: /^ *(\d+ passed.*)$/m,
  },
};

const NAME_WIDTH = Math.max(...Object.values(CHECKS).map(({ name }) => name.length));

async function passes({ name, command, summary }: Check) {
  const startedAt = Date.now();
  const lines: string[] = [];
  const [program = '', ...args] = command.split(' ');
  const env = process.stdout.isTTY ? { FORCE_COLOR: '1' } : undefined;
  const { exitCode } = startProcess(program, args, { env, onLine: (line) => lines.push(line) });
  const passed = (await exitCode) === 0;

  const output = lines.join('\n');
  const seconds = `${Math.round((Date.now() - startedAt) / 1000)} s`;
  const tested = summary?.exec(stripVTControlCharacters(output))?.[1] ?? '';
  console.log(`${passed ? '✓' : '✗'} ${name.padEnd(NAME_WIDTH)} ${seconds.padStart(6)}  ${tested}`.trimEnd());
  if (!passed) console.log(`\n${output}\n`);
  return passed;
}

async function main() {
  quitCleanly({ codeAfterCtrlC: 130 });
  const chosen = process.argv.slice(2);
  const unknown = chosen.filter((key) => !(key in CHECKS));
  if (unknown.length > 0) {
    return quit(1, `There is no check "${unknown.join('", "')}", only ${Object.keys(CHECKS).join(', ')}.`);
  }

  const checks = Object.entries(CHECKS).filter(([key]) => chosen.length === 0 || chosen.includes(key));
  const results = await Promise.all(checks.map(([, check]) => passes(check)));
  const failed = checks.filter((_, index) => !results[index]).map(([, { name }]) => name);
  if (failed.length > 0) console.log(`Failed: ${failed.join(', ')}`);
  return quit(failed.length > 0 ? 1 : 0);
}

void main();
