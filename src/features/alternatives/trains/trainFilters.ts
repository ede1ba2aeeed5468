/*
 * Defines the sort and filter choices for trains and applies them to a loaded page. One
 * `TrainFilterState` feeds both the sections of the filter sheet and `sortAndFilterTrains`, so the
 * option values must equal what a train's stops and times are turned into there. Filtering comes
 * first, then the sort of what is left.
 */
import { readSortOption, sortBy, sortOptionsFor } from '#/features/alternatives/sorting';
import type { CostedTrain } from '#/stores/records/Transfer';
import type { FilterOption } from '#/ui/common/filters/FilterSection';

import { getJourneyMinutes, minutesOf } from './trainTimes';

/** The values of the chosen options. An empty value neither sorts nor filters. */
export interface TrainFilterState {
  readonly sortType: string;
  readonly stops: readonly string[];
  readonly departureTimeZone: readonly string[];
  readonly arrivalTimeZone: readonly string[];
}

export const noTrainFilters: TrainFilterState = {
  sortType: '',
  stops: [],
  departureTimeZone: [],
  arrivalTimeZone: [],
};

export const trainSortOptions = [
  ...sortOptionsFor('Price', 'sortPrice'),
  ...sortOptionsFor('Duration', 'sortDuration'),
  ...sortOptionsFor('Departure time', 'sortDepartureTime'),
];

/**
 * The keys must match those given to `sortOptionsFor`, as the key read from the chosen option is
 * looked up here.
 */
const sortValues: Record<string, (train: CostedTrain) => number | undefined> = {
  sortPrice: ({ publishedCost }) => publishedCost,
  sortDuration: getJourneyMinutes,
  // Uses the full moment and not the clock time, so that a train after midnight sorts behind one
  // of the evening before.
  sortDepartureTime: ({ departureDateTimeMillis }) => departureDateTimeMillis,
};

/**
 * Matched as text against the exact number of stops. A train with 3 stops fits no option and shows
 * only while none is chosen.
 */
const stopOptions = [
  { label: 'No stops', value: '0' },
  { label: '1', value: '1' },
  { label: '2', value: '2' },
];

/**
 * Must stay in order of `untilHour`, because `getTimeZone` takes the first band that ends after
 * the time. Each band starts where the one before it ends.
 */
const dayBands = [
  { label: 'Early Morning', subLabel: '12am - 8am', value: 'E_M', untilHour: 8 },
  { label: 'Morning', subLabel: '8am - 12pm', value: 'M', untilHour: 12 },
  { label: 'Mid-Day', subLabel: '12pm - 4pm', value: 'M_D', untilHour: 16 },
  { label: 'Evening', subLabel: '4pm - 8pm', value: 'E', untilHour: 20 },
  { label: 'Night', subLabel: '8pm - 12am', value: 'N', untilHour: 24 },
];

/**
 * The end of a band is exclusive: 07:59 is 479 minutes, under 8 * 60 = 480, and gives "E_M", while
 * 08:00 gives "M". A missing time is NaN, which fails each comparison and leaves the fallback.
 */
const getTimeZone = (time: string | undefined) =>
  dayBands.find(({ untilHour }) => minutesOf(time) < untilHour * 60)?.value ?? 'N';

export const toTrainFilterSections = ({
  stops,
  departureTimeZone,
  arrivalTimeZone,
}: TrainFilterState): FilterOption<TrainFilterState>[] => [
  {
    title: 'Number of stops',
    key: 'stops',
    type: 'GROUP_BUTTON',
    options: stopOptions,
    selectedValues: stops,
  },
  { title: 'Departure time', key: 'departureTimeZone', options: dayBands, selectedValues: departureTimeZone },
  { title: 'Arrival time', key: 'arrivalTimeZone', options: dayBands, selectedValues: arrivalTimeZone },
];

/**
 * Values chosen within one filter are alternatives, while the filters themselves must all agree. A
 * filter without a choice lets every train through.
 */
const allows = (chosen: readonly string[], value: string) => chosen.length === 0 || chosen.includes(value);

export function sortAndFilterTrains(
  trains: readonly CostedTrain[],
  filters: TrainFilterState,
): CostedTrain[] {
  const matching = trains.filter(
    ({ stops, departureTime, arrivalTime }) =>
      allows(filters.stops, String(stops)) &&
      allows(filters.departureTimeZone, getTimeZone(departureTime)) &&
      allows(filters.arrivalTimeZone, getTimeZone(arrivalTime)),
  );
  const { key, direction } = readSortOption(filters.sortType);
  const valueOf = sortValues[key];
  // A key without an entry in `sortValues` leaves the trains in the order of the page.
  return valueOf ? sortBy(matching, valueOf, direction) : matching;
}
