import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

const { event, click } = analyticsEvents.Visa;

export function recordVisaClick(control: keyof typeof click): void {
  recordEvent(event, { click: click[control] });
}
