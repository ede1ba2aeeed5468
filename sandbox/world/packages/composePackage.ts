import type { CampaignPackage } from '#/stores/records/Itinerary';
import { cityById } from '#sandbox/world/catalogue/cities';
import type { Clock } from '#sandbox/world/clock';
import { composeDraft } from '#sandbox/world/drafts/composeDraft';
import { DEAL_DAYS } from '#sandbox/world/drafts/deals';
import type { Draft } from '#sandbox/world/drafts/Draft';

import type { Package } from './packages';
import { PACKAGE_STARTS_IN, pictureOf } from './packages';

/** The package as an itinerary that is nobody's yet. */
export const toDraft = ({ campaignItineraryId, plan, deal }: Package): Draft => ({
  itineraryId: '',
  campaignItineraryId,
  plan,
  deal,
  startsIn: (deal && DEAL_DAYS[0]) ?? PACKAGE_STARTS_IN,
  editedAgo: 0,
  surprises: {},
});

/** What a package's or a deal's own page is made from. */
export function composePackage(one: Package, clock: Clock): CampaignPackage {
  const details = composeDraft(toDraft(one), clock);
  const route = one.plan.stops.map(({ cityId }) => cityById(cityId));
  return {
    campaignItineraryId: one.campaignItineraryId,
    campaignDetail: {
      name: one.plan.title,
      bannerText: `${details.itinerary.nights} nights in ${route.map(({ name }) => name).join(', ')}`,
      mobileImage: pictureOf(one),
    },
    campaignItinerary: { ...details, itinerary: { ...details.itinerary, staleCost: false } },
  };
}
