import { envConfig } from '#/foundation/config/envConfig';
import { isProduction } from '#/foundation/config/environment';
import * as sessionRecording from '#/platform/analytics/sessionRecording';

const isRecording = isProduction();

interface RecordedUser {
  userId: string;
  name: string;
  email: string;
  mobileNumber: string;
}

export function initSmartlook(): void {
  if (isRecording) sessionRecording.startRecording(envConfig.smartlookKey);
}

export function setSmartLookUserIdentifier({ userId, ...properties }: RecordedUser): void {
  if (isRecording) sessionRecording.identifyUser(userId, properties);
}
