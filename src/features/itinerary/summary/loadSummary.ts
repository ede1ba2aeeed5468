/*
 * Fetches the record behind the summary, by id for an itinerary or by slug for a package, and
 * brings both replies into one shape. The presence of `campaign` in the result tells
 * `describeSummary` which of the two it was.
 */
import { fetchItineraryDetails, fetchPackage } from '#/features/shared/itinerary/requests';
import { expectItinerary } from '#/features/shared/itinerary/state/applyItineraryReply';
import { requireData } from '#/foundation/api/requireData';
import type { CampaignPackage, ItineraryDetail } from '#/stores/records/Itinerary';

export interface LoadedSummary {
  record: ItineraryDetail;
  displayCurrency?: string;
  /** Only set for a package. */
  campaign?: CampaignPackage;
}

/** Loads one of the user's itineraries, or without an id a package. */
export async function loadSummary(itineraryId: string, slug: string): Promise<LoadedSummary> {
  // The id wins when both are given, which lets a costed copy replace the package whose slug is
  // still set.
  if (itineraryId) {
    const reply = await fetchItineraryDetails(itineraryId);
    return { record: expectItinerary(requireData(reply)), displayCurrency: reply.displayCurrency };
  }
  // With neither id nor slug no request is sent. The function is async, so the caller sees a
  // rejected promise, as it does for a failed request.
  if (!slug) throw new Error('No itinerary is named');

  const reply = await fetchPackage(slug);
  const campaign = requireData(reply);
  return {
    record: expectItinerary(campaign.campaignItinerary),
    displayCurrency: reply.displayCurrency,
    campaign,
  };
}
