import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { requireData } from '#/foundation/api/requireData';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_cityAdd,
  CONSTANT_cityModify,
  CONSTANT_cityReplace,
  CONSTANT_transferAlternate,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

/** A place on the route for which cities are wanted. */
export interface CityQuestion {
  citiesInItinerary: readonly number[];
  currentCityId: number;
  /** Whether the place is the first of the route, and whether it is the last. */
  entry: boolean;
  exit: boolean;
  /** The cities before and after the place. 0 when there is none. */
  previousCityId: number;
  nextCityId: number;
  /** Given when the current city is to be replaced. */
  replaceIndex?: number;
  region: string;
  interests: readonly string[];
}

export interface CityOption {
  readonly cityId: number;
  readonly cityName: string;
  readonly airportCode?: string;
  readonly canAdd?: boolean;
  readonly canReplace?: boolean;
  readonly idealNights?: number;
  /** The transfers into this city and out of it. */
  readonly fromCity?: { readonly mode?: string };
  readonly toCity?: { readonly mode?: string };
}

export interface TransferAlternatives {
  /** The names of the two cities. */
  readonly fromCity: string;
  readonly toCity: string;
  readonly fromCityId: number;
  readonly toCityId: number;
  readonly alternateModes?: readonly {
    readonly type: string;
    readonly chosen: boolean;
    /** Sent to the back end to take this alternative. */
    readonly modes?: readonly string[];
  }[];
}

/** The back end sends these lists bare, or in its usual envelope. */
function listIn<Item>(reply: ApiResponse<Item[]> | Item[] | null): readonly Item[] | undefined {
  const list = Array.isArray(reply) ? reply : reply?.data;
  return Array.isArray(list) ? readRecords(list) : undefined;
}

/** Resolves to the ids of the cities that the route can do without. */
export async function fetchRemovableCities(cities: readonly number[]) {
  const reply = await apiCall<{ cityId: number; canRemove: boolean }[]>(CONSTANT_cityModify, { cities });
  return (listIn(reply) ?? []).filter(({ canRemove }) => canRemove).map(({ cityId }) => cityId);
}

export async function fetchCityOptions(question: CityQuestion) {
  const isReplacing = question.replaceIndex !== undefined;
  const path = isReplacing
    ? buildPath(CONSTANT_cityReplace, { cityId: question.currentCityId })
    : CONSTANT_cityAdd;
  const options = listIn(await apiCall<CityOption[]>(path, question));
  if (!options) throw new Error('The reply has no list of cities');
  return options.filter((city) => city.cityName && (isReplacing ? city.canReplace : city.canAdd));
}

export const fetchTransferAlternatives = (fromCity: number, toCity: number, mode: string) =>
  apiCall<TransferAlternatives>(CONSTANT_transferAlternate, {
    fromCity,
    toCity,
    transitCity: 0,
    currentModes: [mode],
  }).then(requireData);
