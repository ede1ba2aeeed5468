import { logError } from './logError';

/** Runs the work after what is already queued; whatever it throws is logged and goes no further. */
export function runDeferred(work: () => unknown = () => undefined): void {
  setTimeout(async () => {
    try {
      await work();
    } catch (error) {
      logError(error, { type: 'Process crashed in the debouncer' });
    }
  }, 0);
}
