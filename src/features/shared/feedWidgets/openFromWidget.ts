import type { StyleProp, ViewStyle } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Link } from '#/stores/records/Link';

/** What every widget takes beside its content. */
export interface FeedWidgetProps {
  /** Sent with the analytics event. */
  widgetName?: string;
  /** Called for each tap on a card, before its link is followed. */
  callback?: () => void;
  /** Styles the whole widget. By default its margins are those of the feed. */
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
