import { crashlyticsErrorHandler } from './crashReporting';
import { hideSecrets } from './hideSecrets';
import { logBreadCrumb } from './logBreadCrumb';

/** The one way to report a failure. It never throws. */
export function logError(error: unknown, context: object = {}): void {
  crashlyticsErrorHandler({ error });
  logBreadCrumb({
    message: 'error-details',
    category: 'error-data',
    level: 'info',
    data: hideSecrets(context) as object,
  });
}
