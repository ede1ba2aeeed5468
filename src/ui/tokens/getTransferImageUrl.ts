/*
 * Builds a picture's address from the vehicle, with a generic rental picture for unknown types.
 */
import { CONSTANT_imgixBaseUrl } from '#/foundation/config/envConfig';

const PICTURES: Record<string, string> = {
  BOAT: 'misc/venice_speed_boat.jpg',
  FERRY: 'misc/ferry.jpg',
  TRAIN: 'misc/transfers-train.jpg',
  BUS: 'misc/transfers-bus.jpg',
  SHUTTLE: 'misc/transfers-shuttle.jpg',
};

/** The stock picture of a vehicle, named in any case. */
export function getTransferImageUrl(vehicleType = '', sharing = 'SHARED', paxCount = 0): string {
  const vehicle = vehicleType.toUpperCase();
  const picture = vehicle === 'CAR' ? carPicture(sharing, paxCount) : PICTURES[vehicle];
  return `${CONSTANT_imgixBaseUrl}/images/${picture ?? 'web_app/itinerary/rental-generic.jpg'}`;
}

function carPicture(sharing: string, paxCount: number) {
  // Unlike the vehicle, sharing is compared as given, case included.
  if (sharing !== 'PRIVATE') return PICTURES.SHUTTLE;
  // Two passengers get the sedan, three the SUV.
  return `web_app/itinerary/rental_car_${paxCount > 2 ? 'suv' : 'sedan'}.png`;
}
