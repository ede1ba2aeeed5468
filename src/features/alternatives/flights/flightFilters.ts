/*
 * Turns one filter state into two things: the sections that the user picks from, and the filter
 * part of the flight search request. The option values link the two, since the state stores them
 * as they are and the request builder reads them again. Whoever changes a value has to look at
 * both sides.
 */
import type { Flight } from '#/stores/records/Flight';
import type { FilterOption } from '#/ui/common/filters/FilterSection';

/** The values of the chosen filter options. An empty list lets every flight through. */
export interface FlightFilterState {
  readonly stops: readonly string[];
  readonly onwardDepartureTimes: readonly string[];
  readonly returnDepartureTimes: readonly string[];
  /** Whether only flights are wanted that the company recommends. */
  readonly applyOJFilter: boolean;
}

export const noFlightFilters: FlightFilterState = {
  stops: [],
  onwardDepartureTimes: [],
  returnDepartureTimes: [],
  applyOJFilter: false,
};

/**
 * The values must match those that `toFlightFiltersRequest` passes to `allows`. An unknown one,
 * chosen alone, would leave all three stop fields false.
 */
const stopOptions = [
  { label: 'No stops', value: 'includeNonStop' },
  { label: '1', value: 'includeOneStop' },
  { label: '2', value: 'includeTwoStops' },
];

/** The value of a band is its first and last minute after midnight. */
const timeBands = [
  { label: 'Early Morning', subLabel: '12am - 6am', value: '0_359' },
  { label: 'Morning', subLabel: '6am - 12pm', value: '360_719' },
  { label: 'Mid-Day', subLabel: '12pm - 6pm', value: '720_1079' },
  { label: 'Night', subLabel: '6pm - 12pm', value: '1080_1440' },
];

export function toFlightFilterSections(
  { allTrips }: Flight,
  filters: FlightFilterState,
): FilterOption<FlightFilterState>[] {
  // The part of the trip key before the first underscore goes into the title. Without a key the
  // title stays general.
  const departures = (key: 'onwardDepartureTimes' | 'returnDepartureTimes', tripKey?: string) => ({
    title: tripKey ? `Departure time at ${tripKey.split('_')[0]}` : 'Departure time',
    key,
    options: timeBands,
    selectedValues: filters[key],
  });
  return [
    {
      title: 'Number of stops',
      key: 'stops',
      type: 'GROUP_BUTTON',
      options: stopOptions,
      selectedValues: filters.stops,
    },
    departures('onwardDepartureTimes', allTrips?.[0]),
    ...(allTrips?.length > 1 ? [departures('returnDepartureTimes', allTrips.at(-1))] : []),
  ];
}

/**
 * The band "360_719" becomes the start "360" and the end "719", both still strings.
 */
function toTimeRange(band: string) {
  const [flightStartTime, flightEndTime] = band.split('_');
  return { flightStartTime, flightEndTime };
}

export function toFlightFiltersRequest(filters: FlightFilterState) {
  const { stops, onwardDepartureTimes, returnDepartureTimes, applyOJFilter } = filters;
  // No choice means no limit: [] gives true for all three fields, while ["includeOneStop"] gives
  // false, true, false.
  const allows = (value: string) => stops.length === 0 || stops.includes(value);
  return {
    includeNonStop: allows('includeNonStop'),
    includeOneStop: allows('includeOneStop'),
    includeTwoStops: allows('includeTwoStops'),
    airlineCodesToBeIncluded: [],
    includeAllAirlines: true,
    onwardDepartureTimes: onwardDepartureTimes.map(toTimeRange),
    returnDepartureTimes: returnDepartureTimes.map(toTimeRange),
    includeAllTimings: onwardDepartureTimes.length + returnDepartureTimes.length === 0,
    includeNonRefundable: true,
    includeRefundable: true,
    applyOJFilter,
  };
}
