import type { RoomOptions } from '#/features/shared/hotels/rooms/RoomOptions';
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { appConstants } from '#/foundation/constants/appConstants';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_cityAttractions,
  CONSTANT_createItinerary,
  CONSTANT_otaHotel,
} from '#/foundation/constants/endpoints';
import type { RecostRequest, RequestedCostingConfig } from '#/stores/records/Costing';
import type { Hotel } from '#/stores/records/Hotel';
import type { HotelSearchRequest, HotelSearchResult } from '#/stores/records/HotelSearch';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** Names a hotel that a search has found, and rooms in it. */
export interface FoundRooms {
  entity: 'HOTELS';
  searchIdentifier?: string;
  identifier: string;
  sourceProvider: string;
  subIdentifiers: readonly string[];
}

export interface StayItineraryRequest extends FoundRooms, Pick<RecostRequest, 'leadSource'> {
  costingConfig: RequestedCostingConfig;
}

/** A hotel. It has rooms and prices only when it was found for certain days. */
export type StayHotel = Pick<Hotel, 'planningToolId' | 'cityId' | 'name'> & Partial<Hotel>;

export interface Attraction {
  name: string;
  location?: { latitude: number; longitude: number };
}

export const searchHotels = (search: HotelSearchRequest) =>
  apiCall<HotelSearchResult>('ota/hotel/search/v2', search);

export const fetchHotelBySlug = (slug: string) =>
  apiCall<StayHotel>(buildPath(CONSTANT_otaHotel, { slug }), {}, 'GET');

/** The rooms that may replace the one that the request names. Empty when the back end refuses. */
export async function getAlternateRooms(request: FoundRooms): Promise<RoomOptions> {
  const { data } = await apiCall<RoomOptions>(appConstants.getHotelRoom, request);
  return data ?? {};
}

/** The reply holds the costed itinerary. */
export const createStayItinerary = (request: StayItineraryRequest) =>
  apiCall<ItineraryDetail>(CONSTANT_createItinerary, request);

export const fetchCityAttractions = (cityId: number) =>
  apiCall<Attraction[]>(CONSTANT_cityAttractions(cityId), {}, 'GET').then(requireData);
