import type { ReactNode } from 'react';

import type { MiniImageSliderProps } from '#/ui/kit/MiniImageSlider';
import type { PartLook, PartLooks } from '#/ui/kit/useCardLook';
import type { BoxProps } from '#/ui/primitives/Box';
import type { IconSource } from '#/ui/primitives/IconSource';
import type { VariantName } from '#/ui/primitives/useVariantProps';
import type { resortCard } from '#/ui/theme/resortCard';

type Looks = Pick<
  PartLooks<typeof resortCard>,
  | 'cancellationTextProps'
  | 'datelineProps'
  | 'deadlineProps'
  | 'destinationProps'
  | 'detailsTextProps'
  | 'discountProps'
  | 'priceProps'
  | 'resortProps'
  | 'tripAdvisorProps'
>;

/** What the cards can show. None of them shows all of it, and nothing is required. */
export interface ResortCardProps extends Omit<BoxProps, 'children'>, Looks {
  variant?: VariantName<typeof resortCard>;
  onPress?: () => void;

  src?: string;
  images?: MiniImageSliderProps['images'];
  imageProps?: MiniImageSliderProps;
  /** Whether the pictures can be swiped. */
  scrollEnabled?: boolean;

  /** The name of the hotel */
  resort?: string;
  starCount?: number;
  tripAdvisorReview?: number | string;
  location?: string;
  /** Short facts in one line. Missing ones are passed over. */
  detailsText?: readonly ReactNode[];
  room?: string;
  /** How many other types of room there are */
  roomTypeNumber?: number;
  roomLeft?: number;
  aminities?: readonly { Icon: IconSource; text: string }[];
  guestRating?: number | string;
  guestRatingTitle?: string;
  cancellationText?: string;
  /** Until when the stay can be cancelled */
  checkIn?: string;

  /** Only for deals: the place, the dates of travel and the last day to book */
  destination?: string;
  dateline?: string;
  deadline?: string;

  /** Prices are texts with their currency. */
  price?: string | 0;
  /** Follows the price, as "/night". */
  paxDetails?: string;
  strikedPrice?: string;
  strikedPriceProps?: PartLook;
  discount?: string;
  /** Shows how much dearer or cheaper the hotel is. */
  priceDiff?: boolean;
  priceIncreasedBy?: string;
  priceDecreasedBy?: string;
}

export type ResortCardLooks = PartLooks<typeof resortCard>;
