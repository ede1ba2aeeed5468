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
  /** Read only by pages that are not white. */
  titleStyle?: { color?: Color; fontSize?: number };
  /** Leads on from the title. An empty text hides the title, too. */
  rightText?: string;
  link?: string;
  modalData?: object;
  /** Below the widget. */
  gap?: number;
  /** Sent with the analytics event. */
  widgetName?: string;
}

/** Rows that bring their cards along. */
interface RowItems {
  HERO_BANNER: HeroBannerItem;
  BLOG_CARDS: BlogItem;
  PROMOTED_CARDS: PromotedItem;
}

/** Rows that ask for them. */
interface FetchedRow extends CardRequest {
  /** Told to the screens that its cards open. */
  sectionName?: string;
}

type FetchedType =
  | 'BOOKED_ITINERARY_CARDS'
  | 'PACKAGE_ITINERARY_CARDS'
  | 'COUNTRY_CARDS'
  | 'DEALS_CARDS'
  | 'TESTIMONIAL_CARDS';

/** Everything else finds its content in `data`. */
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
