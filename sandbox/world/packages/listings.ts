import type { Listing as ListingReply, ListingRequest } from '#/features/listings/Listing';
import { cityById } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import type { Clock } from '#sandbox/world/clock';
import { countries } from '#sandbox/world/destinations';
import { countPeople } from '#sandbox/world/itinerary/priceItems';

import type { Package, Theme } from './packages';
import { packages, toDealCard, toPackageCard } from './packages';
import { testimonialsOf } from './testimonials';

interface Listing {
  name: string;
  bannerText: string;
  idealDuration: string;
  bestTimeToVisit: string;
  region: string;
  holds: (one: Package) => boolean;
}

const ofTheme = (theme: Theme, name: string, bannerText: string, idealDuration: string): Listing => ({
  name,
  bannerText,
  idealDuration,
  bestTimeToVisit: 'All year round',
  region: '',
  holds: ({ themes }) => themes.includes(theme),
});

const goesTo = (countryId: number) => (one: Package) =>
  one.plan.stops.some(({ cityId }) => cityById(cityId).country.countryId === countryId);

const HOME_COUNTRY = 91;

/** Keyed by the last part of the listing's address. */
const listings: Record<string, Listing> = {
  'honeymoon-packages': ofTheme(
    'honeymoon',
    'Honeymoons',
    'Far away, and only the two of you.',
    '5 to 8 days',
  ),
  'beach-packages': ofTheme('beach', 'Beaches', 'Pack light. You will live in swimwear.', '4 to 7 days'),
  'family-packages': ofTheme(
    'family',
    'Family holidays',
    'Short ways, early dinners, big pools.',
    '4 to 7 days',
  ),
  'adventure-packages': ofTheme(
    'adventure',
    'Adventures',
    'For everybody who is back late for dinner.',
    '6 to 9 days',
  ),
  'goa-packages': {
    name: 'Goa',
    bannerText: 'Susegad: the art of not being in a hurry.',
    idealDuration: '3 to 5 days',
    bestTimeToVisit: 'November to March',
    region: 'Goa',
    holds: goesTo(HOME_COUNTRY),
  },
  ...Object.fromEntries(
    countries.map(({ countryId, name, preTripSlugUrl }) => [
      preTripSlugUrl,
      {
        name,
        bannerText: `Everything we know about ${name}, in a few good trips.`,
        idealDuration: '5 to 8 days',
        bestTimeToVisit: 'October to April',
        region: name,
        holds: goesTo(countryId),
      },
    ]),
  ),
};

const faqDetails = [
  {
    question: 'Can I change the days or the hotels?',
    answer: '<p>All of them. Open a package, and change what you like: the price follows at once.</p>',
  },
  { question: 'Are flights included?', answer: '<p>Where the card says so, from Mumbai.</p>' },
  {
    question: 'Who helps me on the way?',
    answer: '<p>The people who have planned your trip, at any hour, in the app’s chat.</p>',
  },
];

/** The packages of a listing; deals have cards of their own. */
const packagesIn = (slug: string) => packages.filter((one) => !one.deal && listings[slug]?.holds(one));

export const deals = packages.filter(({ deal }) => deal);

/** Ranges are texts such as "3_5", both ends included. Without any, everything is within. */
const isWithin = (ranges: readonly string[] = [], amount: number) =>
  ranges.length === 0 ||
  ranges.some((range) => {
    const [from = 0, to = Infinity] = range.split('_').map(Number);
    return from <= amount && amount <= to;
  });

const fewestStars = ({ plan }: Package) =>
  Math.min(...plan.stops.map(({ hotel }) => hotelBySlug(hotel).stars));

export function findListing({ key: slug, limit = 50, ...filters }: ListingRequest, clock: Clock) {
  const listing = listings[slug];
  if (!listing) return undefined;
  const { holds: _, ...campaignDetails } = listing;
  const found = packagesIn(slug);
  const testimonials = testimonialsOf(
    found.map((one) => one.slug),
    clock,
  );
  return {
    campaignDetails: { ...campaignDetails, faqDetails },
    filteredItineraries: found
      .filter((one) => isWithin(filters.hotelRatings, fewestStars(one)))
      .map((one) => toPackageCard(one, clock))
      .filter(
        ({ nights, itineraryCost }) =>
          isWithin(filters.durations, nights + 1) && isWithin(filters.budgets, itineraryCost),
      )
      .slice(0, limit),
    testimonials,
  } satisfies ListingReply;
}

/** What a traveller pays at least for a package of the listing. */
export const startingPrice = (slug: string, clock: Clock) =>
  Math.min(
    ...packagesIn(slug).map((one) =>
      Math.round(toPackageCard(one, clock).itineraryCost / countPeople(one.plan.guests)),
    ),
  );

export const dealCards = (clock: Clock) => deals.map((one) => toDealCard(one, clock));
