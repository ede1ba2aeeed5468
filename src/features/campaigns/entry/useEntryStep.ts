import { RefusalError } from '#/foundation/api/expectSuccess';
import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { useSubmit } from '#/foundation/api/useSubmit';

/** Runs the steps of a form one at a time. A step that fails says so, and the form stays as it is. */
export function useEntryStep() {
  return useSubmit(async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      showNetworkFailure(error instanceof RefusalError ? error.reply : undefined);
      throw error;
    }
  });
}
