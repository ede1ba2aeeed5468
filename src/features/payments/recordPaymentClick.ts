import { clickRecorder } from '#/foundation/analytics/clickRecorder';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

export const recordPaymentClick = clickRecorder(analyticsEvents.Payment);
