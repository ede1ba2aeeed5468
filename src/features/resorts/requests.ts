import { sendChange } from '#/features/shared/itinerary/requests';
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_createMaldivesItinerary,
  CONSTANT_preCostedResortData,
} from '#/foundation/constants/endpoints';
import type { RecostRequest } from '#/stores/records/Costing';
import type { GuestRoom, HotelAddOn, Resort } from '#/stores/records/Hotel';

/** A resort before it is costed, or the hotel of its itinerary. */
export type ResortRecord = Partial<Resort>;

export interface ResortCostingRequest extends Pick<RecostRequest, 'leadSource'> {
  departureAirportCode: string;
  arrivalAirportCode: string;
  onwardArrivalAirportCode: string;
  returnDepartureAirportCode: string;
  /** A date such as "2024-03-05". */
  departureDate: string;
  passengerConfiguration: readonly GuestRoom[];
  nights: number;
  nationality: string;
}

export interface AddOnChange {
  itineraryId: string;
  hotelCostingKey: string;
  /** The room's index among all rooms of the stay, whether they have transfers or not. */
  roomIndex: number;
  selectedAddOns: readonly HotelAddOn[];
}

export const fetchResort = (slug: string) =>
  apiCall<ResortRecord>(buildPath(CONSTANT_preCostedResortData, { slug }), {}, 'GET').then(requireData);

/** The reply's data is the id of the costed itinerary. It is missing when the resort is unavailable. */
export const createResortItinerary = (resortCode: string, request: ResortCostingRequest) =>
  apiCall<string>(buildPath(CONSTANT_createMaldivesItinerary, { resortCode }), request);

export const changeAddOns = (addOns: AddOnChange) => sendChange('hotel/addOns', addOns);
