export interface RoomInclusion {
  title?: string;
  data?: readonly string[];
}

/** What a stay in a room comes with. */
export interface RoomInclusions {
  defaultInclusions?: {
    refundable?: boolean;
    /** Whether there is breakfast, or what is said of it */
    meals?: boolean | string;
  };
  /** The name of a meal plan. It takes the place of breakfast. */
  mealType?: string;
  specialInclusions?: readonly string[] | null;
  specialInclusionsTitle?: string | null;
  honeymoonInclusion?: RoomInclusion | null;
  standardInclusion?: RoomInclusion | null;
}

/** One of the rates at which a room can be had. Prices are texts with their currency. */
export interface RoomOffer extends RoomInclusions {
  identifier?: string;
  price?: string | 0;
  /** How far the price is from that of the current choice */
  priceDiff?: string | 0;
  priceIncreasedBy?: boolean;
  samePrice?: boolean;
  isSelected?: boolean;
  isSoldOut?: boolean;
  inclusions?: readonly string[];
}
