/*
 * Maps each widget type to a function that draws it. A drawing function gets the widget's data,
 * the frame props common to feed cards, and the feed's services, and passes on what its component
 * needs. The mapped type ties each key to its own data type, so a new widget type without an entry
 * here does not compile.
 */
import type { ReactElement } from 'react';

import { ReferNowCard } from '#/features/shared/coins/ReferNowCard';
import { AlertCard } from '#/features/shared/feedWidgets/alerts/AlertCard';
import { AlertCardV2 } from '#/features/shared/feedWidgets/alerts/AlertCardV2';
import { BigImageCard } from '#/features/shared/feedWidgets/BigImageCard';
import { DayAhead } from '#/features/shared/feedWidgets/dayAhead/DayAhead';
import { DayAheadLite } from '#/features/shared/feedWidgets/dayAhead/DayAheadLite';
import { InfoCard } from '#/features/shared/feedWidgets/InfoCard';
import type { FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { ToolTip } from '#/features/shared/feedWidgets/toolTip/ToolTip';
import { TripHighlightsCarousel } from '#/features/shared/feedWidgets/TripHighlightsCarousel';
import { TripView } from '#/features/shared/feedWidgets/tripView/TripView';
import { TripViewLite } from '#/features/shared/feedWidgets/tripView/TripViewLite';
import type { TripFeedData, TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { Box } from '#/ui/primitives/Box';

import { ChecklistProgressCard } from './checklist/ChecklistProgressCard';
import { FeedbackSwiper } from './feedback/FeedbackSwiper';

/** What the feed does for the cards in it. */
export interface FeedServices {
  /** While a card is dragged, the feed must not scroll. */
  toggleScrollLock: (isEnabled: boolean) => void;
  /** The traveller liked something. */
  celebrate: () => void;
  /** While something is written on a card, the feed must not change. */
  holdWidgets: (isHeld: boolean) => void;
}

/**
 * Type links the key to its data, so an entry cannot read fields that belong to another widget.
 * Entries that need no services simply leave out the third parameter.
 */
type DrawWidget<Type extends TripFeedWidget['type']> = (
  data: TripFeedData[Type],
  frame: FeedWidgetProps,
  more: FeedServices & { imageFirst: boolean },
) => ReactElement;

/** How each type of widget is drawn. */
export const feedWidgetTable: { [Type in TripFeedWidget['type']]: DrawWidget<Type> } = {
  // The checklist goes in whole as one prop, because the card counts it itself. Of the frame it
  // takes the style alone.
  CHECKLIST: (data, { containerStyle }) => (
    <ChecklistProgressCard data={data} containerStyle={containerStyle} />
  ),
  // The frame is spread after the data, here and below, so a frame prop wins over a data field of
  // the same name.
  TOOL_TIP: (data, frame, { imageFirst }) => <ToolTip {...data} {...frame} imageFirst={imageFirst} />,
  INFO_CARD: (data, frame) => <InfoCard {...data} {...frame} />,
  // A video is drawn with the same component as an info card; the entries differ in the type of
  // their data.
  EXPERIENCE_VIDEO: (data, frame) => <InfoCard {...data} {...frame} />,
  CAROUSEL: (data, frame) => <TripHighlightsCarousel {...data} {...frame} />,
  TRIP_VIEW: (data, frame) => <TripView {...data} {...frame} />,
  TRIP_VIEW_LITE: (data, frame) => <TripViewLite {...data} {...frame} />,
  BIG_IMAGE_CARD: (data, frame) => <BigImageCard {...data} {...frame} />,
  ALERT_CARD: (data, frame, { toggleScrollLock }) => (
    <AlertCard {...data} {...frame} toggleScrollLock={toggleScrollLock} />
  ),
  ALERT_CARD_2: (data, frame) => <AlertCardV2 {...data} {...frame} />,
  // The swiper uses all three services: it locks scrolling during a drag, holds the widgets while
  // its modal is open, and celebrates a positive answer that was taken.
  FEEDBACK_SWIPER: (data, frame, { toggleScrollLock, celebrate, holdWidgets }) => (
    <FeedbackSwiper
      {...data}
      {...frame}
      toggleScrollLock={toggleScrollLock}
      onPraised={celebrate}
      holdWidgets={holdWidgets}
    />
  ),
  DAY_AHEAD: (data, frame) => <DayAhead {...data} {...frame} />,
  DAY_AHEAD_LITE: (data, frame) => <DayAheadLite {...data} {...frame} />,
  // The widget's data is ignored. ReferNowCard gets just the callback, so the box around it
  // carries the side margins and the frame's style.
  REFER_MEMBER: (_, { callback, containerStyle }) => (
    <Box marginHorizontal={24} style={containerStyle}>
      <ReferNowCard callback={callback} />
    </Box>
  ),
};
