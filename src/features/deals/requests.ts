/*
 * Fetches a deal by its key and the questions about it by its deal id. A deal without usable
 * content is an error, whereas a reply without questions is tolerated.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_getPackage } from '#/foundation/constants/appConstants';
import { CONSTANT_dealFaq } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import type { CampaignPackage } from '#/stores/records/Itinerary';
import type { Faq } from '#/ui/common/faq/FaqItem';

export interface DealFaq {
  /** The questions, keyed by their category. */
  faq?: Partial<Record<string, readonly Faq[]>>;
}

export async function fetchDeal(key: string): Promise<CampaignPackage> {
  const body = { key, testimonials: 10, limit: 50, journalTestimonials: false };
  const deal = requireData(await apiCall<CampaignPackage>(CONSTANT_getPackage, body));
  // The deal's page and booking read the itinerary without checking for it, so an incomplete reply
  // must fail here, where the screen can offer a retry.
  if (!deal.campaignItinerary?.itinerary) throw new Error('The reply holds no deal');
  return deal;
}

export async function fetchDealFaq(dealId: string): Promise<readonly Faq[]> {
  const { data } = await apiCall<DealFaq>(CONSTANT_dealFaq({ dealId }), {}, 'GET');
  // Questions of other categories in the reply are ignored.
  return readRecords(data?.faq?.['Deal Related']);
}
