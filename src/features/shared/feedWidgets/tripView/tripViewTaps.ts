import {
  openFromWidget,
  recordWidget,
  type FeedWidgetProps,
} from '#/features/shared/feedWidgets/openFromWidget';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { TripViewStay } from '#/stores/records/TripFeedWidget';

/** Opens the itinerary on the day on which the stay begins. */
export function openStay(widget: FeedWidgetProps, { link, date }: TripViewStay): void {
  openFromWidget(widget, { link, modalData: { selectedDate: date } });
}

/** Opens the voucher of the way into the city. */
export function openWay({ widgetName }: FeedWidgetProps, { deepLink }: TripViewStay): void {
  recordWidget(widgetName, '_CIRCLE');
  deepLinkRouter('', {}, deepLink);
}
