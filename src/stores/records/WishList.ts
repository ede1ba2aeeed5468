import type { Hotel } from './Hotel';
import type { DealCard, PackageCard } from './PackageCard';

/** A package, or with the type "DEAL" a resort deal. */
export type WishedPackage = (PackageCard | DealCard) & { readonly itineraryId?: string };

export interface WishedHotel {
  readonly hotelVO?: Hotel;
  /** What it cost when it was saved. */
  readonly cost?: number | null;
}

export interface WishList {
  readonly campaignItineraries: readonly WishedPackage[];
  readonly hotels: readonly WishedHotel[];
}
