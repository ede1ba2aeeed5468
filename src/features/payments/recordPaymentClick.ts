import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

const { event, click } = analyticsEvents.Payment;

export const recordPaymentClick = (control: keyof typeof click) =>
  recordEvent(event, { click: click[control] });
