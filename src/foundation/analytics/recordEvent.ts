/*
 * Sends each recorded event to the back end and to two analytics services, in production builds
 * only. recordEvent defers the work and returns at once, so callers neither wait nor learn the
 * outcome. sendEvent then refuses reserved names, leaves a breadcrumb, adds the session and lead
 * source, and passes the same attributes to all three receivers.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { isProduction } from '#/foundation/config/environment';
import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';
import { CONSTANT_event } from '#/foundation/constants/endpoints';
import { hideSecrets } from '#/foundation/logging/hideSecrets';
import { logBreadCrumb } from '#/foundation/logging/logBreadCrumb';
import { logError } from '#/foundation/logging/logError';
import { runDeferred } from '#/foundation/logging/runDeferred';
import * as analytics from '#/platform/analytics/analytics';
import * as marketingAnalytics from '#/platform/analytics/marketingAnalytics';

import { buildLeadSource } from './buildLeadSource';
import { sessionId } from './sessionId';

/** The analytics service records these by itself. */
const RESERVED_NAMES = new Set([
  'app_clear_data',
  'app_uninstall',
  'app_update',
  'error',
  'first_open',
  'first_visit',
  'first_open_time',
  'first_visit_time',
  'in_app_purchase',
  'notification_dismiss',
  'notification_foreground',
  'notification_open',
  'notification_receive',
  'os_update',
  'session_start',
  'screen_view',
  'user_engagement',
  'ad_impression',
  'ad_click',
  'ad_query',
  'ad_exposure',
  'adunit_exposure',
  'ad_activeview',
]);

/**
 * Matched by exact name, so an event missing from this set goes out without `isPostTrip` rather
 * than with `false`.
 */
const POST_TRIP_EVENTS = new Set([
  'YourBookings',
  'TripFeed',
  'Journal',
  'Bookings',
  'BookedItinerary',
  'Tools',
  'Payment',
  'Places',
  'weather_tile_click',
  'CommonPhrases',
  'EmergencyContacts',
  'PackingChecklist',
  'CurrencyConverter',
  'Visa',
  'Chat',
  'trip_view_scroll',
  'trip_view_lite_scroll',
  'trip_highlights_scroll',
  'voucher_header_view_voucher_click',
  'chat_call_support_click',
]);

/**
 * Read once when the module loads; a later change of environment has no effect.
 */
const isRecording = isProduction();

/** The one way to record what the user does. Only production builds do. */
export function recordEvent(name: string, attributes?: object): void {
  if (isRecording) runDeferred(() => sendEvent(name, attributes));
}

async function sendEvent(name: string, params: object = {}): Promise<void> {
  // This comes before any sending, so a reserved name reaches none of the three receivers.
  if (RESERVED_NAMES.has(name)) {
    logError(`Invalid analytics event ${name}`, { params });
    return;
  }
  const { messages, categories, levels } = CONSTANT_errorLoggerEvents;
  logBreadCrumb({
    message: messages.analyticsEvent,
    category: categories.analytics,
    level: levels.info,
    // A function, so secrets are hidden when the breadcrumb's data is asked for.
    data: () => ({ event: name, params: hideSecrets(params) }),
  });
  // The caller's params come first, so a `sessionId` or `lead_source` among them is overwritten.
  const attributes = {
    ...params,
    sessionId,
    lead_source: await buildLeadSource(),
    ...(POST_TRIP_EVENTS.has(name) && { isPostTrip: true }),
  };
  // The client has logged a failure; the other services get the event all the same.
  apiCall(CONSTANT_event, { name, attributes }).catch(() => undefined);
  // The request above isn't awaited, so a slow back end doesn't hold up these two.
  marketingAnalytics.trackEvent(name, attributes);
  analytics.logEvent(name, attributes);
}
