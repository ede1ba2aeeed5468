import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';

import { crashlyticsErrorHandler } from './crashReporting';
import { hideSecrets } from './hideSecrets';
import { logBreadCrumb } from './logBreadCrumb';

const { messages, categories, levels } = CONSTANT_errorLoggerEvents;

/** The one way to report a failure. It never throws. */
export function logError(error: unknown, context: object = {}): void {
  crashlyticsErrorHandler({ error });
  logBreadCrumb({
    message: messages.errorDetails,
    category: categories.errorData,
    level: levels.info,
    data: () => hideSecrets(context) as object,
  });
}
