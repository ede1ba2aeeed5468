/*
 * Builds the list of ready-made trips and turns each into the card that the app shows. `toPackage`
 * gives a plan its address, id and visas, and an optional `deal` then decides the rest: which card
 * `toCard` makes, which picture it carries and on which side `searchPackages` puts it. Both kinds
 * of card start from `price`, which composes the plan as an itinerary that departs a fixed number
 * of days from the clock's today. The list is built once when the module loads, while prices and
 * dates are worked out anew for each card.
 */
import type { DealCard, PackageCard } from '#/stores/records/PackageCard';
import { cityById } from '#sandbox/world/catalogue/cities';
import { cityView } from '#sandbox/world/catalogue/cityView';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import type { Clock } from '#sandbox/world/clock';
import { toYmd } from '#sandbox/world/dates';
import type { DealTerms } from '#sandbox/world/drafts/deals';
import { struckPrice } from '#sandbox/world/drafts/deals';
import { composeItinerary } from '#sandbox/world/itinerary/composeItinerary';
import { visaCountries } from '#sandbox/world/itinerary/optionalItems';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { planPicture } from '#sandbox/world/itinerary/planPicture';
import { countPeople } from '#sandbox/world/itinerary/priceItems';
import { planTrip } from '#sandbox/world/planner/planTrip';
import {
  bangkokAndKrabi,
  grandTour,
  islandDays,
  weekInRome,
  krabiByBoat,
  lakesAndPeaks,
  longWeekendInDubai,
  parisForTwo,
  weekendInGoa,
} from '#sandbox/world/trips/plans';
import { visaRules } from '#sandbox/world/visas/visaRules';

import { cityHolidays } from './cityHolidays';

/**
 * `searchPackages` joins these words into the text it matches, so renaming one changes what a
 * search finds.
 */
export type Theme = 'honeymoon' | 'beach' | 'family' | 'adventure';

/** What the company offers ready-made. */
export interface Package {
  /** The last part of its address. */
  slug: string;
  /**
   * Made by `toPackage` as `package-` plus the slug, and passed to `composeItinerary` as the
   * itinerary's id.
   */
  campaignItineraryId: string;
  plan: Plan;
  themes: readonly Theme[];
  /**
   * Its mere presence makes the package a deal, even with a discount of 0 or an end date in the
   * past.
   */
  deal?: DealTerms;
}

/**
 * Takes the slug once and copies it into the deal's terms, so that the two can't differ. Any
 * `visas` that the given plan already has are replaced by those worked out from the plan itself;
 * the plan passed in is not changed.
 */
const toPackage = (
  slug: string,
  plan: Plan,
  themes: readonly Theme[],
  deal?: Omit<DealTerms, 'slug'>,
): Package => ({
  slug,
  campaignItineraryId: `package-${slug}`,
  // Its card ticks off the visa.
  plan: { ...plan, visas: visaCountries(plan) },
  themes,
  deal: deal && { ...deal, slug },
});

/**
 * Title and trip type come after the spread because they must win over what `planTrip` sets.
 */
const tour = (title: string, cityIds: number[], tripType: Plan['tripType'] = 'COUPLE'): Plan => ({
  ...planTrip(cityIds),
  title,
  tripType,
});

/** A stay in one hotel. */
const stay = (title: string, cityId: number, hotel: string, nights: number): Plan => ({
  ...weekendInGoa(),
  title,
  stops: [{ cityId, nights, hotel, days: [] }],
});

/**
 * Sets each stop to six nights in the same hotel, but keeps the days as `islandDays` planned them.
 */
const islandWeek = (): Plan => {
  const plan = islandDays({ title: 'A villa over the lagoon' });
  return { ...plan, stops: plan.stops.map((stop) => ({ ...stop, nights: 6, hotel: 'dhoni-lagoon' })) };
};

/**
 * The order matters beyond the lists: `pictureOf` counts positions here, so moving a tour can
 * change its picture and that of others which begin in the same city. `endsIn` is in days from
 * today, so 12 ends a deal twelve days from now and a negative number has it already ended.
 */
export const packages: readonly Package[] = [
  toPackage('paris-for-two', parisForTwo(), ['honeymoon']),
  toPackage('lakes-peaks-and-a-desert', lakesAndPeaks(), ['honeymoon', 'adventure']),
  toPackage('bangkok-and-krabi', bangkokAndKrabi({ tripType: 'FAMILY' }), ['family', 'beach']),
  toPackage('long-weekend-in-dubai', longWeekendInDubai({ tripType: 'FAMILY' }), ['family']),
  toPackage('island-days', islandDays(), ['honeymoon', 'beach']),
  toPackage('krabi-by-boat', krabiByBoat({ tripType: 'FRIENDS' }), ['beach', 'adventure']),
  toPackage('week-in-rome', weekInRome(), ['honeymoon']),
  toPackage('three-cities-by-train', tour('Three cities by train', [10, 11, 12]), ['honeymoon', 'adventure']),
  toPackage('villa-over-the-lagoon', islandWeek(), ['honeymoon', 'beach']),
  toPackage('goa-barefoot', tour('Goa, barefoot', [40], 'FRIENDS'), ['beach', 'adventure']),
  toPackage('first-snow-in-lucerne', tour('First snow in Lucerne', [11], 'FAMILY'), ['family', 'adventure']),
  toPackage('towers-and-temples', tour('Towers and temples', [20, 30], 'FAMILY'), ['family']),
  toPackage('grand-tour', grandTour(), ['adventure']),
  ...cityHolidays.map(({ slug, plan, themes }) => toPackage(slug, plan, themes)),
  toPackage('weekend-at-cavelossim-bay', weekendInGoa(), ['beach'], { discountPercent: 22, endsIn: 12 }),
  toPackage('fontainhas-for-two', stay('Old Goa for two', 40, 'fontainhas-house', 2), ['honeymoon'], {
    discountPercent: 15,
    endsIn: 5,
  }),
  toPackage('dunes-at-the-door', stay('Dunes at the door', 20, 'jumeirah-dunes', 3), ['family'], {
    discountPercent: 30,
    endsIn: 19,
  }),
  toPackage('a-room-on-the-river', stay('A room on the river', 30, 'chao-river-house', 4), ['family'], {
    discountPercent: 18,
    endsIn: 9,
    paymentPercent: 100,
  }),
];

/** No list has them any more, but old links still lead there. */
const expiredDeals: readonly Package[] = [
  toPackage('monsoon-in-anjuna', stay('Monsoon in Anjuna', 40, 'anjuna-hammocks', 3), ['beach'], {
    discountPercent: 40,
    endsIn: -3,
  }),
];

/**
 * Takes either form, so `goa-barefoot` and `package-goa-barefoot` lead to the same package.
 * Undefined if neither list has it.
 */
export const findPackage = (slugOrId: string) =>
  [...packages, ...expiredDeals].find(({ slug, campaignItineraryId }) =>
    [slug, campaignItineraryId].includes(slugOrId),
  );

const travellers: Record<Plan['tripType'], string> = {
  COUPLE: 'Couple',
  FAMILY: 'Family',
  FRIENDS: 'Friends',
  SOLO: 'Solo',
};

/** Stays show their hotel. Tours that begin in the same city show it from different sides. */
export function pictureOf(one: Package) {
  // Expired deals leave here too, which matters because they are not in `packages` and would have
  // no position below.
  if (one.deal) return planPicture(one.plan);
  const cityId = one.plan.stops[0]?.cityId ?? 0;
  // Deals are left out, as they don't use these views and would only shift the count. With three
  // tours from one city, the second gets view 1.
  const neighbours = packages.filter(({ plan, deal }) => !deal && plan.stops[0]?.cityId === cityId);
  // `indexOf` compares by identity, so `one` must be the object from `packages`; a copy would give
  // -1.
  return cityView(cityId, neighbours.indexOf(one));
}

/** Prices are those of a departure in a month. */
export const PACKAGE_STARTS_IN = 30;

/**
 * What both cards have in common. `cities` is not a field of either card: each caller takes it out
 * and writes it in its own form.
 */
function price(one: Package, clock: Clock) {
  const { campaignItineraryId, slug, plan } = one;
  const { itinerary } = composeItinerary(plan, campaignItineraryId, clock.day(PACKAGE_STARTS_IN));
  const route = plan.stops.map(({ cityId }) => cityById(cityId));
  return {
    campaignItineraryId,
    slug,
    title: plan.title,
    image: pictureOf(one),
    itineraryCost: itinerary.totalCost ?? 0,
    nights: itinerary.nights,
    regionCode: itinerary.regionCode,
    cities: route.map(({ name }) => name),
  };
}

export function toDealCard(one: Package, clock: Clock) {
  // `regionCode` is taken out only to keep it off the deal's card.
  const { cities, regionCode: _, ...shown } = price(one, clock);
  // The discount does not lower `itineraryCost`; it serves to work out the struck price from that
  // cost. An `endsIn` of -3 gives an end date three days ago.
  const { discountPercent = 0, endsIn = 0 } = one.deal ?? {};
  return {
    ...shown,
    type: 'DEAL',
    strikedCost: struckPrice(shown.itineraryCost, discountPercent),
    dealDiscountPercentage: discountPercent,
    bookingDateRange: { end: toYmd(clock.day(endsIn)) },
    hotelStarRating: hotelBySlug(one.plan.stops[0]?.hotel ?? '').stars,
    totalPAX: countPeople(one.plan.guests),
    destinationString: cities.join(', '),
  } satisfies DealCard;
}

/**
 * Activities of all days and stops run together into one flat list. Where the plan has several
 * visa countries, only the first decides `visaType`, and missing transfers are given as null, not
 * false.
 */
export function toPackageCard(one: Package, clock: Clock) {
  const { cities, ...shown } = price(one, clock);
  const { plan } = one;
  return {
    ...shown,
    type: plan.version,
    tripType: travellers[plan.tripType],
    cityHotelStay: cities.map((cityName) => ({ cityName })),
    flightsIncluded: !!plan.flight,
    hotelsIncluded: true,
    activities: plan.stops.flatMap(({ days }) => days.flat()),
    transferIncluded: plan.airportTransfers ? true : null,
    visaType: visaRules[plan.visas?.[0] ?? 0]?.visaType,
    deepLinking: { link: 'Itinerary', screenData: {} },
  } satisfies PackageCard & { deepLinking: object };
}

/**
 * Goes by the deal's presence, not its date, so an expired one found by an old link still gets a
 * deal's card.
 */
export const toCard = (one: Package, clock: Clock) =>
  one.deal ? toDealCard(one, clock) : toPackageCard(one, clock);
