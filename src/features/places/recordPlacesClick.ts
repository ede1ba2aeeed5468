import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

const { event, click } = analyticsEvents.Places;

export const recordPlacesClick = (control: keyof typeof click, type?: string) =>
  recordEvent(event, { click: click[control], ...(type && { type }) });
