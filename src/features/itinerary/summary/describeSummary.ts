import type { ItineraryViewModel } from '#/features/shared/itinerary/viewModel/ItineraryViewModel';

import type { LoadedSummary } from './loadSummary';

/** What the summary shows of a package or of a costed itinerary. */
export interface Summary {
  title: string;
  price?: number;
  nights: number;
  displayCurrency: string;
  /** Whether the itinerary is costed and its price is up to date. */
  isBookable: boolean;
  /** Only set for a costed itinerary. */
  itineraryId?: string;
  /** Only set for a package. */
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
