interface RichPicture {
  src?: { rawUrl?: string };
}

export interface ChipOption {
  text: string;
  /** Opened instead of answering with the text. */
  link?: string;
  image?: RichPicture;
}

/** A deal or a package. Its facts stand in the subtitle, separated by "|". */
export interface OfferItem {
  type: 'deals' | 'packages';
  title?: string;
  subtitle?: string;
  rawUrl?: string;
  actionLink?: string;
}

export type CardItem =
  | { type: 'info'; title?: string; subtitle?: string; image?: RichPicture }
  | { type: 'description'; title?: string; text?: readonly string[] }
  | { type: 'image'; rawUrl?: string; accessibilityText?: string }
  | { type: 'chips'; options?: readonly ChipOption[] }
  | { type: 'coupon'; subtitle: string }
  | { type: 'freshchat' };

/** What the agent sends besides texts. */
export type RichItem = CardItem | OfferItem;

/** What one entry of the conversation shows. */
export type BotContent =
  | CardItem
  | { type: 'carousel'; offers: readonly OfferItem[] }
  | { type: 'text'; text: string; bot: boolean }
  | { type: 'dots' };
