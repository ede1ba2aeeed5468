import { useRef, useState } from 'react';

import { logError } from '#/foundation/logging/logError';

/**
 * For a button that sends something: a press is ignored while `send` is under way. Telling the user of a failure is
 * up to `send`; what it throws is only logged.
 */
export function useSubmit<Args extends unknown[]>(send: (...args: Args) => Promise<unknown>) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Two presses can arrive before the next render.
  const isUnderWay = useRef(false);

  async function submit(...args: Args): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSubmitting(true);
    try {
      await send(...args);
    } catch (error) {
      logError(error);
    } finally {
      isUnderWay.current = false;
      setIsSubmitting(false);
    }
  }

  return [submit, isSubmitting] as const;
}
