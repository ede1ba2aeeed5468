import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';

/** What each worker of the tests takes at most, a browser included. */
const WORKER_BYTES = 2 * 1024 ** 3;

/** Half of the processors, since two runners share them, and no more than a container's memory holds. */
export function countWorkers(): number {
  const memory = process.constrainedMemory() || Infinity;
  const most = Math.min(availableParallelism(), readQuota(), memory / WORKER_BYTES);
  return Math.max(1, Math.floor(most / 2));
}

/** How many processors a container may use. Node.js 20 counts those of the whole machine. */
function readQuota(): number {
  const quota = read('cpu.max') || `${read('cpu/cpu.cfs_quota_us')} ${read('cpu/cpu.cfs_period_us')}`;
  const [time = 0, period = 0] = quota.split(' ').map(Number);
  return time > 0 ? time / period : Infinity;
}

function read(name: string) {
  const file = `/sys/fs/cgroup/${name}`;
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}
