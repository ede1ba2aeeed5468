import { memo } from 'react';

import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';

import { feedWidgetTable, type FeedServices } from './feedWidgetTable';
import { reportWidgetClick } from './requests';
import { spaceBelow } from './spaceBelow';

interface FeedWidgetProps extends FeedServices {
  widget: TripFeedWidget;
  /** The widget's position in the feed, from 0. */
  index: number;
}

/**
 * A widget of the feed. One that can't be drawn, or that this version of the app doesn't know, takes no room.
 */
export const FeedWidget = memo(function FeedWidget(props: FeedWidgetProps) {
  return (
    <WidgetBoundary data={props.widget}>
      <Widget {...props} />
    </WidgetBoundary>
  );
});

function Widget({ widget, index, ...services }: FeedWidgetProps) {
  const { type, data, identifier, widgetName } = widget;
  const draw = feedWidgetTable[type] as ((...args: unknown[]) => React.ReactElement) | undefined;
  const frame = { widgetName, callback: () => trackWidgetClick(identifier), containerStyle: spaceBelow };
  // Widgets with a picture beside a text have it on the left and on the right by turns.
  return draw?.(data, frame, { ...services, imageFirst: index % 2 === 0 });
}

/** Tells the back end that a widget was tapped. */
function trackWidgetClick(identifier: string): void {
  if (!identifier) return;
  const { selectedItineraryId: itineraryId } = rootStore.itineraries;
  reportWidgetClick(itineraryId, identifier).catch(() => undefined);
}
