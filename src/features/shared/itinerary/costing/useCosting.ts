import { useCallback, useEffect, useState } from 'react';

/**
 * Runs the costings of a screen that doesn't share its state with others. They are cancelled when the screen
 * closes.
 */
export function useCosting() {
  const [isCosting, setIsCosting] = useState(false);
  const [life] = useState(() => new AbortController());
  useEffect(() => () => life.abort(), [life]);

  /** Resolves to true when done, and to false when the screen has closed: then there is nothing to report. */
  const run = useCallback(
    async (cost: (signal: AbortSignal) => Promise<unknown>) => {
      setIsCosting(true);
      try {
        await cost(life.signal);
        return true;
      } catch (error) {
        if (life.signal.aborted) return false;
        throw error;
      } finally {
        setIsCosting(false);
      }
    },
    [life],
  );

  return [isCosting, run] as const;
}
