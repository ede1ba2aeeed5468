import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { CostedFlight, Flight } from '#/stores/records/Flight';
import type { CostedHotel, GuestRoom, Resort } from '#/stores/records/Hotel';
import type { CostedInsurance, CostedPass, CostedVisa, CustomCosting } from '#/stores/records/Itinerary';
import type { CostedRentalCar, CostedTrain, CostedTransfer } from '#/stores/records/Transfer';
import type { CatalogueActivity } from '#sandbox/world/catalogue/activities';
import { activityBySlug, toActivity } from '#sandbox/world/catalogue/activities';
import { cityById } from '#sandbox/world/catalogue/cities';
import type { Journey } from '#sandbox/world/catalogue/flights';
import { flightCost, toFlight, USUAL_FLIGHT } from '#sandbox/world/catalogue/flights';
import { hotelBySlug, toHotel } from '#sandbox/world/catalogue/hotels';
import { rideBetween, roadKm, trainBetween } from '#sandbox/world/catalogue/ways';
import { DAY_MS, spellOutDay, toDayOfMonth, toDmy } from '#sandbox/world/dates';
import { documentPath, fileAddress } from '#sandbox/world/files';
import { picture } from '#sandbox/world/picture';
import { visaRules } from '#sandbox/world/visas/visaRules';

import type { Priced } from './costedItem';
import { costedItem } from './costedItem';
import { insurancePlans } from './insurancePlans';
import type { Extra, Plan } from './Plan';
import type { PlacedStop } from './route';
import {
  activityKey,
  arrivalKey,
  dropKey,
  FLIGHT_KEY,
  hotelKey,
  INSURANCE_KEY,
  pickupKey,
  stayAt,
  visaKey,
} from './route';

const RENTAL_CAR_DAY = 6400;
const AIRPORT_KM = 28;

export const countPeople = (guests: readonly GuestRoom[]) =>
  guests.reduce((sum, { adultCount, childAges }) => sum + adultCount + childAges.length, 0);

/** All that the trip consists of, kind by kind in the order shown, each item with its price. */
export function priceItems(itineraryId: string, plan: Plan, route: readonly PlacedStop[], firstDay: number) {
  const people = countPeople(plan.guests);
  const first = route[0];
  const last = route.at(-1);
  if (!first || !last) throw new Error(`"${plan.title}" leads nowhere`);
  const lastDay = last.days.at(-1)?.time ?? firstDay;
  const arrivals = (mode: string) => route.filter(({ stop }) => stop.reachedBy?.mode === mode);

  const toCostedFlight = (
    configKey: string,
    text: string,
    line: string,
    journeys: readonly Journey[],
  ): Priced<CostedFlight> => {
    const flight = toFlight(line, journeys);
    return {
      cost: flightCost(line, journeys, people),
      item: {
        ...flight,
        ...costedItem(configKey, text, journeys[0]?.day ?? firstDay),
        dbFlightId: `ticket-${configKey}`,
      },
    };
  };

  const longFlight = (line: string) => {
    const journeys = [
      { from: plan.departureAirport, to: first.city.airport.code, day: firstDay },
      { from: last.city.airport.code, to: plan.departureAirport, day: lastDay },
    ];
    const text = `Flights to ${first.city.name} and back from ${last.city.name}`;
    return toCostedFlight(FLIGHT_KEY, text, line, journeys);
  };

  const cityFlight = (placed: PlacedStop) => {
    const from = placed.previous?.city ?? placed.city;
    const text = `${from.name} to ${placed.city.name}`;
    const day = placed.days[0]?.time ?? firstDay;
    const journey = { from: from.airport.code, to: placed.city.airport.code, day, isBetweenStops: true };
    return toCostedFlight(arrivalKey(placed), text, placed.stop.reachedBy?.flight ?? USUAL_FLIGHT, [journey]);
  };

  const activities = route.flatMap(({ days, stop }) =>
    days.flatMap((day, index) => {
      const onTheWay = index === 0 && stop.reachedBy?.onTheWay;
      const planned = day.plans.filter((one) => 'slug' in one);
      return [...(onTheWay ? [activityBySlug(onTheWay)] : []), ...planned].map((activity) => ({
        activity,
        priced: toCostedActivity(activity, day.number, day.time, people),
      }));
    }),
  );

  const flight = plan.flight && longFlight(plan.flight);
  const transfers = [
    ...(flight && plan.airportTransfers ? airportRides(plan, [first, last], people, flight.item) : []),
    ...[...arrivals('CAR'), ...arrivals('BUS')].map((placed) => cityRide(plan, placed, people)),
  ];

  const boats = [
    ...arrivals('FERRY').map((placed) => cityRide(plan, placed, people)),
    ...(plan.boatTrips ?? []).map(({ day, from, to, km }, index) => {
      const way = { mode: 'FERRY', isShared: true, pickup: from, drop: to, km, leaves: 970 } as const;
      return rideBetween(`boat_${index + 1}`, `${from} to ${to}`, way, firstDay + (day - 1) * DAY_MS, people);
    }),
  ];

  return {
    flights: [...(flight ? [flight] : []), ...arrivals('FLIGHT').map(cityFlight)],
    hotels: route.map((placed) => toCostedHotel(placed, plan)),
    activities: activities.map(({ priced }) => priced),
    catalogue: Object.fromEntries(
      activities.map(({ activity }): [number, Activity] => [
        activity.planningToolId,
        toActivity(activity, people),
      ]),
    ),
    transfers,
    ferries: boats,
    trains: arrivals('TRAIN').map((placed): Priced<CostedTrain> => {
      const from = placed.previous?.city ?? placed.city;
      const day = placed.days[0]?.time ?? firstDay;
      return trainBetween(
        arrivalKey(placed),
        from,
        placed.city,
        day,
        people,
        placed.stop.reachedBy?.departure,
      );
    }),
    rentalCars: arrivals('RENTALCAR').map(toRentalCar),
    visas: (plan.visas ?? []).map((countryId) => toVisa(countryId, route, firstDay, people)),
    passes: (plan.passes ?? []).map((pass, index): Priced<CostedPass> => {
      const day = firstDay + (pass.day - 1) * DAY_MS;
      return {
        cost: pass.cost * people,
        item: {
          ...costedItem(`pass_${index + 1}`, pass.name, day),
          name: pass.name,
          type: pass.type,
          image: picture('vehicle', 'train-pass'),
          start: toDmy(day),
          inclusions: { otherInclusions: pass.inclusions },
        },
      };
    }),
    insurances: plan.insurance ? [toInsurance(plan.insurance, route, firstDay, people)] : [],
    extras: (plan.extras ?? []).map((extra) =>
      toCustomCosting(extra, itineraryId, firstDay + (extra.day - 1) * DAY_MS),
    ),
  };
}

export function toCostedHotel(placed: PlacedStop, plan: Plan): Priced<CostedHotel & Partial<Resort>> {
  const { stop, days, city } = placed;
  const checkIn = days[0]?.time ?? 0;
  const checkOut = checkIn + stop.nights * DAY_MS;
  const hotel = toHotel(hotelBySlug(stop.hotel), stayAt(placed, plan));
  const configKey = hotelKey(placed);
  const text = `${hotel.name}, ${city.name}`;
  const arrival = spellOutDay(checkIn);
  const departure = spellOutDay(checkOut);

  return {
    cost: hotel.publishedCost ?? 0,
    item: {
      ...hotel,
      ...costedItem(configKey, text, checkIn),
      checkInDate: toDmy(checkIn),
      checkInDayOfWeek: arrival.dayOfWeek,
      checkInDateDisplay: toDayOfMonth(checkIn),
      checkInMonthDisplay: arrival.mon,
      checkOutDate: toDmy(checkOut),
      checkOutDayOfWeek: departure.dayOfWeek,
      checkOutDateDisplay: toDayOfMonth(checkOut),
      checkOutMonthDisplay: departure.mon,
      refundable: hotel.roomsInHotel.every(({ refundable }) => refundable),
      mobile: `+000000${hotel.planningToolId}`,
    },
  };
}

function toCostedActivity(
  activity: CatalogueActivity,
  day: number,
  time: number,
  people: number,
): Priced<CostedActivity> {
  const configKey = activityKey(day, activity);
  return {
    cost: activity.price * people,
    item: {
      ...costedItem(configKey, activity.title, time),
      activityId: String(activity.planningToolId),
      activityCostingId: `booking-${configKey}`,
      activityName: activity.title,
      cityText: cityById(activity.cityId).name,
      cancelled: false,
      free: activity.price === 0,
    },
  };
}

export const minutesOf = (clock = '00:00:00') => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3, 5));

const MINUTES_TO_THE_EXIT = 60;
const MINUTES_BEFORE_TAKE_OFF = 240;

function airportRides(
  plan: Plan,
  route: readonly [first: PlacedStop, last: PlacedStop],
  people: number,
  flight: Flight,
): readonly Priced<CostedTransfer>[] {
  const [there, back] = flight.allTrips.map((key) => flight.trips[key]?.routes);
  const [first, last] = route;

  const ride = (configKey: string, { city, stop, days }: PlacedStop, leaves: number, isArrival: boolean) => {
    const airport = `${city.airport.name}, ${city.airport.city}`;
    const hotel = hotelBySlug(stop.hotel).name;
    const [pickup, drop] = isArrival ? [airport, hotel] : [hotel, airport];
    const day = days.at(isArrival ? 0 : -1)?.time ?? 0;
    const isShared = (plan.rideTypes?.[configKey] ?? plan.airportTransfers) === 'SHARED';
    const way = { mode: 'CAR', isShared, pickup, drop, km: AIRPORT_KM, leaves } as const;
    const text = isArrival ? `Airport to ${hotel}` : `${hotel} to the airport`;
    return rideBetween(configKey, text, way, day, people);
  };

  return [
    ride(pickupKey(first), first, minutesOf(there?.at(-1)?.arrivalTime) + MINUTES_TO_THE_EXIT, true),
    ride(dropKey(last), last, minutesOf(back?.[0]?.departureTime) - MINUTES_BEFORE_TAKE_OFF, false),
  ];
}

function cityRide(plan: Plan, placed: PlacedStop, people: number): Priced<CostedTransfer> {
  const { city, previous, stop, days } = placed;
  const from = previous?.city ?? city;
  const mode = stop.reachedBy?.mode;
  const way = {
    mode: mode === 'BUS' || mode === 'FERRY' ? mode : 'CAR',
    isShared: mode !== 'CAR' || plan.rideTypes?.[arrivalKey(placed)] === 'SHARED',
    pickup: mode === 'CAR' ? hotelBySlug((previous ?? placed).stop.hotel).name : from.station,
    drop: mode === 'CAR' ? hotelBySlug(stop.hotel).name : city.station,
    km: roadKm(from, city),
    leaves: 570,
  } as const;
  return rideBetween(arrivalKey(placed), `${from.name} to ${city.name}`, way, days[0]?.time ?? 0, people);
}

function toRentalCar(placed: PlacedStop): Priced<CostedRentalCar> {
  const { city, previous, days } = placed;
  const from = previous?.city ?? city;
  const time = days[0]?.time ?? 0;
  const { day, mon, dayOfWeek } = spellOutDay(time);
  const configKey = arrivalKey(placed);
  return {
    cost: RENTAL_CAR_DAY + Math.round(roadKm(from, city) / 10) * 100,
    item: {
      ...costedItem(configKey, `${from.name} to ${city.name}`, time),
      // Booked by hand, so it has no number in the booking system and is known by its own.
      rcCostingId: '',
      dbRef: `car-${configKey.replace('#', '-')}`,
      vehicle: 'Compact SUV',
      type: 'AUTOMATIC',
      pickup: from.name,
      drop: city.name,
      days: 1,
      duration: 1,
      pDateMillis: time,
      pickupDate: day,
      pickupMonth: mon,
      pickupDayOfWeek: dayOfWeek,
      pickupLocation: from.station,
      pickupTime: '09:00',
      dropLocation: city.station,
      dropDate: toDmy(time),
      dropTime: '20:00',
    },
  };
}

export function toVisa(
  countryId: number,
  route: readonly PlacedStop[],
  firstDay: number,
  people: number,
): Priced<CostedVisa> {
  const country = route.find(({ city }) => city.country.countryId === countryId)?.city.country.name ?? '';
  return {
    cost: (visaRules[countryId]?.cost ?? 0) * people,
    item: {
      ...costedItem(visaKey(countryId), `Visa for ${country}`, firstDay),
      required: true,
      country,
    },
  };
}

export function toInsurance(
  planId: string,
  route: readonly PlacedStop[],
  firstDay: number,
  people: number,
): Priced<CostedInsurance> {
  const [chosen, ...others] = [...insurancePlans].sort(
    (a, b) => Number(b.planId === planId) - Number(a.planId === planId),
  );
  return {
    cost: (chosen?.price ?? 0) * people,
    item: {
      ...costedItem(INSURANCE_KEY, chosen?.insuranceName ?? '', firstDay),
      required: true,
      plan: chosen?.insuranceName ?? '',
      countries: [...new Set(route.map(({ city }) => city.country.name))],
      plansList: [chosen, ...others].filter((plan) => plan !== undefined).map(({ price, ...plan }) => plan),
    },
  };
}

/** Custom costings stand outside the tables, so their price is kept beside them. */
function toCustomCosting(
  extra: Extra,
  itineraryId: string,
  day: number,
): { costing: CustomCosting; cost: number } {
  const { id, title, cost, kind } = extra;
  const activity: CostedActivity & Partial<Activity> = {
    ...costedItem(id, title, day),
    activityId: id,
    activityCostingId: id,
    activityName: title,
    mainPhoto: picture('activity', id),
    longDesc: `<p>${title}, arranged by your travel team.</p>`,
  };
  return {
    cost,
    costing: {
      _id: id,
      title,
      ...(kind === 'VISA' && { subCategory: 'VISABOOKING' }),
      ...(kind === 'ACTIVITY' && { entity: 'ACTIVITIES', entityCosting: activity }),
      ...(kind === 'CRUISE' && {
        cruise: true,
        cruiseCosting: {
          bookingDetail: { bookingVoucher: fileAddress(documentPath('vouchers', itineraryId, id)) },
        },
      }),
    },
  };
}
