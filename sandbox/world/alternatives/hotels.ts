import type { Room } from '#/stores/records/Hotel';
import type { HotelFilters } from '#/stores/records/HotelSearch';
import { hotelById, positionOf, roomOffers } from '#sandbox/world/catalogue/hotels';
import { searchHotels } from '#sandbox/world/catalogue/searchHotels';
import { found } from '#sandbox/world/itinerary/changes/checks';
import { stopOfHotel } from '#sandbox/world/itinerary/changes/hotels';
import { toDiff } from '#sandbox/world/itinerary/costedItem';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { toCostedHotel } from '#sandbox/world/itinerary/priceItems';
import { isSoldOut, quoteItem } from '#sandbox/world/itinerary/quoteItem';
import { stayAt } from '#sandbox/world/itinerary/route';

export interface HotelQuestion {
  configKey: string;
  filters?: HotelFilters;
}

export interface RoomQuestion {
  hotelCostingKey: string;
  planningToolId: number;
  /** The identifier of the room that is to be replaced. */
  identifier: string;
}

/** The city's hotels as the itinerary would hold them. The present one is included, unless it is sold out. */
export function alternativeHotels(plan: Plan, firstDay: number, { configKey, filters }: HotelQuestion) {
  const placed = stopOfHotel(plan, configKey, firstDay);
  const { stop } = placed;
  const present = quoteItem(toCostedHotel(placed, plan), plan, false);

  return searchHotels(stop.cityId, filters)
    .map(({ slug }) =>
      slug === stop.hotel
        ? present
        : toCostedHotel({ ...placed, stop: { ...stop, hotel: slug, rooms: [] } }, plan),
    )
    .filter(({ item }) => !isSoldOut(item))
    .map(({ item, cost }) => ({ ...item, diff: toDiff(cost - present.cost) }));
}

/** The rooms of the itinerary's hotel, or of one of its alternatives. */
export function alternativeRooms(plan: Plan, firstDay: number, question: RoomQuestion) {
  const placed = stopOfHotel(plan, question.hotelCostingKey, firstDay);
  const hotel = hotelById(question.planningToolId);
  const rooms = hotel.slug === placed.stop.hotel ? placed.stop.rooms : [];
  const offers = roomOffers(hotel, { ...stayAt(placed, plan), rooms }, positionOf(question.identifier));
  const present = found(
    offers.find(({ identifier }) => identifier === question.identifier),
    'room',
  );
  const compare = (room: Room): Room => ({
    ...room,
    diff: toDiff((room.publishedCost ?? 0) - (present.publishedCost ?? 0)),
    // The app adds the transfer's cost to a resort room's price by itself.
    ...(hotel.resort && { publishedCost: room.ourCost }),
  });
  return {
    currentRoomCostingVO: compare(present),
    roomCostingVOList: offers.filter((room) => room !== present).map(compare),
  };
}
