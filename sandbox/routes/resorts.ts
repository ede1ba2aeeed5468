import type { ResortCostingRequest, ResortRecord } from '#/features/resorts/requests';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { hotels, toUncostedHotel } from '#sandbox/world/catalogue/hotels';
import { found } from '#sandbox/world/itinerary/changes/checks';

const resortNamed = (slug: string) =>
  found(
    hotels.find((hotel) => hotel.resort && hotel.slug === slug),
    'resort',
  );

/** Island resorts. Their rooms and transfers are changed as in any itinerary. */
export function resortRoutes({ api }: RouteTable) {
  api.get('hotel/:slug', ({ params }) =>
    success(toUncostedHotel(resortNamed(params.slug)) satisfies ResortRecord),
  );

  api.post(
    'itinerary/islandResort/mle/:resortCode',
    ({ user, world, params }, request: ResortCostingRequest) => {
      const { itineraryId } = world.savedItineraries.addStay(user, Date.parse(request.departureDate), {
        version: 'SPEEDBOAT',
        hotel: resortNamed(params.resortCode),
        nights: request.nights,
        guests: request.passengerConfiguration,
      });
      return success(itineraryId);
    },
  );
}
