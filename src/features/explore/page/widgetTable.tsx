/*
 * Turns a widget of a page into the component that shows it, by looking up the widget's type in
 * one table. Two smaller tables are merged into it: one for rows, which get the whole widget as
 * props, and one for components, which mostly get the widget's `data` and a style that fits them
 * to this page. The page goes through `drawWidget`. A highlight card gets a callback that leads
 * back into the table through `getWidgets`, which accepts just the types of the second table.
 */
import type { ReactNode } from 'react';

import { BlogCardRow } from '#/features/explore/widgets/BlogCardRow';
import { BookedItineraryCardRow } from '#/features/explore/widgets/BookedItineraryCardRow';
import { CountryCardRow } from '#/features/explore/widgets/CountryCardRow';
import { DealsCardRow } from '#/features/explore/widgets/DealsCardRow';
import { ExploreSavedItinerary } from '#/features/explore/widgets/ExploreSavedItinerary';
import { HeroBannerRow } from '#/features/explore/widgets/HeroBannerRow';
import { HighlightCard } from '#/features/explore/widgets/HighlightCard';
import { ImageCardRow } from '#/features/explore/widgets/ImageCardRow';
import { LoyaltyCardCarousel } from '#/features/explore/widgets/LoyaltyCardCarousel';
import { PackageItineraryCardRow } from '#/features/explore/widgets/PackageItineraryCardRow';
import { PromotedCardRow } from '#/features/explore/widgets/PromotedCardRow';
import { TestimonialCardRow } from '#/features/explore/widgets/TestimonialCardRow';
import { ReferNowCard } from '#/features/shared/coins/ReferNowCard';
import { AlertCard } from '#/features/shared/feedWidgets/alerts/AlertCard';
import { AlertCardV2 } from '#/features/shared/feedWidgets/alerts/AlertCardV2';
import { BigImageCard } from '#/features/shared/feedWidgets/BigImageCard';
import { DayAhead } from '#/features/shared/feedWidgets/dayAhead/DayAhead';
import { DayAheadLite } from '#/features/shared/feedWidgets/dayAhead/DayAheadLite';
import { InfoCard } from '#/features/shared/feedWidgets/InfoCard';
import { ToolTip } from '#/features/shared/feedWidgets/toolTip/ToolTip';
import { TripHighlightsCarousel } from '#/features/shared/feedWidgets/TripHighlightsCarousel';
import { TripView } from '#/features/shared/feedWidgets/tripView/TripView';
import { TripViewLite } from '#/features/shared/feedWidgets/tripView/TripViewLite';
import { StoriesCard } from '#/features/shared/stories/StoriesCard';
import { Box } from '#/ui/primitives/Box';

import type { ComponentType, PageWidget, RowType, WidgetOf } from './PageWidget';

/** Where a widget stands. */
export interface Place {
  /** The widget's position in the page. */
  widgetIndex: number;
  /** The route of the screen that shows the page. */
  screenName: string;
  /** Called when a picture of a highlight card can't be loaded. */
  onPictureError?: () => void;
}

/**
 * Demands one function for each type in the union, and hands it the widget narrowed to that type.
 * A type that is added to the union without an entry here doesn't compile.
 */
type WidgetTable<Type extends PageWidget['type']> = {
  [Each in Type]: (widget: WidgetOf<Each>, place: Place) => ReactNode;
};

/** Rows of cards. The cards are in the widget itself or have to be requested. */
const rows: WidgetTable<RowType> = {
  // The whole widget is spread, because a row reads its fields, such as `items` or `apiUrl`, from
  // the top level and not from `data`.
  HERO_BANNER: (widget) => <HeroBannerRow {...widget} />,
  BLOG_CARDS: (widget) => <BlogCardRow {...widget} />,
  PROMOTED_CARDS: (widget) => <PromotedCardRow {...widget} />,
  BOOKED_ITINERARY_CARDS: (widget) => <BookedItineraryCardRow {...widget} />,
  PACKAGE_ITINERARY_CARDS: (widget) => <PackageItineraryCardRow {...widget} />,
  COUNTRY_CARDS: (widget) => <CountryCardRow {...widget} />,
  DEALS_CARDS: (widget) => <DealsCardRow {...widget} />,
  TESTIMONIAL_CARDS: (widget) => <TestimonialCardRow {...widget} />,
};

// The cards of the trip feed are 24 from the screen's edges. On this page it is 16.
const card = { marginHorizontal: 16 };
/**
 * A strip keeps the inset of 24 that it has in the trip feed, so it is moved instead of getting a
 * margin: 24 - 8 = 16.
 */
const strip = { marginLeft: -8 };
/**
 * Lets a big image reach the screen's edges when its data asks for that with `edgeCard`.
 */
const edgeCard = { marginHorizontal: 0 };

/** Widgets that have their content in `data`. */
const components: WidgetTable<ComponentType> = {
  TOOL_TIP: ({ data, widgetName }) => <ToolTip {...data} widgetName={widgetName} containerStyle={strip} />,
  INFO_CARD: ({ data, widgetName }) => <InfoCard {...data} widgetName={widgetName} containerStyle={card} />,
  CAROUSEL: ({ data, widgetName }) => (
    <TripHighlightsCarousel {...data} widgetName={widgetName} containerStyle={strip} />
  ),
  TRIP_VIEW: ({ data, widgetName }) => <TripView {...data} widgetName={widgetName} containerStyle={strip} />,
  TRIP_VIEW_LITE: ({ data, widgetName }) => (
    <TripViewLite {...data} widgetName={widgetName} containerStyle={strip} />
  ),
  // The title stands in when the widget has no name. With `edgeCard` set the margin is 0,
  // otherwise 16 like the other cards.
  BIG_IMAGE_CARD: ({ data, widgetName, title }) => (
    <BigImageCard
      {...data}
      widgetName={widgetName ?? title}
      containerStyle={data.edgeCard ? edgeCard : card}
    />
  ),
  ALERT_CARD: ({ data, widgetName }) => <AlertCard {...data} widgetName={widgetName} containerStyle={card} />,
  ALERT_CARD_2: ({ data, widgetName }) => (
    <AlertCardV2 {...data} widgetName={widgetName} containerStyle={card} />
  ),
  DAY_AHEAD: ({ data, widgetName }) => <DayAhead {...data} widgetName={widgetName} containerStyle={strip} />,
  DAY_AHEAD_LITE: ({ data, widgetName }) => (
    <DayAheadLite {...data} widgetName={widgetName} containerStyle={strip} />
  ),
  // The card gets no style of its own here, so the box around it carries the margin.
  REFER_MEMBER: () => (
    <Box style={card}>
      <ReferNowCard />
    </Box>
  ),
  // Passes the title as the name. The widget's own `widgetName` isn't used for this type.
  IMAGE_CARD: ({ data, title }) => <ImageCardRow {...data} widgetName={title} />,
  // Takes a fixed name, and the screen's route from the place. Whether the row can be seen is
  // decided in `Widgets`, not here.
  STORIES_CARD: ({ data }, { screenName }) => (
    <StoriesCard {...data} widgetName="STORIES_CARD" screenName={screenName} />
  ),
  COINS_HIGHTLIGHT_CARDS: ({ data }) => <LoyaltyCardCarousel {...data} />,
  // Widgets inside the card get their position within the card as their index, not the card's
  // position in the page. They share its `screenName`, but `onPictureError` isn't passed on to
  // them.
  HIGHLIGHT_CARD: ({ data }, { widgetIndex, screenName, onPictureError }) => (
    <HighlightCard
      {...data}
      index={widgetIndex}
      onPictureError={onPictureError}
      drawWidget={({ type, data: content }, index) =>
        getWidgets({ widget: { type, data: content }, widgetIndex: index, screenName })
      }
    />
  ),
  // Takes nothing from the widget, because the component reads the saved itineraries from a store.
  EXPLORE_SAVED_ITINERARIES: () => <ExploreSavedItinerary />,
};

/** Keyed by any text, because the back end may send types that this version of the app doesn't know. */
const table: Partial<Record<string, (widget: never, place: Place) => ReactNode>> = { ...rows, ...components };

/**
 * For a type that isn't in the table the optional call gives undefined, and React then renders
 * nothing. The cast is needed because every entry wants a different widget; looking up by the
 * widget's own type is what picks the matching one.
 */
export function drawWidget(widget: PageWidget, place: Place): ReactNode {
  return table[widget.type]?.(widget as never, place);
}

/**
 * The type is plain text here, because what a highlight card contains isn't limited to the known
 * widget types.
 */
interface Part extends Place {
  widget: { type: string; data?: object; widgetName?: string };
}

/** Draws a widget inside a highlight card, which has no room for rows of cards. */
function getWidgets({ widget, ...place }: Part): ReactNode {
  // The check is against `components` and not against `table`, which is what keeps rows out:
  // HERO_BANNER gives null, while INFO_CARD is drawn. An unknown type gives null too.
  return widget.type in components ? table[widget.type]?.({ data: {}, ...widget } as never, place) : null;
}
