import { RefusalError } from '#/foundation/api/expectSuccess';
import { logError } from '#/foundation/logging/logError';
import { rootStore } from '#/stores/rootStore';

export function showSendFailure(error: unknown, title = 'Unable to send message!') {
  // Of an expired session the traveller has been told already.
  if (error instanceof RefusalError && error.reply.status === 'EXPIRED') return;
  logError(error);
  rootStore.infoStore.setError({
    title,
    message: 'Looks like something went wrong, please try again after sometime...',
  });
}
