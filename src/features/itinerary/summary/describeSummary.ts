import type { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';

import type { LoadedSummary } from './loadSummary';

/** A package or a costed itinerary, as the summary shows either. */
export interface Summary {
  title: string;
  price?: number;
  nights: number;
  displayCurrency: string;
  /** It is costed, and its price is up to date. */
  isBookable: boolean;
  /** Of a costed itinerary. */
  itineraryId?: string;
  /** Of a package. */
  picture?: string;
}

export function describeSummary(
  { itineraryMeta: meta }: ItineraryViewModel,
  { campaign, displayCurrency = 'INR' }: LoadedSummary,
): Summary {
  const common = { nights: meta?.nights ?? 0, displayCurrency };
  if (campaign) {
    return {
      ...common,
      title: meta?.specialTitle || campaign.campaignDetail?.bannerText || '',
      price: meta?.totalCost,
      isBookable: false,
      picture: campaign.campaignDetail?.mobileImage || meta?.dealInfo?.bannerLink?.[0],
    };
  }
  return {
    ...common,
    title: meta?.title || meta?.specialTitle || '',
    price: meta?.discountedPrice || meta?.totalCost,
    isBookable: !!meta?.itineraryId && !meta.staleCost,
    itineraryId: meta?.itineraryId,
  };
}
