/*
 * Joins each city key of the route with its stay, its city and the transfer that leads there. The
 * transfer's costing is looked up by the type of its slot and, between cities, by its mode.
 */
import type { CostedItem } from '#/stores/records/CostedItem';
import type { City, CityStay, ItineraryDetail, Slot } from '#/stores/records/Itinerary';

/** A city of the route, with the transfer that leads there. */
export interface PlannedCity extends CityStay, City {
  readonly cityKey: string;
  readonly isLastCity: boolean;
  /** `costingInfo` is only set while the price is up to date. */
  readonly transferSlotDetails: Partial<Slot> & { readonly costingInfo?: CostedItem };
}

/**
 * The costing table for each transfer mode. Buses and cars share one, which also serves a mode
 * that isn't listed.
 */
const TABLES = {
  TRAIN: 'trainCostings',
  FERRY: 'ferryCostings',
  RENTALCAR: 'rentalCarCostings',
  FLIGHT: 'flightCostings',
  BUS: 'transferCostings',
  CAR: 'transferCostings',
} as const;

/** The route in the form that the route's editor takes. */
export function getCityWisePlan(record: ItineraryDetail): PlannedCity[] {
  const { allCityKeys = [], itineraryId, staleCost } = record.itinerary;
  return allCityKeys.flatMap((cityKey, index) => {
    const stay = record.iterCityByKey[cityKey];
    const city = stay && record.cityById[stay.cityId];
    // A key without a stay or a city is skipped, but `isLastCity` still goes by the position in
    // `allCityKeys`.
    if (!stay || !city) return [];

    const slot = stay.transferSlot ? record.iterSlotByKey?.[stay.transferSlot] : undefined;
    const costingInfo = slot && itineraryId && !staleCost ? costingOf(slot, record) : undefined;
    const transferSlotDetails = { ...slot, ...(costingInfo && { costingInfo }) };
    // The order of the spreads matters: where a stay and a city have a field of the same name, the
    // city's wins.
    return [{ ...stay, isLastCity: index === allCityKeys.length - 1, cityKey, ...city, transferSlotDetails }];
  });
}

function costingOf(slot: Slot, record: ItineraryDetail): CostedItem | undefined {
  const { type, arrivalSlotDetail: arrival, intercityTransferSlotDetailVO: way } = slot;
  // An international arrival is priced as a flight under its own key, so it bypasses `TABLES`.
  if (type === 'INTERNATIONAL_ARRIVE')
    return arrival && record.flightCostings?.costingById?.[arrival.flightCostingKey];

  const direct = type === 'INTERCITY_TRANSFER' ? way?.directTransferDetail : undefined;
  return (
    direct &&
    record[TABLES[direct.transferMode] ?? 'transferCostings']?.costingById?.[direct.transferCostingIdenfier]
  );
}
