import type { ChildProcess } from 'node:child_process';
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';

const PATIENCE_MS = 5000;

const running = new Set<ChildProcess>();

/** Sends a signal to a process and its helpers. False when none of them is left. */
function signalAll({ pid }: ChildProcess, signal: NodeJS.Signals | 0) {
  try {
    return pid !== undefined && process.kill(-pid, signal);
  } catch {
    return false;
  }
}

async function end(child: ChildProcess) {
  const deadline = Date.now() + PATIENCE_MS;
  signalAll(child, 'SIGINT');
  while (signalAll(child, 0) && Date.now() < deadline) {
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  signalAll(child, 'SIGKILL');
}

let leaving: Promise<never> | undefined;

async function endAll(code: number): Promise<never> {
  await Promise.all([...running].map(end));
  process.exit(code);
}

/** Ends this script, and before it everything that it has started. Only the first call counts. */
export function quit(code: number, reason?: unknown): Promise<never> {
  if (!leaving && reason) console.error(reason);
  leaving ??= endAll(code);
  return leaving;
}

/** However this script ends, nothing that it has started stays behind. */
export function quitCleanly({ codeAfterCtrlC }: { codeAfterCtrlC: number }) {
  process.on('SIGINT', () => quit(codeAfterCtrlC));
  process.on('SIGTERM', () => quit(143));
  process.on('SIGHUP', () => quit(129));
  process.on('uncaughtException', (error) => quit(1, error));
}

interface Options {
  env?: Record<string, string>;
  onLine: (line: string, isError: boolean) => void;
}

/** Starts a command in a process group of its own, so that its helpers can be ended along with it. */
export function startProcess(command: string, args: string[], { env, onLine }: Options) {
  const child = spawn(command, args, {
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...env },
  });
  running.add(child);
  createInterface({ input: child.stdout }).on('line', (line) => onLine(line, false));
  createInterface({ input: child.stderr }).on('line', (line) => onLine(line, true));

  return {
    /** Never resolves when it is this script that ends the process. */
    exitCode: new Promise<number>((resolve) => {
      child.once('error', (error) => {
        onLine(error.message, true);
        resolve(1);
      });
      child.once('close', (code) => leaving || resolve(code ?? 1));
    }),
  };
}
