import type { StyleProp, ViewStyle } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Link } from '#/stores/records/Link';

/** What every widget takes beside its content. */
export interface FeedWidgetProps {
  /** Sent with the analytics event. */
  widgetName?: string;
  /** Told of each tap that counts, before its link is followed. */
  callback?: () => void;
  /** Of the whole widget, which otherwise keeps the feed's distance from the edges. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function recordWidget(widgetName = '', what = ''): void {
  if (widgetName) recordEvent(analyticsEvents.TripFeed.event, { widget: widgetName + what });
}

/** What a tap on a card of a widget does. */
export function openFromWidget(
  { widgetName, callback }: FeedWidgetProps,
  { link, modalData, deepLink }: Link,
): void {
  recordWidget(widgetName);
  callback?.();
  deepLinkRouter(link, modalData, deepLink);
}
