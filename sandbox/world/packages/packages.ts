import type { DealCard, PackageCard } from '#/stores/records/PackageCard';
import { cityById } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import type { Clock } from '#sandbox/world/clock';
import { toYmd } from '#sandbox/world/dates';
import { composeItinerary } from '#sandbox/world/itinerary/composeItinerary';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { countPeople } from '#sandbox/world/itinerary/priceItems';
import { visaRules } from '#sandbox/world/visas/visaRules';
import {
  bangkokAndKrabi,
  islandDays,
  lakesAndPeaks,
  longWeekendInDubai,
  parisForTwo,
  weekendInGoa,
} from '#sandbox/world/trips/plans';

/** What the company offers ready-made. */
export interface Package {
  /** The last part of its address. */
  slug: string;
  campaignItineraryId: string;
  plan: Plan;
  /** Of resort deals, which end so many days from today. */
  deal?: { discountPercent: number; endsIn: number };
}

const toPackage = (slug: string, plan: Plan, deal?: Package['deal']): Package => ({
  slug,
  campaignItineraryId: `package-${slug}`,
  plan,
  deal,
});

export const packages: readonly Package[] = [
  toPackage('paris-for-two', parisForTwo()),
  toPackage('lakes-peaks-and-a-desert', lakesAndPeaks()),
  toPackage('bangkok-and-krabi', bangkokAndKrabi({ tripType: 'FAMILY' })),
  toPackage('long-weekend-in-dubai', longWeekendInDubai()),
  toPackage('island-days', islandDays()),
  toPackage('weekend-at-cavelossim-bay', weekendInGoa(), { discountPercent: 22, endsIn: 12 }),
];

/** Prices are those of a departure in a month. */
const DEPARTURE = 30;

export function toCard({ slug, campaignItineraryId, plan, deal }: Package, clock: Clock) {
  const { itinerary } = composeItinerary(plan, campaignItineraryId, clock.day(DEPARTURE));
  const itineraryCost = itinerary.totalCost ?? 0;
  const route = plan.stops.map(({ cityId }) => cityById(cityId));
  const shown = {
    campaignItineraryId,
    slug,
    title: plan.title,
    image: route[0]?.pictures[0],
    itineraryCost,
    nights: itinerary.nights,
  };
  if (deal) {
    return {
      ...shown,
      type: 'DEAL',
      strikedCost: Math.round(itineraryCost / (1 - deal.discountPercent / 100)),
      dealDiscountPercentage: deal.discountPercent,
      bookingDateRange: { end: toYmd(clock.day(deal.endsIn)) },
      hotelStarRating: hotelBySlug(plan.stops[0]?.hotel ?? '').stars,
      totalPAX: countPeople(plan.guests),
      destinationString: route.map(({ name }) => name).join(', '),
    } satisfies DealCard;
  }
  return {
    ...shown,
    type: plan.version,
    tripType: plan.tripType,
    regionCode: itinerary.regionCode,
    cityHotelStay: route.map(({ name }) => ({ cityName: name })),
    flightsIncluded: !!plan.flight,
    hotelsIncluded: true,
    activities: plan.stops.flatMap(({ days }) => days.flat()),
    transferIncluded: plan.airportTransfers ? true : null,
    visaType: visaRules[plan.visas?.[0] ?? 0]?.visaType,
  } satisfies PackageCard;
}
