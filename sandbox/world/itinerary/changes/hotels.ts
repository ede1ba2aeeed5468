/*
 * Changes the hotel of a stop, one of its rooms or the transfer to a resort. Callers name the stay
 * by its costing key, which `stopOfHotel` resolves to a placed stop, and the choices are then
 * written into that stop. `changeRoom` goes through `changeHotel` first, so it shares its checks
 * and finds one room entry for each of the guests' rooms.
 */
import type { HotelAddOn } from '#/stores/records/Hotel';
import { Refusal } from '#sandbox/frame/reply';
import { hotelById, hotelBySlug, offerOf, toHotel } from '#sandbox/world/catalogue/hotels';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import type { PlacedStop } from '#sandbox/world/itinerary/route';
import { hotelKey, placeStops, stayAt } from '#sandbox/world/itinerary/route';

import { checkNights, forgetQuote, found } from './checks';

export interface HotelChange {
  configKey: string;
  planningToolId: number | string;
  /** Room by room. */
  roomIdentifierList?: readonly string[];
}

export interface RoomChange {
  configKey: string;
  hotelPlanningToolId: number | string;
  currentIdentifier: string;
  newIdentifier: string;
  selectedMealCode?: string;
}

export interface ResortTransferChange {
  hotelCostingKey: string;
  roomIndex: number;
  selectedAddOns: readonly HotelAddOn[];
}

export const stopOfHotel = (plan: Plan, configKey: string, firstDay = 0) =>
  found(
    placeStops(plan, firstDay).find((placed) => hotelKey(placed) === configKey),
    'stay',
  );

const roomsAt = (placed: PlacedStop, plan: Plan) =>
  toHotel(hotelBySlug(placed.stop.hotel), stayAt(placed, plan)).roomsInHotel;

/**
 * Refusals come before the first write, so a refused change leaves the plan as it was. Giving the
 * present hotel again is allowed, even for a deal, and serves to change its rooms.
 */
export function changeHotel(plan: Plan, { configKey, planningToolId, roomIdentifierList = [] }: HotelChange) {
  const { stop, city } = stopOfHotel(plan, configKey);
  const hotel = hotelById(planningToolId);
  if (hotel.cityId !== city.cityId) throw new Refusal('ERROR', `${hotel.name} is not in ${city.name}`);
  checkNights(hotel, stop.nights);

  const isSame = hotel.slug === stop.hotel;
  if (!isSame && plan.version === 'DEAL') throw new Refusal('ERROR', 'The deal is for its own hotel only.');
  // Outside a holiday the title names the hotel, so it has to follow it.
  if (!isSame && plan.version !== 'HOLIDAY') plan.title = `${hotel.name}, ${city.name}`;
  const kept = isSame ? stop.rooms : undefined;
  stop.hotel = hotel.slug;
  // In the same hotel a room keeps its meal and transfer, and its offer too where no new
  // identifier comes. Another hotel starts without them, since those choices belonged to the old
  // one.
  stop.rooms = plan.guests.map((_, index) => {
    const identifier = roomIdentifierList[index];
    return { ...kept?.[index], ...(identifier && { offer: offerOf(hotel, identifier) }) };
  });
  forgetQuote(plan, configKey);
}

/** Changes a room of the itinerary's hotel. Those of its alternatives come with `changeHotel`. */
export function changeRoom(plan: Plan, change: RoomChange) {
  const { configKey, hotelPlanningToolId, currentIdentifier, newIdentifier, selectedMealCode } = change;
  const hotel = hotelById(hotelPlanningToolId);
  const placed = stopOfHotel(plan, configKey);
  // A hotel other than the itinerary's is passed over without a refusal, and nothing changes.
  if (hotel.slug !== placed.stop.hotel) return;

  // Without identifiers this keeps the choices but fills `rooms` up to one entry per room, which
  // the lookup below needs, and forgets the quote.
  changeHotel(plan, { configKey, planningToolId: hotelPlanningToolId });
  // An unknown identifier gives -1, for which there is no room, so `found` refuses.
  const index = roomsAt(placed, plan).findIndex(({ identifier }) => identifier === currentIdentifier);
  const room = found(placed.stop.rooms?.[index], 'room in the itinerary');
  room.offer = offerOf(hotel, newIdentifier);
  // An empty meal code counts as none and keeps the earlier choice.
  room.mealCode = selectedMealCode || room.mealCode;
}

export function changeResortTransfer(plan: Plan, change: ResortTransferChange) {
  const placed = stopOfHotel(plan, change.hotelCostingKey);
  // Arrays can't be compared directly, so their joined text is. Only the first add-on of the
  // request counts.
  const wanted = change.selectedAddOns[0]?.transferOptions?.join();
  const offered = roomsAt(placed, plan)[change.roomIndex]?.hotelAddOns;
  const addOn = found(
    offered?.find(({ transferOptions }) => transferOptions?.join() === wanted),
    'transfer to this resort',
  );
  const { stop } = placed;
  // What is stored comes from the resort's own offer, not from the request. The other rooms keep
  // their choices.
  stop.rooms = plan.guests.map((_, index) => ({
    ...stop.rooms?.[index],
    ...(index === change.roomIndex && { transfer: addOn.transferOptions?.flat() }),
  }));
}
