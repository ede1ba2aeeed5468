/*
 * Flattens the lists of activities per city into one numbered catalogue, adds priced variants of
 * every paid activity, and turns an entry into the record that the app shows. Both lists are built
 * once, when the module loads, and the second starts with the first. A lookup by slug searches the
 * longer list, so it finds variants too, and its result can go straight into toActivity. That step
 * derives costs, flags and texts from the entry alone, apart from the number of people.
 */
import type { Activity } from '#/stores/records/Activity';
import { toDuration } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

import type { ActivityEntry } from './activityEntries';
import { activitiesByCity } from './activityEntries';

export interface CatalogueActivity extends ActivityEntry {
  /** The city's id and the activity's place in its list: 10001, 10002 … */
  planningToolId: number;
  cityId: number;
}

/**
 * Ids follow from list positions, so a new entry in the middle of a city's list renumbers those
 * after it. Variants add 100, 200 or 300: 10001 gives 10101, 10201 and 10301. Ids stay distinct as
 * long as a city has at most 100 entries.
 */
export const activities: readonly CatalogueActivity[] = Object.entries(activitiesByCity).flatMap(
  ([cityId, entries]) =>
    entries.map((entry, index) => ({
      ...entry,
      cityId: Number(cityId),
      planningToolId: Number(cityId) * 1000 + index + 1,
    })),
);

/** Each tour is also sold in these ways: for as much, for more and for less. */
const variants = [
  { code: 'small-group', name: 'in a small group', price: 1, transfer: 'SHARED' },
  { code: 'private', name: 'private', price: 1.6, transfer: 'PRIVATE' },
  { code: 'basic', name: 'basic ticket', price: 0.7, transfer: 'NOTRANSFER' },
] as const;

/** The activities with all their variants, which only show as alternatives. */
export const bookableActivities: readonly CatalogueActivity[] = [
  ...activities,
  ...variants.flatMap(({ code, name, price, transfer }, index) =>
    activities
      .filter((activity) => activity.price > 0)
      .map((activity) => ({
        ...activity,
        slug: `${activity.slug}-${code}`,
        title: `${activity.title} (${name})`,
        price: Math.round((activity.price * price) / 10) * 10,
        transfer,
        planningToolId: activity.planningToolId + (index + 1) * 100,
      })),
  ),
];

/**
 * A variant is found by its suffixed slug, ending in "-private" for example. Free activities have
 * no variants, so such a slug throws for them.
 */
export function activityBySlug(slug: string) {
  const activity = bookableActivities.find((one) => one.slug === slug);
  if (!activity) throw new Error(`The catalogue has no activity "${slug}"`);
  return activity;
}

const htmlList = (items: readonly string[]) =>
  items.length ? `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>` : '';

const inclusionsOf = ({ includes }: ActivityEntry) =>
  htmlList(includes.length ? includes : ['Directions for exploring on your own']);

/**
 * A free activity excludes nothing, and htmlList then gives an empty text instead of an empty list
 * element.
 */
const exclusionsOf = ({ price }: ActivityEntry) =>
  htmlList(price ? ['Tips', 'Anything not named above'] : []);

/**
 * Both bounds belong to the shorter class: exactly 5 hours is HALF, exactly 2 is QUARTER.
 */
const durationType = (hours: number) => {
  if (hours > 5) return 'FULL';
  return hours > 2 ? 'HALF' : 'QUARTER';
};

/**
 * The cost is for the whole party. Popularity flags come from the id, so they are the same on
 * every call: 10001 is recommended, and has 40 + 33 * 7 = 271 bookings.
 */
export function toActivity(activity: CatalogueActivity, people: number): Activity {
  const isFree = activity.price === 0;
  return {
    activityId: String(activity.planningToolId),
    planningToolId: activity.planningToolId,
    title: activity.title,
    mainPhoto: picture(activity.photo, activity.slug),
    shortDesc: `<p>${activity.about}</p>`,
    longDesc: `<p>${activity.about}</p><p>Meeting point: ${activity.place}.</p>`,
    latitude: activity.latitude,
    longitude: activity.longitude,
    bookings: isFree ? 0 : 40 + (activity.planningToolId % 89) * 7,
    refundable: activity.hours < 8,
    privateTour: activity.transfer === 'PRIVATE',
    transferIncluded: activity.transfer !== 'NOTRANSFER',
    recommended: activity.planningToolId % 100 === 1,
    highlight: activity.planningToolId % 1000 < 3,
    kidFriendly: activity.hours < 6,
    fastSelling: activity.planningToolId % 5 === 2,
    explored: false,
    free: isFree,
    startingPointDetails: { image: picture('city', activity.slug) },
    selectedTourGrade: {
      startSlot: activity.part,
      durationType: durationType(activity.hours),
      duration: toDuration(activity.hours * 60),
      departureTime: activity.starts,
      transferType: activity.transfer,
      cost: activity.price * people,
      inclusion: inclusionsOf(activity),
      exclusion: exclusionsOf(activity),
    },
  };
}
