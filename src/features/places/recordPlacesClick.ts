/*
 * Creates the one click recorder that the places code shares.
 */
import { clickRecorder } from '#/foundation/analytics/clickRecorder';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

export const recordPlacesClick = clickRecorder(analyticsEvents.Places);
