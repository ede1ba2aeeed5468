import { fetchItineraryDetails, fetchPackage } from '#/features/shared/itinerary/requests';
import { expectItinerary } from '#/features/shared/itinerary/state/applyItineraryReply';
import { requireData } from '#/foundation/api/requireData';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** A package or a costed itinerary, as the summary shows either. */
export interface Summary {
  record: ItineraryDetail;
  title: string;
  price?: number;
  displayCurrency: string;
  /** Of a costed itinerary. */
  itineraryId?: string;
  /** Of a package, as is the picture. */
  campaignItineraryId?: string;
  picture?: string;
}

export const isBookable = ({ itineraryId, record }: Summary) => !!itineraryId && !record.itinerary.staleCost;

export async function loadSummary(itineraryId: string, slug: string): Promise<Summary> {
  if (itineraryId) {
    const reply = await fetchItineraryDetails(itineraryId);
    const record = expectItinerary(requireData(reply));
    const { title, specialTitle, discountedPrice, totalCost } = record.itinerary;
    return {
      record,
      itineraryId,
      title: title || specialTitle,
      price: discountedPrice || totalCost,
      displayCurrency: reply.displayCurrency ?? 'INR',
    };
  }
  if (!slug) throw new Error('No itinerary is named');

  const reply = await fetchPackage(slug);
  const { campaignItineraryId, campaignDetail, campaignItinerary } = requireData(reply);
  const record = expectItinerary(campaignItinerary);
  return {
    record,
    campaignItineraryId,
    title: record.itinerary.specialTitle || campaignDetail?.bannerText || '',
    price: record.itinerary.totalCost,
    picture: campaignDetail?.mobileImage || record.itinerary.dealInfo?.bannerLink?.[0],
    displayCurrency: reply.displayCurrency ?? 'INR',
  };
}
