/*
 * Records a move between screens in the lead source store, then reports it to the breadcrumb log
 * and both analytics services when the build is production and the screen has changed.
 */
import { isProduction } from '#/foundation/config/environment';
import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';
import { logBreadCrumb } from '#/foundation/logging/logBreadCrumb';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import * as analytics from '#/platform/analytics/analytics';
import * as marketingAnalytics from '#/platform/analytics/marketingAnalytics';

import { sessionId } from './sessionId';

/**
 * Read once when the module loads; later calls reuse it.
 */
const isReporting = isProduction();

/** Keeps which screen the user came from, and gives whether a new screen was reported. */
export function screenTrackerV2(previousName: string, currentName: string): boolean {
  storeRegistry.leadSourceStore.setScreenTrack({
    previous_screen: previousName,
    current_screen: currentName,
  });
  // The store has been told by now, so a repeat such as Home to Home still reaches it but is not
  // reported.
  if (!isReporting || previousName === currentName) return false;

  const { categories, levels } = CONSTANT_errorLoggerEvents;
  logBreadCrumb({
    message: `${previousName} to ${currentName}`,
    category: categories.navigation,
    level: levels.info,
    data: {},
  });
  marketingAnalytics.trackScreen(currentName, { sessionId });
  analytics.logScreenView(currentName);
  return true;
}
