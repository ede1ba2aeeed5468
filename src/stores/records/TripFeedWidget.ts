import type { Color } from '#/ui/primitives/StyleProps';

import type { TripChecklist } from './Checklist';
import type { Link, RemoteImage } from './Link';

export interface VideoLink {
  /** A video has either an id of the video host or the URL of its stream. */
  readonly vimeoId?: string;
  readonly url?: string;
  readonly previewImgUrl?: string;
}

export interface ToolTipOption extends Link {
  readonly title: string;
  readonly text?: string;
  readonly color?: Color;
}

export interface ToolTipData {
  readonly title: string;
  readonly text?: string;
  readonly quote?: string;
  readonly image?: RemoteImage;
  readonly options?: readonly ToolTipOption[];
}

export interface InfoCardData extends Link {
  readonly title: string;
  readonly content?: string;
  readonly image?: RemoteImage;
  readonly videoLink?: VideoLink;
}

export interface TripViewStay extends Link {
  readonly cityName: string;
  /** As shown: "24 Dec - 27 Dec". */
  readonly period?: string;
  readonly image?: RemoteImage;
  /** The glyph for how the travellers reach the city. */
  readonly icon?: string;
  /** Milliseconds at 00:00 UTC of the first day, as text. */
  readonly date: string;
}

export interface CarouselData {
  readonly title?: string;
  readonly backdrop?: boolean;
  readonly elements: readonly (Link & {
    readonly title: string;
    readonly image: RemoteImage;
    readonly gradientColor?: Color;
    readonly backdropColor?: Color;
  })[];
}

export interface AlertCardData {
  readonly canDismiss?: boolean;
  readonly elements: readonly (Link & {
    readonly title?: string;
    readonly message: string;
    readonly type: 'info' | 'alert';
    readonly cta?: string;
  })[];
}

export interface AlertCardV2Data extends Link {
  readonly tag?: string;
  readonly title?: string;
  readonly message?: string;
  readonly cta?: string;
  readonly icon?: string;
  readonly highlightIcon?: boolean;
  readonly backgroundColor?: Color;
  readonly pattern?: 'VISA_ALERT';
}

export interface BigImageCardData extends Link {
  readonly title: string;
  readonly image: RemoteImage;
  readonly type?: string;
  readonly icon?: string;
  readonly iconText?: string | number;
  readonly gradient?: string;
  readonly noGradient?: boolean;
  readonly ribbonProps?: object;
  readonly edgeCard?: boolean;
  readonly width?: number;
  readonly height?: number;
}

export interface DayAheadData {
  readonly title?: string;
  readonly elements: readonly (Link & {
    readonly image: RemoteImage;
    readonly label: string;
    readonly title: string;
    readonly text: string;
    readonly voucherType: string;
    readonly costingIdentifier: string;
  })[];
}

export interface FeedbackSwiperData {
  /** `url` is a path on the main API, to which the answer goes. */
  readonly elements: readonly { readonly url: string; readonly title: string; readonly text: string }[];
}

interface TripViewData {
  readonly title?: string;
  readonly data: readonly TripViewStay[];
}

/** The content of each type of widget. */
export interface TripFeedData {
  readonly TOOL_TIP: ToolTipData;
  readonly INFO_CARD: InfoCardData;
  readonly EXPERIENCE_VIDEO: InfoCardData;
  readonly TRIP_VIEW: TripViewData;
  readonly TRIP_VIEW_LITE: TripViewData;
  readonly CAROUSEL: CarouselData;
  readonly ALERT_CARD: AlertCardData;
  readonly ALERT_CARD_2: AlertCardV2Data;
  readonly BIG_IMAGE_CARD: BigImageCardData;
  readonly DAY_AHEAD: DayAheadData;
  readonly DAY_AHEAD_LITE: DayAheadData;
  readonly CHECKLIST: TripChecklist;
  readonly FEEDBACK_SWIPER: FeedbackSwiperData;
  readonly REFER_MEMBER: object;
}

/** A card of a trip's feed. */
export type TripFeedWidget = {
  [Type in keyof TripFeedData]: {
    readonly type: Type;
    /** Names the card when a tap on it is reported. */
    readonly identifier: string;
    /** Sent with the analytics event. */
    readonly widgetName: string;
    readonly data: TripFeedData[Type];
  };
}[keyof TripFeedData];
