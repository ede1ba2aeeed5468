import type { BlogItem } from '#/features/explore/widgets/BlogCardRow';
import type { HeroBannerItem } from '#/features/explore/widgets/HeroBannerRow';
import type { HighlightCardProps } from '#/features/explore/widgets/HighlightCard';
import type { ImageCardRowProps } from '#/features/explore/widgets/ImageCardRow';
import type { LoyaltyCardCarouselProps } from '#/features/explore/widgets/LoyaltyCardCarousel';
import type { PromotedItem } from '#/features/explore/widgets/PromotedCardRow';
import type { StoriesCardProps } from '#/features/shared/stories/StoriesCard';
import type { TripFeedData } from '#/stores/records/TripFeedWidget';
import type { Color } from '#/ui/primitives/StyleProps';

import type { CardRequest } from './lastPage';

interface Frame {
  title?: string;
  subTitle?: string;
  /** Only used by pages that are not white. */
  titleStyle?: { color?: Color; fontSize?: number };
  /** The text of the link beside the title. An empty text hides the title, too. */
  rightText?: string;
  link?: string;
  modalData?: object;
  /** The space below the widget. */
  gap?: number;
  /** The widget's name in analytics events. */
  widgetName?: string;
}

/** The items of the rows that hold their own cards. */
interface RowItems {
  HERO_BANNER: HeroBannerItem;
  BLOG_CARDS: BlogItem;
  PROMOTED_CARDS: PromotedItem;
}

/** A row whose cards are requested from the back end. */
interface FetchedRow extends CardRequest {
  /** Passed on to the screens that the cards open. */
  sectionName?: string;
}

type FetchedType =
  | 'BOOKED_ITINERARY_CARDS'
  | 'PACKAGE_ITINERARY_CARDS'
  | 'COUNTRY_CARDS'
  | 'DEALS_CARDS'
  | 'TESTIMONIAL_CARDS';

/** The widgets that have their content in `data`. */
interface ComponentData extends Omit<TripFeedData, 'CHECKLIST' | 'FEEDBACK_SWIPER' | 'EXPERIENCE_VIDEO'> {
  IMAGE_CARD: ImageCardRowProps;
  STORIES_CARD: StoriesCardProps;
  COINS_HIGHTLIGHT_CARDS: LoyaltyCardCarouselProps;
  HIGHLIGHT_CARD: HighlightCardProps;
  EXPLORE_SAVED_ITINERARIES: object;
}

type Inline = { [Type in keyof RowItems]: { type: Type; items: readonly RowItems[Type][] } }[keyof RowItems];
type Fetched = { [Type in FetchedType]: FetchedRow & { type: Type } }[FetchedType];
type Component = {
  [Type in keyof ComponentData]: { type: Type; data: ComponentData[Type] };
}[keyof ComponentData];

/** A row, card or banner of a page that the back end lays out. */
export type PageWidget = Frame & (Inline | Fetched | Component);

export type RowType = (Inline | Fetched)['type'];
export type ComponentType = keyof ComponentData;

export type WidgetOf<Type extends PageWidget['type']> = Extract<PageWidget, { type: Type }>;
