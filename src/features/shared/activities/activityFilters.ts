/*
 * Defines the filters for activities: their state, the sections that offer them and the function
 * that applies them. The same keys name the fields of the state and the sections, which lets a
 * section find its chosen values and a reported change be spread over the state. Filtering builds
 * a new array and leaves the given one as it was.
 */
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import type { Activity } from '#/stores/records/Activity';
import type { FilterOption } from '#/ui/common/filters/FilterSection';

/**
 * These names are also written out as plain keys in noActivityFilters and in the parameters of
 * filterActivities, so a changed value has to be changed there too.
 */
export const ACTIVITY_TIME_SLOT = 'timeSlot';
export const ACTIVITY_DURATION_TYPE = 'durationType';
export const ACTIVITY_TRANSFER = 'transfer';
export const ACTIVITY_GROUP_TYPE = 'groupType';
export const ACTIVITY_OTHER_FILTERS = 'otherFilters';
export const RECOMMENDED_ACTIVITY = 'recommended';

/** The values of the chosen options. An empty list narrows nothing. */
export interface ActivityFilterState {
  readonly [RECOMMENDED_ACTIVITY]: boolean;
  readonly [ACTIVITY_TIME_SLOT]: readonly string[];
  readonly [ACTIVITY_DURATION_TYPE]: readonly string[];
  readonly [ACTIVITY_TRANSFER]: readonly string[];
  readonly [ACTIVITY_GROUP_TYPE]: readonly string[];
  /**
   * These values are names of Activity fields, because the filter looks each one up on the record.
   */
  readonly [ACTIVITY_OTHER_FILTERS]: readonly (keyof Activity)[];
}

/**
 * The neutral state: with it and no search text, no filter here rejects an activity. Partial
 * filters can be spread over it.
 */
export const noActivityFilters: ActivityFilterState = {
  recommended: false,
  timeSlot: [],
  durationType: [],
  transfer: [],
  groupType: [],
  otherFilters: [],
};

export const timeSlotOptions = [
  { label: 'Morning', value: 'morning' },
  { label: 'Afternoon', value: 'noon' },
  { label: 'Evening', value: 'evening' },
];

/**
 * The "as const" keeps the keys as literal types, so that looking up a section's key in the state
 * gives a list of values and not the recommended flag. That flag has no section here.
 */
const sections = [
  { title: 'Time slot', key: ACTIVITY_TIME_SLOT, options: timeSlotOptions },
  {
    title: 'Activity duration',
    key: ACTIVITY_DURATION_TYPE,
    options: [
      { label: 'Quarter Day', value: 'quarter' },
      { label: 'Half Day', value: 'half' },
      { label: 'Full Day', value: 'full' },
    ],
  },
  {
    title: 'Transfer',
    key: ACTIVITY_TRANSFER,
    type: 'GROUP_BUTTON',
    options: [
      { label: 'Included', value: '1' },
      { label: 'Not Included', value: '0' },
    ],
  },
  {
    title: 'Group type',
    key: ACTIVITY_GROUP_TYPE,
    type: 'GROUP_BUTTON',
    options: [
      { label: 'Shared', value: '0' },
      { label: 'Private', value: '1' },
    ],
  },
  {
    title: 'Other filters',
    key: ACTIVITY_OTHER_FILTERS,
    options: [
      { label: 'Top Highlight', value: 'highlight' },
      { label: 'Kid Friendly', value: 'kidFriendly' },
      { label: 'Fast Selling', value: 'fastSelling' },
      { label: 'Less explored gems', value: 'explored' },
      { label: 'Self Exploration', value: 'free' },
    ],
  },
] as const;

/** The `filterOptions` of `ActivityFilters`. The changes that it reports can be spread over the state. */
export const toActivityFilterSections = (filters: ActivityFilterState): FilterOption<ActivityFilterState>[] =>
  sections.map((section) => ({ ...section, selectedValues: filters[section.key] }));

/**
 * Lowers the case of the activity's value but not of the options, so option values must be written
 * in lower case: "NOON" passes for "noon". A missing value arrives as an empty text and fails as
 * soon as something is chosen.
 */
const allows = (chosen: readonly string[], value: string) =>
  chosen.length === 0 || chosen.includes(value.toLowerCase());

export function filterActivities(
  activities: readonly Activity[],
  { recommended, timeSlot, durationType, transfer, groupType, otherFilters }: ActivityFilterState,
  searchText = '',
): Activity[] {
  // An activity must pass all the groups, but within a group one match is enough: kidFriendly with
  // fastSelling keeps an activity that has either. A missing transfer or private flag counts as
  // "0", so choosing "Not Included" also keeps records that don't mention transfer.
  return activities.filter(
    (activity) =>
      matchesSearchText(searchText, activity.title) &&
      allows(timeSlot, activity.selectedTourGrade?.startSlot ?? '') &&
      allows(durationType, activity.selectedTourGrade?.durationType ?? '') &&
      allows(groupType, activity.privateTour ? '1' : '0') &&
      allows(transfer, activity.transferIncluded ? '1' : '0') &&
      (otherFilters.length === 0 || otherFilters.some((flag) => activity[flag])) &&
      (!recommended || activity.recommended),
  );
}
