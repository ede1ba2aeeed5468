/*
 * Models the edited route as an immutable list of stops and derives the editor's texts, questions
 * and transfer requests from it. Each stop carries the way that leads to it, so the text under a
 * city is read from the stop after it, and an edit that changes what precedes a stop must also set
 * that stop's mode. Stops from the saved route keep a record of their place there through later
 * edits, while picked cities have none.
 */
import type { PlannedCity } from '#/features/shared/itinerary/getCityWisePlan';
import { readRecords } from '#/foundation/utils/readRecords';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';

import type { CityOption, CityQuestion } from './requests';

/** A city of the route that is being edited, with the way that leads there. */
export interface Stop {
  readonly cityId: number;
  readonly cityName: string;
  readonly airportCode?: string;
  readonly nights: number;
  /** The means of transport to this city, if an edit has brought it. */
  readonly mode?: string;
  /** Set for a city of the saved route. */
  readonly saved?: {
    /**
     * Counted from 0, and unchanged when edits move the stop.
     */
    readonly index: number;
    /**
     * Undefined for the first city.
     */
    readonly previousCityId?: number;
    readonly transferMode?: string;
    readonly hasOtherModes: boolean;
  };
}

export type Route = readonly Stop[];

/** The index that a picked city will have, and whether it takes that of another. */
export interface Place {
  /**
   * When adding, this may equal the route's length, which puts the city at the end.
   */
  index: number;
  isReplacing: boolean;
}

/**
 * Marks the way to a stop whose predecessor was removed. It differs from an empty mode, for which
 * no text is shown at all.
 */
const NO_WAY_YET = 'NONE';

export const toRoute = (cities: readonly PlannedCity[]): Route =>
  readRecords(cities).map(
    ({ cityId, cityName, airportCode, nights, transferSlotDetails: slot }, index, all) => {
      const way = slot?.intercityTransferSlotDetailVO;
      // International legs count as having no other modes, whatever the slot says.
      const isInternational = slot?.type === 'INTERNATIONAL_ARRIVE' || slot?.type === 'INTERNATIONAL_DEPART';
      const saved = {
        index,
        previousCityId: all[index - 1]?.cityId,
        transferMode: way?.directTransferDetail?.transferMode,
        hasOtherModes: !isInternational && way?.alternateModesAvailable === true,
      };
      return { cityId, cityName, airportCode, nights, saved };
    },
  );

export const describeMode = (mode: string) => toDisplayCase(mode === 'RENTALCAR' ? 'RENTAL_CAR' : mode);

/**
 * The saved means wins over the one from an edit. An empty saved value falls through to it.
 */
const modeInto = ({ saved, mode }: Stop) => saved?.transferMode || mode || '';

/** The text under the city at `index`. */
export function describeWayOn(route: Route, index: number): string {
  const next = route[index + 1];
  if (!next) return `Depart from ${airportOf(route[index])}`;
  const mode = modeInto(next);
  if (mode === NO_WAY_YET) return `Travel to ${next.cityName}`;
  return mode && `Transfer by ${describeMode(mode)}`;
}

export const airportOf = (stop: Stop | undefined) => stop?.airportCode || stop?.cityName;

/** Transfers are changed in the saved route, so the two cities must be neighbours there. */
export function findChangeableTransfer(route: Route, index: number) {
  const [from, to] = [route[index], route[index + 1]];
  // After Lucerne is removed from Paris, Lucerne, Rome, the saved predecessor of Rome isn't Paris,
  // so that transfer can't be changed.
  if (!from || !to?.saved?.hasOtherModes || to.saved.previousCityId !== from.cityId) return undefined;
  return { fromCityId: from.cityId, toCityId: to.cityId, mode: modeInto(to), savedIndex: to.saved.index };
}

export type Transfer = NonNullable<ReturnType<typeof findChangeableTransfer>>;

export function describePlace(
  route: Route,
  { index, isReplacing }: Place,
): Omit<CityQuestion, 'region' | 'interests'> {
  const previousCityId = route[index - 1]?.cityId;
  // An added city pushes the stop at its index back, so that stop comes next; a replaced one gives
  // way, so the stop after it does. In the route 1, 2, 3 at index 1, the next city is 2 when
  // adding and 3 when replacing.
  const nextCityId = route[isReplacing ? index + 1 : index]?.cityId;
  return {
    citiesInItinerary: route.map(({ cityId }) => cityId),
    currentCityId: (isReplacing ? route[index]?.cityId : (previousCityId ?? nextCityId)) ?? 0,
    entry: previousCityId === undefined,
    exit: nextCityId === undefined,
    previousCityId: previousCityId ?? 0,
    nextCityId: nextCityId ?? 0,
    ...(isReplacing && { replaceIndex: index }),
  };
}

/**
 * Sets the way to the first of the remaining stops. An edit at the end of the route leaves none,
 * and the list stays empty.
 */
const reachedBy = (mode: string | undefined, [first, ...others]: Route): Route =>
  first ? [{ ...first, mode }, ...others] : [];

export function putCity(route: Route, { index, isReplacing }: Place, city: CityOption): Route {
  const { cityId, cityName, airportCode, idealNights, fromCity, toCity } = city;
  // A replacement keeps the nights of the city it replaces. A missing or zero count becomes 1.
  const nights = (isReplacing ? route[index]?.nights : idealNights) || 1;
  return [
    ...route.slice(0, index),
    { cityId, cityName, airportCode, nights, mode: fromCity?.mode },
    ...reachedBy(toCity?.mode, route.slice(isReplacing ? index + 1 : index)),
  ];
}

/**
 * Works by position, so a city that is visited twice loses only this stay.
 */
export const removeCity = (route: Route, index: number): Route => [
  ...route.slice(0, index),
  ...reachedBy(NO_WAY_YET, route.slice(index + 1)),
];

export const setNights = (route: Route, index: number, nights: number): Route =>
  route.map((stop, other) => (other === index ? { ...stop, nights } : stop));
