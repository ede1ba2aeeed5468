/*
 * Turns each question about an itinerary, and each change to it, into one `apiCall` with its path,
 * body and HTTP method. The changes all pass through `sendChange`, which hands them to `askInTurn`
 * with their `itineraryId`. The loading of the details and of the live price goes through
 * `askInTurn` with the same id, while the other calls go straight to `apiCall`. No reply is
 * checked here: that is left to the callers, which put it through `expectSuccess`, `requireData`
 * or the like.
 */
import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_addActivity,
  CONSTANT_assignUser,
  CONSTANT_calculateCost,
  CONSTANT_callNote,
  CONSTANT_changeTrain,
  CONSTANT_changeTransfer,
  CONSTANT_createDubaiItinerary,
  CONSTANT_editRouteTransferChange,
  CONSTANT_editTrip,
  CONSTANT_getItineraryOwnerDetails,
  CONSTANT_insuranceModification,
  CONSTANT_itineraryAlertsInfo,
  CONSTANT_itineraryDetails,
  CONSTANT_livePrice,
  CONSTANT_packages,
  CONSTANT_removeActivity,
  CONSTANT_replaceActivity,
  CONSTANT_updateFlight,
  CONSTANT_updateHotel,
  CONSTANT_updateHotelRoom,
  CONSTANT_visaModification,
} from '#/foundation/constants/endpoints';
import { askInTurn } from '#/stores/openWork';
import type { DubaiCostingInfo, RecostRequest } from '#/stores/records/Costing';
import type { CampaignPackage, ItineraryAlerts, ItineraryDetail } from '#/stores/records/Itinerary';
import type { SalesOwner } from '#/stores/records/TripOwner';

import type {
  ActivityChange,
  FlightChange,
  HotelChange,
  InsuranceChange,
  InterCityTransferChange,
  RoomChange,
  RouteChange,
  TrainChange,
  TransferChange,
  VisaChange,
} from './changes';

export const fetchPackage = (slug: string) => apiCall<CampaignPackage>(CONSTANT_packages, { key: slug });

/**
 * Takes its turn under the same id as the changes. The empty body is there only to reach the third
 * parameter, the method.
 */
export const fetchItineraryDetails = (itineraryId: string) =>
  askInTurn(itineraryId, () =>
    apiCall<ItineraryDetail>(buildPath(CONSTANT_itineraryDetails, { itineraryId }), {}, 'GET'),
  );

/**
 * The messages may be missing from a successful reply, so a caller needs a fallback; `loadAlerts`
 * takes `{}`.
 */
export const fetchAlerts = (itineraryId: string) =>
  apiCall<{ alertMessages?: ItineraryAlerts }>(
    buildPath(CONSTANT_itineraryAlertsInfo, { itineraryId }),
    {},
    'GET',
  );

export const fetchOwners = (itineraryId: string) =>
  apiCall<{ salesOwner?: SalesOwner }>(
    buildPath(CONSTANT_getItineraryOwnerDetails, { itineraryId }),
    {},
    'GET',
  );

/** Leaves a note for the itinerary's sales owner. */
export const sendCallNote = (itineraryId: string, callNote: string) =>
  apiCall(CONSTANT_callNote, { itineraryId, callNote });

export const fetchLivePrice = (itineraryId: string) =>
  askInTurn(itineraryId, () => apiCall<ItineraryDetail>(CONSTANT_livePrice, { itineraryId }));

/** Copies a package for the user. The reply's data is the copy's id. */
export const assignUser = (campaignItineraryId: string, leadSource: RecostRequest['leadSource']) =>
  apiCall<string>(buildPath(CONSTANT_assignUser, { campaignItineraryId }), leadSource ? { leadSource } : {});

/**
 * The method has to be spelled out for `options` to land in the fourth place. This call takes no
 * turn of its own, so its order among other requests is up to the caller.
 */
export const startCosting = (itineraryId: string, request: RecostRequest, options: RequestOptions) =>
  apiCall(buildPath(CONSTANT_calculateCost, { itineraryId }), request, 'POST', options);

/** Makes a trip to Dubai. The back end starts its costing by itself. */
export const createDubaiTrip = (info: DubaiCostingInfo) =>
  apiCall<{ itineraryId: string }>(CONSTANT_createDubaiItinerary, info);

/** Sends a change. The reply holds the whole changed itinerary. */
export const sendChange = <Request extends { itineraryId: string }>(
  path: string,
  request: Request,
  method?: string,
) => askInTurn(request.itineraryId, (options) => apiCall<ItineraryDetail>(path, request, method, options));

/**
 * Builds the body from these four fields, so anything else the caller's object carries is not
 * sent.
 */
export const changeHotel = ({ configKey, itineraryId, planningToolId, roomIdentifierList }: HotelChange) =>
  sendChange(CONSTANT_updateHotel, { configKey, itineraryId, planningToolId, roomIdentifierList });

export const changeRoom = (request: RoomChange) => sendChange(CONSTANT_updateHotelRoom, request);

/**
 * The toasts for activities are looked up by the same three keys, so a new kind of change needs an
 * entry in both tables.
 */
const ACTIVITY_PATHS = {
  ADD: CONSTANT_addActivity,
  REMOVE: CONSTANT_removeActivity,
  REPLACE: CONSTANT_replaceActivity,
};

export const changeActivity = ({ request, type = 'REPLACE' }: ActivityChange) =>
  sendChange(ACTIVITY_PATHS[type], request);

export const changeFlight = (request: FlightChange) => sendChange(CONSTANT_updateFlight, request);

export const changeTransfer = (request: TransferChange) => sendChange(CONSTANT_changeTransfer, request);

/**
 * Leaving out `include` sends false, which `visaModification` reports as a removal.
 */
export const changeVisa = ({ itineraryId, visaKey, include = false }: VisaChange) =>
  sendChange(CONSTANT_visaModification, { itineraryId, visaKey, include });

/**
 * `isDelete` wins over `isChange`: with both set the method is DELETE, with `isChange` alone PUT,
 * with neither POST. The request fills in the path and is the body as well.
 */
export const changeInsurance = ({ request, isChange, isDelete }: InsuranceChange) =>
  sendChange(
    buildPath(CONSTANT_insuranceModification, request),
    request,
    isDelete ? 'DELETE' : isChange ? 'PUT' : 'POST',
  );

/**
 * The id goes into the path and also into the body, because `sendChange` reads it from the request
 * to take its turn.
 */
export const changeRoute = ({ cities, itineraryId, nights }: RouteChange) =>
  sendChange(buildPath(CONSTANT_editTrip, { itineraryId }), { cities, itineraryId, nights });

/**
 * The path's `trainIdentifier` is the `configKey`. The field called `identifier` travels only in
 * the body, so the two must not be swapped.
 */
export const changeTrain = ({ identifier, itineraryId, configKey, trainCostingId }: TrainChange) =>
  sendChange(
    buildPath(CONSTANT_changeTrain, { itineraryId, trainIdentifier: configKey }),
    { identifier, itineraryId, configKey, trainCostingId },
    'PUT',
  );

/**
 * The body has other names for the cities: the one travelled to is `nextCityKey`, the one left is
 * `prevCityKey`.
 */
export const changeInterCityTransfer = ({
  itineraryId,
  modes,
  toCityId,
  fromCityId,
}: InterCityTransferChange) =>
  sendChange(CONSTANT_editRouteTransferChange, {
    itineraryId,
    newModes: modes,
    transitCity: 0,
    nextCityKey: toCityId,
    prevCityKey: fromCityId,
  });
