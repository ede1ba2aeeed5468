import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { VoucherDocument } from '#/stores/records/Voucher';
import { picture } from '#sandbox/world/picture';

/** Something booked that begins at a certain time. */
export interface BookedMoment {
  time: number;
  title: string;
  /** Where to go. */
  place: string;
  image: string;
  voucherType: 'FLIGHT' | 'ACTIVITY' | 'TRAIN' | 'FERRY' | 'TRANSFER' | 'RENTAL_CAR' | 'HOTEL';
  costingIdentifier: string;
}

const HOTEL_OPENS_MS = 15 * 60 * 60 * 1000;

/** Everything that is booked, in the order in which it happens. */
export function bookedMoments(details: ItineraryDetail, vouchers: VoucherDocument): readonly BookedMoment[] {
  const ways = [
    ...(vouchers.trainVouchers ?? []).map((voucher) => ({ ...voucher, voucherType: 'TRAIN' as const })),
    ...(vouchers.ferryVouchers ?? []).map((voucher) => ({ ...voucher, voucherType: 'FERRY' as const })),
    ...(vouchers.transferVouchers ?? []).map((voucher) => ({ ...voucher, voucherType: 'TRANSFER' as const })),
  ];

  const flights = Object.values(details.flightCostings?.costingById ?? {}).flatMap(({ configKey, trips }) =>
    Object.values(trips).flatMap(({ routes: [leg] }) =>
      leg
        ? {
            time: Date.parse(`${leg.departureDate}T${leg.departureTime}Z`),
            title: `Flight ${leg.carrierCode} ${leg.flightNumber} to ${leg.arrivalCity}`,
            place: `${leg.departureAirportName}, ${leg.departureCity}`,
            image: picture('flight', leg.arrivalCity.toLowerCase()),
            voucherType: 'FLIGHT' as const,
            costingIdentifier: configKey,
          }
        : [],
    ),
  );

  const moments: BookedMoment[] = [
    ...flights,
    ...(vouchers.activityVouchers ?? []).map(
      ({ identifier, title, activityTime = 0, activityAddress = '' }) => {
        const activityId = details.activityCostings?.costingById[identifier]?.activityId ?? '';
        return {
          time: activityTime,
          title,
          place: activityAddress,
          image: details.activityById?.[activityId]?.mainPhoto ?? picture('activity', 'day'),
          voucherType: 'ACTIVITY' as const,
          costingIdentifier: identifier,
        };
      },
    ),
    ...ways.map(({ identifier, title, pickupTime = 0, from = '', voucherType }) => ({
      time: pickupTime,
      title,
      place: from,
      image: picture('vehicle', voucherType === 'TRANSFER' ? 'car' : voucherType.toLowerCase()),
      voucherType,
      costingIdentifier: identifier,
    })),
    ...(vouchers.rentalCarVouchers ?? []).map(
      ({ identifier, title, pickupTime = 0, pickupLocation = '' }) => ({
        time: pickupTime,
        title,
        place: pickupLocation,
        image: picture('vehicle', 'car'),
        voucherType: 'RENTAL_CAR' as const,
        costingIdentifier: identifier,
      }),
    ),
    ...Object.values(details.hotelCostings?.costingById ?? {}).map((hotel) => ({
      time: hotel.dateMillis + HOTEL_OPENS_MS,
      title: `Check in at ${hotel.name}`,
      place: hotel.location ?? '',
      image: hotel.imageURL ?? '',
      voucherType: 'HOTEL' as const,
      costingIdentifier: hotel.configKey,
    })),
  ];
  return moments.sort((a, b) => a.time - b.time);
}
