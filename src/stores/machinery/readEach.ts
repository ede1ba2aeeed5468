import { logError } from '#/foundation/logging/logError';

/** Reads each entry of the back end's list on its own: one that can't be read is missing, the others are there. */
export function readEach<Entry, Result>(
  entries: readonly Entry[] | undefined,
  read: (entry: Entry) => Result,
): Result[] {
  return (entries ?? []).flatMap((entry) => {
    try {
      return [read(entry)];
    } catch (error) {
      logError(error);
      return [];
    }
  });
}
