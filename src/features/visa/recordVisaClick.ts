/*
 * Binds the shared click recorder to the visa event, so callers name just the click.
 */
import { clickRecorder } from '#/foundation/analytics/clickRecorder';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

export const recordVisaClick = clickRecorder(analyticsEvents.Visa);
