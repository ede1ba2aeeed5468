import { isProduction } from '#/foundation/config/environment';
import * as crashReports from '#/platform/analytics/crashReports';

import { hideSecretsInText } from './hideSecrets';

const isReporting = isProduction();

export interface CrashReportUser {
  id?: string;
  name?: string;
  email?: string;
  phoneNumber?: string;
}

export function crashlyticsErrorHandler({ error }: { error: unknown }): void {
  if (isReporting) crashReports.recordError(withoutSecrets(error));
}

export async function enableCrashlyticsCollection(): Promise<void> {
  if (isReporting) await crashReports.enableCollection();
}

export async function crashlyticsSetUserData({ id, ...attributes }: CrashReportUser): Promise<void> {
  if (!isReporting) return;
  await Promise.all([crashReports.setUserId(id), crashReports.setAttributes(attributes)]);
}

function withoutSecrets(error: unknown): unknown {
  if (typeof error === 'string') return hideSecretsInText(error);
  if (!(error instanceof Error)) return error;
  const copy = new Error(hideSecretsInText(error.message));
  copy.name = error.name;
  copy.stack = error.stack && hideSecretsInText(error.stack);
  return copy;
}
