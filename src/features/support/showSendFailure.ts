import { logError } from '#/foundation/logging/logError';
import { rootStore } from '#/stores/rootStore';

export function showSendFailure(error: unknown, title = 'Unable to send message!') {
  logError(error);
  rootStore.infoStore.setError({
    title,
    message: 'Looks like something went wrong, please try again after sometime...',
  });
}
