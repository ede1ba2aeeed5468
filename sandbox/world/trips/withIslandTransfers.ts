/*
 * Returns a copy of an itinerary with a ride to the resort on the first day and one back on the
 * last. `ride` builds the costed item and `toSlot` the entry for the day; the item's `configKey`
 * links costing, slot, day and reference, so it must be the same in all four. Without a hotel, two
 * transfer options or any day, the itinerary comes back as it is.
 */
import type { CostedHotel, Resort, ResortTransferKind } from '#/stores/records/Hotel';
import type { ItineraryDetail, Slot } from '#/stores/records/Itinerary';
import type { CostedTransfer } from '#/stores/records/Transfer';
import { cityById } from '#sandbox/world/catalogue/cities';
import { DAY_MS, MINUTE_MS, toClock, toDuration } from '#sandbox/world/dates';
import { costedItem } from '#sandbox/world/itinerary/costedItem';

const vehicles: Record<ResortTransferKind, string> = {
  SPEEDBOAT: 'Speedboat',
  SEAPLANE: 'Seaplane',
  INTERNAL_FLIGHT: 'Flight and speedboat',
};

/** The city id of a place that is not in a city of the route. */
const NOWHERE = 0;

/**
 * The way to an island resort and back is part of the room's price. Once it is booked, both ways stand in the days,
 * too, and have vouchers.
 */
export function withIslandTransfers(details: ItineraryDetail): ItineraryDetail {
  // Only the first hotel is looked at, and in it the first room. Its flattened options are read by
  // position: the way there, then the way back.
  const resort: (CostedHotel & Partial<Resort>) | undefined = Object.values(
    details.hotelCostings?.costingById ?? {},
  )[0];
  const [there, back] = resort?.roomsInHotel[0]?.transferOptions?.flat() ?? [];
  // Sorted by day number, as the order of the keys need not be that of the days.
  const days = Object.entries(details.iterDayByKey).sort(([, a], [, b]) => a.dayNum - b.dayNum);
  const [first, last] = [days[0], days.at(-1)];
  if (!resort || !there || !back || !first || !last) return details;

  const { cityId, name, transferDetails } = resort;
  const { airport } = cityById(cityId);

  const ride = (kind: ResortTransferKind, day: number, isArrival: boolean): CostedTransfer => {
    const timing = transferDetails?.transferOptionsTimings[kind];
    const departures = isArrival ? timing?.departuresFromAirport : timing?.departuresFromResort;
    // Takes the second departure of the list, or noon if there is none. "10:30" becomes 630
    // minutes after midnight, and with a duration of 0.75 hours, which is 45 minutes, the ride
    // arrives at 11:15.
    const [hour = 12, minute = 0] = departures?.[1]?.split(':').map(Number) ?? [];
    const leaves = (hour * 60 + minute) * MINUTE_MS;
    const minutes = (timing?.duration ?? 1) * 60;
    const ends = [`${airport.name}, ${airport.city}`, name];
    const [pickup, drop] = isArrival ? ends : ends.reverse();
    const text = `${vehicles[kind]} to ${isArrival ? name : 'the airport'}`;
    return {
      ...costedItem(isArrival ? 'island_arrival' : 'island_departure', text, day),
      entityType: 'FERRY',
      mode: 'FERRY',
      vehicle: 'FERRY',
      type: 'SHARED',
      pickup,
      drop,
      departureTime: toClock(leaves),
      arrivalTime: toClock(leaves + minutes * MINUTE_MS),
      duration: toDuration(minutes),
    };
  };

  const toSlot = ({ configKey, text }: CostedTransfer, isArrival: boolean): Slot => ({
    type: 'INTERCITY_TRANSFER',
    name: isArrival ? 'To the island' : 'Back to the airport',
    intercityTransferSlotDetailVO: {
      fromCity: isArrival ? NOWHERE : cityId,
      toCity: isArrival ? cityId : NOWHERE,
      transferType: 'DIRECT',
      directTransferDetail: {
        transferMode: 'FERRY',
        transferCostingIdenfier: configKey,
        slotText: text,
        transferIndicatorText: text,
      },
    },
  });

  const [firstKey, firstDay] = first;
  const [lastKey, lastDay] = last;
  const arrival = ride(there, resort.dateMillis, true);
  // Check-in plus the nights is the day of leaving: after 4 nights, the fourth day after arrival.
  const departure = ride(back, resort.dateMillis + resort.numberOfNights * DAY_MS, false);
  // The new slots go to the outer ends of their days, before and after all that is planned there.
  // Ferry references and costings are replaced rather than merged.
  return {
    ...details,
    iterSlotByKey: {
      ...details.iterSlotByKey,
      [arrival.configKey]: toSlot(arrival, true),
      [departure.configKey]: toSlot(departure, false),
    },
    iterDayByKey: {
      ...details.iterDayByKey,
      [firstKey]: { ...firstDay, allSlotKeys: [arrival.configKey, ...firstDay.allSlotKeys] },
      [lastKey]: { ...lastDay, allSlotKeys: [...lastDay.allSlotKeys, departure.configKey] },
    },
    allFerryCostingRefs: [arrival.configKey, departure.configKey],
    ferryCostings: {
      costingById: { [arrival.configKey]: arrival, [departure.configKey]: departure },
    },
  };
}
