import type { RoomOptions } from '#/features/shared/hotels/rooms/RoomOptions';
import type { Attraction, FoundRooms, StayHotel, StayItineraryRequest } from '#/features/stays/requests';
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { activities } from '#sandbox/world/catalogue/activities';
import { hotels, positionOf, roomOffers, toUncostedHotel } from '#sandbox/world/catalogue/hotels';
import { stayOfSearch } from '#sandbox/world/catalogue/staySearch';
import { fromDmy } from '#sandbox/world/dates';
import { found } from '#sandbox/world/itinerary/changes/checks';

const hotelNamed = (slug: string) =>
  found(
    hotels.find((hotel) => hotel.slug === slug),
    'hotel',
  );

/** Hotels that are booked without a holiday around them. */
export function stayRoutes({ api }: RouteTable) {
  api.get('hotel/details/slug/:slug', ({ params }) =>
    success(toUncostedHotel(hotelNamed(params.slug)) satisfies StayHotel),
  );

  api.post(
    'ota/hotel/rooms',
    (_, { identifier, searchIdentifier, subIdentifiers: [current] }: FoundRooms) => {
      const offers = roomOffers(hotelNamed(identifier), stayOfSearch(searchIdentifier), positionOf(current));
      return success({
        currentRoomCostingVO: offers.find((room) => room.identifier === current),
        roomCostingVOList: offers.filter((room) => room.identifier !== current),
      } satisfies RoomOptions);
    },
  );

  api.post('ota/hotel/itinerary', ({ user, world: { savedItineraries } }, request: StayItineraryRequest) => {
    const {
      departureDate = '',
      nights = 0,
      hotelGuestRoomConfigurations: guests = [],
    } = request.costingConfig;
    const draft = savedItineraries.addStay(user, fromDmy(departureDate), {
      version: 'OTA',
      hotel: hotelNamed(request.identifier),
      nights,
      guests,
      roomIdentifiers: request.subIdentifiers,
    });
    return success(savedItineraries.detailsOf(draft), INR);
  });

  api.get('city/attractions', ({ query }) =>
    success(
      activities
        .filter(({ cityId }) => cityId === Number(query.city))
        .map(({ title, latitude, longitude }): Attraction => ({
          name: title,
          location: { latitude, longitude },
        })),
    ),
  );
}
