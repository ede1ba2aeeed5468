/*
 * Gives analytics and HTTP metrics the same production flag, read before the work is handed to
 * `runDeferred`, so that both are explicitly switched on or off.
 */
import { isProduction } from '#/foundation/config/environment';
import { runDeferred } from '#/foundation/logging/runDeferred';
import * as analytics from '#/platform/analytics/analytics';
import * as httpMetrics from '#/platform/analytics/httpMetrics';

/** Events and requests are measured in production builds only. */
export function toggleAnalyticsByEnvironment(): void {
  const isOn = isProduction();
  runDeferred(() => {
    analytics.setCollection(isOn);
    httpMetrics.setCollection(isOn);
  });
}
