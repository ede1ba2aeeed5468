import { isProduction } from '#/foundation/config/environment';
import { runDeferred } from '#/foundation/logging/runDeferred';
import * as analytics from '#/platform/analytics';
import * as httpMetrics from '#/platform/httpMetrics';

/** Events and requests are measured in production builds only. */
export function toggleAnalyticsByEnvironment(): void {
  const isOn = isProduction();
  runDeferred(() => {
    analytics.setCollection(isOn);
    httpMetrics.setCollection(isOn);
  });
}
