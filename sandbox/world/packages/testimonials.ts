/*
 * Keeps a fixed table of reviews, each tied to a package by its slug, and picks out those for the
 * slugs asked for. The result follows the order of the table, not that of the slugs, and is empty
 * if none match. Dates are counted back from the clock, so the reviews never grow old.
 */
import type { Clock } from '#sandbox/world/clock';
import { toYmd } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

interface Review {
  /**
   * Must equal the slug of a package, as it both selects the review and goes into the link.
   */
  slug: string;
  /** Where the traveller has been. */
  region: string;
  ttype: string;
  /**
   * Days from departure to today: 64 gives a departure 64 days before the clock's day.
   */
  daysAgo: number;
  star: number;
  /**
   * Sent twice, under this name and as `review`.
   */
  shortReview: string;
}

/**
 * Keyed by first name, which becomes `fName` and, in lower case, part of the picture's request.
 * Two reviewers therefore can't share a name.
 */
const reviews: Record<string, Review> = {
  Asha: {
    slug: 'paris-for-two',
    region: 'Paris',
    ttype: 'Honeymoon',
    daysAgo: 64,
    star: 5,
    shortReview: 'The boat at dusk was his idea. The window seat was theirs.',
  },
  Rahul: {
    slug: 'krabi-by-boat',
    region: 'Krabi',
    ttype: 'Friends',
    daysAgo: 38,
    star: 5,
    shortReview: 'Four islands, five friends, nothing to organise.',
  },
  Fatima: {
    slug: 'towers-and-temples',
    region: 'Dubai',
    ttype: 'Family',
    daysAgo: 97,
    star: 4,
    shortReview: 'The children still talk about the tower.',
  },
  Joseph: {
    slug: 'three-cities-by-train',
    region: 'Europe',
    ttype: 'Couple',
    daysAgo: 120,
    star: 5,
    shortReview: 'A strike on day four. New tickets by breakfast.',
  },
  Ananya: {
    slug: 'island-days',
    region: 'Maldives',
    ttype: 'Honeymoon',
    daysAgo: 21,
    star: 5,
    shortReview: 'I have seen a manta ray. I need nothing more.',
  },
  Nisha: {
    slug: 'week-in-rome',
    region: 'Rome',
    ttype: 'Honeymoon',
    daysAgo: 150,
    star: 4,
    shortReview: 'We skipped every queue and none of the ice cream.',
  },
  Omar: {
    slug: 'villa-over-the-lagoon',
    region: 'Maldives',
    ttype: 'Couple',
    daysAgo: 44,
    star: 5,
    shortReview: 'Three steps from the bed to the sea. I counted.',
  },
  Divya: {
    slug: 'lakes-peaks-and-a-desert',
    region: 'Lucerne',
    ttype: 'Honeymoon',
    daysAgo: 88,
    star: 5,
    shortReview: 'Snow on Monday, sand on Friday, and one suitcase.',
  },
  Harish: {
    slug: 'first-snow-in-lucerne',
    region: 'Lucerne',
    ttype: 'Family',
    daysAgo: 75,
    star: 4,
    shortReview: 'Cold feet, warm soup, four of us on one sledge.',
  },
};

/**
 * Decides the kind of portrait. A name that is not listed here gets a woman's.
 */
const MEN = ['Rahul', 'Joseph', 'Harish', 'Omar'];

/** What travellers have said about the packages with these addresses. */
export const testimonialsOf = (slugs: readonly string[], clock: Clock) =>
  Object.entries(reviews)
    .filter(([, { slug }]) => slugs.includes(slug))
    .map(([fName, { slug, daysAgo, ...review }]) => ({
      ...review,
      fName,
      review: review.shortReview,
      profileImage: picture(MEN.includes(fName) ? 'man' : 'woman', fName.toLowerCase()),
      dateOfDeparture: toYmd(clock.day(-daysAgo)),
      deepLinking: { link: 'Itinerary', screenData: { slug } },
    }));
