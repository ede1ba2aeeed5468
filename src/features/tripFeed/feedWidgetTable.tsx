import type { ReactElement } from 'react';

import { ReferNowCard } from '#/features/explore/coins/ReferNowCard';
import type { TripFeedData, TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { Box } from '#/ui/primitives/Box';

import { ChecklistProgressCard } from './checklist/ChecklistProgressCard';
import { FeedbackSwiper } from './feedback/FeedbackSwiper';
import { AlertCard } from './widgets/AlertCard';
import { AlertCardV2 } from './widgets/AlertCardV2';
import { BigImageCard } from './widgets/BigImageCard';
import { DayAhead } from './widgets/DayAhead';
import { DayAheadLite } from './widgets/DayAheadLite';
import { InfoCard } from './widgets/InfoCard';
import type { FeedWidgetProps } from './widgets/openFromWidget';
import { ToolTip } from './widgets/ToolTip';
import { TripHighlightsCarousel } from './widgets/TripHighlightsCarousel';
import { TripView } from './widgets/TripView';
import { TripViewLite } from './widgets/TripViewLite';

/** What the feed does for the cards in it. */
export interface FeedServices {
  /** While a card is dragged, the feed must not scroll. */
  toggleScrollLock: (isEnabled: boolean) => void;
  /** The traveller liked something. */
  celebrate: () => void;
}

type DrawWidget<Type extends TripFeedWidget['type']> = (
  data: TripFeedData[Type],
  frame: FeedWidgetProps,
  more: FeedServices & { imageFirst: boolean },
) => ReactElement;

/** How each type of widget is drawn. */
export const feedWidgetTable: { [Type in TripFeedWidget['type']]: DrawWidget<Type> } = {
  CHECKLIST: (data, { containerStyle }) => (
    <ChecklistProgressCard data={data} containerStyle={containerStyle} />
  ),
  TOOL_TIP: (data, frame, { imageFirst }) => <ToolTip {...data} {...frame} imageFirst={imageFirst} />,
  INFO_CARD: (data, frame) => <InfoCard {...data} {...frame} />,
  EXPERIENCE_VIDEO: (data, frame) => <InfoCard {...data} {...frame} />,
  CAROUSEL: (data, frame) => <TripHighlightsCarousel {...data} {...frame} />,
  TRIP_VIEW: (data, frame) => <TripView {...data} {...frame} />,
  TRIP_VIEW_LITE: (data, frame) => <TripViewLite {...data} {...frame} />,
  BIG_IMAGE_CARD: (data, frame) => <BigImageCard {...data} {...frame} />,
  ALERT_CARD: (data, frame, { toggleScrollLock }) => (
    <AlertCard {...data} {...frame} toggleScrollLock={toggleScrollLock} />
  ),
  ALERT_CARD_2: (data, frame) => <AlertCardV2 {...data} {...frame} />,
  FEEDBACK_SWIPER: (data, frame, { toggleScrollLock, celebrate }) => (
    <FeedbackSwiper {...data} {...frame} toggleScrollLock={toggleScrollLock} onPraised={celebrate} />
  ),
  DAY_AHEAD: (data, frame) => <DayAhead {...data} {...frame} />,
  DAY_AHEAD_LITE: (data, frame) => <DayAheadLite {...data} {...frame} />,
  REFER_MEMBER: (_, { callback, containerStyle }) => (
    <Box marginHorizontal={24} style={containerStyle}>
      <ReferNowCard callback={callback} />
    </Box>
  ),
};
