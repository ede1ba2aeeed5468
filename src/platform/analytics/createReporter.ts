import { buildSettings } from '#/platform/buildSettings';

const BATCH_MS = 2000;

/** Posts what a measuring service is told, a few reports at a time. What can't be sent is lost. */
export function createReporter(service: string) {
  const { deviceServicesUrl } = buildSettings;
  let batch: { name: string; data: unknown }[] = [];

  async function sendBatch() {
    const reports = batch;
    batch = [];
    try {
      await fetch(`${deviceServicesUrl}reports/${service}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(reports),
      });
    } catch {
      // Measuring never gets in the app's way.
    }
  }

  return function report(name: string, data: unknown = {}): void {
    if (!deviceServicesUrl) return;
    if (batch.length === 0) setTimeout(sendBatch, BATCH_MS);
    batch.push({ name, data });
  };
}
