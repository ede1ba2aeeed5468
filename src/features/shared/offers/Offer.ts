export interface OfferMapping {
  offerChoice: 'RANGE' | 'FIXED';
  /** The totals for which a "RANGE" mapping holds, both ends included. */
  priceRange?: { min: number; max: number };
  /** The amount in the display currency. */
  discount: number;
}

export interface BankOffer {
  id: string;
  couponCode: string;
  beforeApplyText: string;
  description: string;
  logoURL: string;
  offerMappings: readonly OfferMapping[];
}

export interface GenericCoupon {
  id: string;
  couponCode: string;
  shortDescription?: string;
  longDescription?: string;
}

export interface OfferListProps<Offer> {
  offers: readonly Offer[];
  buttonText: (couponCode: string) => string;
  disabled?: boolean;
  onPress: (couponCode: string) => void;
}
