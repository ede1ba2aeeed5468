/*
 * Turns a plan into the full itinerary that the app reads. Stops are placed on the calendar first;
 * from them come the priced items and the laid-out days. The items are then quoted, summed, taxed
 * and discounted in that order, and at last split into lists of references and tables of costings.
 * Nothing is written back to the plan, so calling it again after a change gives the new state.
 */
import type { CostedItem } from '#/stores/records/CostedItem';
import type { Discounts, ItineraryDetail } from '#/stores/records/Itinerary';
import { regionName, toCity } from '#sandbox/world/catalogue/cities';
import { toDmy } from '#sandbox/world/dates';

import type { Priced } from './costedItem';
import { toTable } from './costedItem';
import { layOutDays } from './layOutDays';
import { offerInsurance, offerVisas } from './optionalItems';
import type { Plan } from './Plan';
import { priceItems } from './priceItems';
import { quoteItem, withoutSoldOutFare } from './quoteItem';
import { nightsOf, placeStops } from './route';

const TAX_PERCENT = 12;

/** Together they never take off more than the price. */
function toDiscounts(plan: Plan, price: number): Discounts {
  const coupon = Math.min(plan.coupon ?? 0, price);
  const coins = Math.min(plan.coins ?? 0, price - coupon);
  return {
    total: coupon + coins,
    costings: [
      ...(coupon ? [{ discount: 'COUPON' as const, cost: coupon }] : []),
      ...(coins ? [{ discount: 'LOYALTY' as const, cost: coins }] : []),
    ],
  };
}

/**
 * The plan with all its days, items and prices, beginning on the given day. An offer, which is not booked yet, also
 * tells how prices have changed and lists the visas and the insurance that could be added.
 */
export function composeItinerary(
  plan: Plan,
  itineraryId: string,
  firstDay: number,
  { isOffer = false } = {},
): ItineraryDetail {
  const route = placeStops(plan, firstDay);
  // Extras and the catalogue are set apart because they are neither quoted nor turned into tables
  // with the others.
  const { extras, catalogue, ...listed } = priceItems(itineraryId, plan, route, firstDay);
  // Brings in what the plan knows of an item's status and changed price; `isOffer` is handed on to
  // each quote.
  const quote = <Item extends CostedItem>(items: readonly Priced<Item>[]) =>
    items.map((one) => quoteItem(one, plan, isOffer));
  // An offer lists the visas on offer instead of those in the plan, and insurances as long as none
  // is chosen. Sold-out fares are handled after quoting, since the quote has to be known by then.
  const priced = {
    flights: quote(listed.flights).map(withoutSoldOutFare),
    hotels: quote(listed.hotels),
    activities: quote(listed.activities),
    transfers: quote(listed.transfers),
    ferries: quote(listed.ferries),
    trains: quote(listed.trains),
    rentalCars: quote(listed.rentalCars),
    passes: quote(listed.passes),
    visas: quote(isOffer ? offerVisas(plan, route, firstDay) : listed.visas),
    insurances: quote(isOffer && !plan.insurance ? offerInsurance(plan, route, firstDay) : listed.insurances),
  };
  // The first stop decides the region of the whole trip, even where later stops lie elsewhere.
  const regionCode = route[0]?.city.regionCode ?? '';
  const nights = nightsOf(plan);

  // Whatever stands in `priced` counts, so an item that is merely offered adds the cost its quote
  // carries. Extras join here with their own cost.
  const itemsCost = [...Object.values(priced).flat(), ...extras].reduce((sum, { cost }) => sum + cost, 0);
  // A plain hotel stay is sold with its taxes apart; elsewhere the prices hold them.
  const isStay = plan.version === 'OTA';
  // Rounded to whole rupees: 9999 gives 1199.88 and so 1200.
  const taxes = isStay ? Math.round((itemsCost * TAX_PERCENT) / 100) : 0;
  // Discounts are capped by the price with taxes, so the total can't fall below zero.
  const discounts = toDiscounts(plan, itemsCost + taxes);

  // References and costings are made from the same list, so a reference has its entry in the
  // table.
  const flights = toTable(priced.flights);
  const hotels = toTable(priced.hotels);
  const activities = toTable(priced.activities);
  const transfers = toTable(priced.transfers);
  const ferries = toTable(priced.ferries);
  const trains = toTable(priced.trains);
  const rentalCars = toTable(priced.rentalCars);
  const visas = toTable(priced.visas);
  const passes = toTable(priced.passes);
  const insurances = toTable(priced.insurances);

  // Countries go through a map by id, so one visited twice appears once. Taxes of 0 and an empty
  // list of insurances leave their fields out altogether. The trip ends at the airport where it
  // began.
  return {
    version: plan.version,
    itinerary: {
      itineraryId,
      regionCode,
      region: regionCode,
      regionName: regionName(regionCode),
      specialTitle: plan.title,
      title: plan.title,
      nights,
      allCityKeys: route.map(({ key }) => key),
      cityWiseOrderMap: Object.fromEntries(route.map(({ city }, index) => [city.cityId, index + 1])),
      countries: [...new Map(route.map(({ city: { country } }) => [country.countryId, country])).values()],
      domestic: regionCode === 'ind',
      interests: [],
      costed: true,
      staleCost: false,
      netCost: itemsCost,
      totalCost: itemsCost + taxes - discounts.total,
      discounts,
      ...(taxes && { taxesAndFees: { costings: [{ pricing: 'TAXES_AND_FEES', cost: taxes }] } }),
    },
    ...layOutDays(plan, route),
    cityById: Object.fromEntries(route.map(({ city }) => [city.cityId, toCity(city)])),
    activityById: catalogue,

    allFlightCostingRefs: flights.references,
    flightCostings: flights.costings,
    allHotelCostingRefs: hotels.references,
    hotelCostings: hotels.costings,
    allActivityCostingRefs: activities.references,
    activityCostings: activities.costings,
    allTransferCostingRefs: transfers.references,
    transferCostings: transfers.costings,
    allFerryCostingRefs: ferries.references,
    ferryCostings: ferries.costings,
    allTrainCostingRefs: trains.references,
    trainCostings: trains.costings,
    allRentalCostingRefs: rentalCars.references,
    rentalCarCostings: rentalCars.costings,
    allVisaCostingRefs: visas.references,
    visaCostings: visas.costings,
    allPassCostingRefs: passes.references,
    passCostings: passes.costings,
    allInsuranceCostingRefs: insurances.references,
    ...(priced.insurances.length > 0 && { insuranceCosting: insurances.costings }),
    customCostings: extras.map(({ costing }) => costing),

    costingConfiguration: {
      departureDate: toDmy(firstDay),
      departureAirport: plan.departureAirport,
      arrivalAirport: plan.departureAirport,
      hotelGuestRoomConfigurations: plan.guests,
      nationality: 'IN',
      nights,
      tripType: plan.tripType,
    },
  };
}
