import type { InfoCardData } from '#/stores/records/TripFeedWidget';

export interface VideoFeedItem<Card = InfoCardData> {
  /** "YOUTUBE_VIDEO" for a player, "INFO_CARD" or "EXPERIENCE_VIDEO" for a card. Others are not rendered. */
  readonly type?: string;
  readonly title?: string;
  readonly data?: Card;
  /** Sent with the analytics event of a card. */
  readonly widgetName?: string;
  readonly video_url?: string;
  readonly id?: number | string;
}

export interface VideoFeedSection<Card = InfoCardData> {
  readonly section: string;
  readonly data?: readonly VideoFeedItem<Card>[];
}
