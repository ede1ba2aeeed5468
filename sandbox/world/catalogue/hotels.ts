/*
 * Merges the hotel lists into one catalogue and prices any hotel for a given stay. For each room
 * of the stay, roomOffers builds all combinations of room type and rate, with meals and transfers
 * added for island resorts. bookedRooms then picks the chosen offer for each room, and toHotel
 * sums these up into the record for searches and itineraries. Offers are recognised by identifiers
 * made of the hotel's slug, the room type, the rate and the room's position, so the functions that
 * write and read identifiers must agree.
 */
import type {
  GuestRoom,
  Hotel,
  HotelAddOn,
  Resort,
  ResortTransferKind,
  ResortTransferTiming,
  Room,
} from '#/stores/records/Hotel';
import { Refusal } from '#sandbox/frame/reply';
import { DAY_MS } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

import { amenities } from './amenities';
import { cityById, distanceKm } from './cities';
import type { HotelEntry, ResortFacts } from './hotelEntries';
import { hotelsByCity } from './hotelEntries';
import { hubHotels } from './hubHotels';
import { moreBangkokHotels } from './moreBangkokHotels';
import { toRupees } from './toRupees';

export interface CatalogueHotel extends HotelEntry {
  /** The city's id and the hotel's place in its list: 1001, 1002 … */
  planningToolId: number;
  cityId: number;
}

/** What the guests of one room have chosen. */
export interface RoomChoice {
  /** Such as "view-breakfast". */
  offer?: string;
  /** Only for island resorts, as is the transfer, which lists the way there and the way back. */
  mealCode?: string;
  /**
   * The order counts, as the first kind is for the way there. The pair has to match an offered
   * combination exactly, or no transfer is selected.
   */
  transfer?: readonly ResortTransferKind[];
}

export interface HotelStay {
  /** 00:00 UTC. */
  checkIn: number;
  /**
   * Multiplies the price of room and meals, but not that of transfers, which are paid once.
   */
  nights: number;
  /**
   * One entry for each room, whose index is the position used in identifiers.
   */
  guests: readonly GuestRoom[];
  /** In the order of `guests`. */
  rooms?: readonly RoomChoice[];
}

/**
 * Ids depend on list order: the first hotel of city 10 is 1001, that of hub 100 is 10001. More
 * than 100 hotels in a city would run into the next city's ids. The further Bangkok hotels start
 * at 300001, clear of those at 3001. A city id found in both spread records would keep only its
 * list from hubHotels.
 */
export const hotels: readonly CatalogueHotel[] = [
  ...Object.entries({ ...hotelsByCity, ...hubHotels }).flatMap(([cityId, entries]) =>
    entries.map((entry, index) => ({
      ...entry,
      cityId: Number(cityId),
      planningToolId: Number(cityId) * 100 + index + 1,
    })),
  ),
  ...moreBangkokHotels.map((entry, index) => ({ ...entry, cityId: 30, planningToolId: 300_001 + index })),
];

/** Finds a hotel by an id that the app sends, or refuses the request. */
export function hotelById(planningToolId: number | string) {
  // Ids may arrive as text, hence the conversion. Text that is no number becomes NaN, which equals
  // nothing, so the request is refused.
  const hotel = hotels.find((one) => one.planningToolId === Number(planningToolId));
  if (!hotel) throw new Refusal('ERROR', 'There is no such hotel');
  return hotel;
}

/**
 * Throws an ordinary Error for an unknown slug, where hotelById raises a Refusal.
 */
export function hotelBySlug(slug: string) {
  const hotel = hotels.find((one) => one.slug === slug);
  if (!hotel) throw new Error(`The catalogue has no hotel "${slug}"`);
  return hotel;
}

interface RoomType {
  /**
   * Becomes part of the offer's identifier, so it must not contain an @, which separates off the
   * position.
   */
  code: string;
  name: string;
  bed: string;
  squareFeet: number;
  /**
   * The usual capacity. roomOffers raises it for a larger party, so it does not keep guests out.
   */
  sleeps: number;
  /** A factor of the price of the simplest room. */
  price: number;
}

/**
 * The first type with the first rate is what a room gets when nothing has been chosen, so the
 * order matters.
 */
const hotelRooms: readonly RoomType[] = [
  { code: 'classic', name: 'Classic Room', bed: '1 queen bed', squareFeet: 240, sleeps: 3, price: 1 },
  {
    code: 'view',
    name: 'Deluxe Room with a View',
    bed: '1 king bed',
    squareFeet: 310,
    sleeps: 3,
    price: 1.25,
  },
  {
    code: 'suite',
    name: 'Family Suite',
    bed: '1 king and 2 single beds',
    squareFeet: 520,
    sleeps: 5,
    price: 1.7,
  },
];

/**
 * Has as many types as hotelRooms. toHotel counts the alternatives by that other list, for resorts
 * too, so the two lengths should stay equal.
 */
const resortRooms: readonly RoomType[] = [
  { code: 'beach', name: 'Beach Villa', bed: '1 king bed', squareFeet: 700, sleeps: 3, price: 1 },
  { code: 'water', name: 'Water Villa', bed: '1 king bed', squareFeet: 850, sleeps: 3, price: 1.4 },
  { code: 'pool', name: 'Water Villa with Pool', bed: '1 king bed', squareFeet: 1150, sleeps: 4, price: 1.9 },
];

/** Each type of room is sold in two ways. */
const rates = [
  { code: 'breakfast', refundable: true, price: 1 },
  { code: 'saver', refundable: false, price: 0.9 },
];

/**
 * Each child adds this part of the nightly price: two children make a room cost 1.5 times as much.
 * The number of adults does not change it.
 */
const CHILD_SHARE = 0.25;

/** The first is in the room's price. The others cost so much more for a person and a night. */
const meals = [
  { mealCode: 'HB', mealType: 'Half board', text: 'Breakfast and dinner', supplement: 0 },
  { mealCode: 'FB', mealType: 'Full board', text: 'All meals', supplement: 2500 },
  { mealCode: 'AI', mealType: 'All inclusive', text: 'All meals and drinks', supplement: 5500 },
] as const;

/**
 * Lists all meal plans so that the guests can switch, with the current one marked.
 */
const mealFields = ({ mealCode, mealType }: (typeof meals)[number]) => ({
  mealCode,
  mealType,
  mealOptions: meals.map((meal) => ({
    mealCode: meal.mealCode,
    mealCodeDisplayText: meal.text,
    selected: meal.mealCode === mealCode,
  })),
});

/**
 * Costs are for one person both ways, and durations are in hours. The Record type demands an entry
 * for each kind of transfer.
 */
const resortTransfers: Record<ResortTransferKind, ResortTransferTiming & { cost: number }> = {
  SPEEDBOAT: {
    cost: 9500,
    duration: 0.5,
    departuresFromAirport: ['09:00', '12:30', '16:00', '19:30'],
    departuresFromResort: ['07:30', '11:00', '14:30', '18:00'],
  },
  SEAPLANE: {
    cost: 31000,
    duration: 0.75,
    departuresFromAirport: ['08:00', '11:00', '15:00'],
    departuresFromResort: ['07:00', '10:00', '14:00'],
  },
  INTERNAL_FLIGHT: {
    cost: 22000,
    duration: 1.5,
    departuresFromAirport: ['10:15', '17:45'],
    departuresFromResort: ['08:00', '15:30'],
  },
};

/**
 * Children count as full persons here, and so for meal supplements, transfers and beds.
 */
const peopleIn = ({ adultCount, childAges }: GuestRoom) => adultCount + childAges.length;

/** Ways to and from the island: each kind both ways, and the first two mixed. */
function transferAddOns({ transfers }: ResortFacts, guests: GuestRoom, chosen: RoomChoice['transfer']) {
  const [first, second] = transfers;
  const combinations = transfers.map((kind) => [kind, kind]);
  // The mixed pair goes there by the first kind and back by the second. A resort with a single
  // kind has no such pair.
  if (first && second) combinations.push([first, second]);
  // Without a choice, the first kind is taken both ways. Joining the kinds to a text lets the
  // pairs be compared by content.
  const selected = (chosen ?? combinations[0] ?? []).join();

  // Half of each kind's return cost is charged for a way. Speedboat there and seaplane back cost
  // two people (9500 + 31000) / 2 * 2 = 40500.
  return combinations.map((kinds): HotelAddOn => ({
    category: 'TRANSPORT',
    selected: kinds.join() === selected,
    publishedAddOnCost:
      (kinds.reduce((sum, kind) => sum + resortTransfers[kind].cost, 0) / 2) * peopleIn(guests),
    transferOptions: kinds.map((kind) => [kind]),
  }));
}

/** Everything that the hotel offers to the guests of one room. The first room has the position 0. */
export function roomOffers(hotel: CatalogueHotel, stay: HotelStay, position = 0): readonly Room[] {
  const guests = stay.guests[position];
  if (!guests) throw new Refusal('ERROR', 'There is no such room');
  const choice = stay.rooms?.[position] ?? {};
  const nightlyCost = hotel.nightly * (1 + CHILD_SHARE * guests.childAges.length);
  const addOns = hotel.resort && transferAddOns(hotel.resort, guests, choice.transfer);
  const addOn = addOns?.find(({ selected }) => selected);
  // An unknown or missing meal code means half board. Ordinary hotels get that entry as well, and
  // its supplement of 0 leaves their price unchanged.
  const meal = (hotel.resort && meals.find(({ mealCode }) => mealCode === choice.mealCode)) ?? meals[0];

  // Three types at two rates make six offers. Types are the outer loop, so the simplest room at
  // the breakfast rate comes first.
  return (hotel.resort ? resortRooms : hotelRooms).flatMap((type) =>
    rates.map(({ code, refundable, price }): Room => {
      // Room type and rate scale the room price but not the meals. At 10000 a night, the view room
      // at the saver rate comes to 10000 * 1.25 * 0.9 * 2 = 22500 for two nights, before toRupees.
      const roomCost = toRupees(
        (nightlyCost * type.price * price + meal.supplement * peopleIn(guests)) * stay.nights,
      );
      // A larger party gets extra beds.
      const sleeps = Math.max(type.sleeps, peopleIn(guests));
      // The published cost includes the selected transfer, while `ourCost` and the cancellation
      // fees cover the room alone.
      return {
        identifier: toIdentifier(`${hotel.slug}-${type.code}-${code}`, position),
        name: type.name,
        roomDescription: type.name,
        roomTypeCode: type.code,
        roomTypeId: `${hotel.planningToolId}-${type.code}`,
        roomConfiguration: guests,
        roomImages: [1, 2, 3].map((number) => picture('room', `${hotel.slug}-${type.code}-${number}`)),
        roomSize: type.squareFeet,
        bedTypes: [type.bed],
        maxRoomOccupancy: sleeps,
        quotedRoomOccupancy: sleeps,
        amenitiesList: ['Air conditioning', 'Safe', 'Tea and coffee', 'Hairdryer', 'Flat-screen TV'],
        refundable,
        breakfastText: refundable || hotel.resort ? 'Breakfast included' : '',
        freeBreakfast: refundable || !!hotel.resort,
        freeWireless: true,
        ...(hotel.resort && mealFields(meal)),
        extraInclusions: [
          { title: 'Standard inclusions', text: ['Welcome drink', 'Two bottles of water a day'] },
          ...(hotel.stars > 4
            ? [
                {
                  title: 'Honeymoon inclusions',
                  text: ['Cake and flowers on arrival', 'One candlelight dinner'],
                },
              ]
            : []),
        ],
        cancellationTimelineList: refundable
          ? [
              { fee: 0, toTimeMillis: stay.checkIn - 7 * DAY_MS },
              { fee: roomCost, toTimeMillis: stay.checkIn },
            ]
          : [{ fee: roomCost, toTimeMillis: stay.checkIn }],
        publishedCost: roomCost + (addOn?.publishedAddOnCost ?? 0),
        ourCost: roomCost,
        addOnCost: addOn?.publishedAddOnCost ?? 0,
        soldOut: false,
        ...(addOn && { transferOptions: addOn.transferOptions, hotelAddOns: addOns }),
      };
    }),
  );
}

/** The same offer has a price of its own for the guests of each room, and so an identifier. */
const toIdentifier = (offer: string, position: number) => (position ? `${offer}@${position}` : offer);

/** The position of the room for which an identifier stands. */
export const positionOf = (identifier = '') => Number(identifier.split('@')[1] ?? 0);

/** The code of the offer that a room's identifier stands for. */
export function offerOf(hotel: CatalogueHotel, identifier: string) {
  // Builds every possible code and compares, instead of splitting at dashes, so dashes in the
  // hotel's slug do no harm. The position after the @ is cut off first. The result has the form
  // that RoomChoice takes as its offer.
  const offer = (hotel.resort ? resortRooms : hotelRooms)
    .flatMap((type) => rates.map((rate) => `${type.code}-${rate.code}`))
    .find((code) => `${hotel.slug}-${code}` === identifier.split('@')[0]);
  if (!offer) throw new Refusal('ERROR', `${hotel.name} has no such room`);
  return offer;
}

/**
 * A missing cost counts as 0, so that the sum in toHotel stays a number.
 */
const costOf = ({ publishedCost = 0 }: Room) => publishedCost;

/**
 * Yields one room for each party, in the order of the guests, so that positions keep their
 * meaning.
 */
function bookedRooms(hotel: CatalogueHotel, stay: HotelStay): readonly Room[] {
  return stay.guests.flatMap((_, position) => {
    const offers = roomOffers(hotel, stay, position);
    // Without a chosen offer this ends in "undefined" and matches nothing, which leads to the
    // first offer below.
    const wanted = toIdentifier(`${hotel.slug}-${stay.rooms?.[position]?.offer}`, position);
    // The slice gives a list of one, or an empty one that flatMap drops, so no undefined room gets
    // in.
    return offers.find(({ identifier }) => identifier === wanted) ?? offers.slice(0, 1);
  });
}

/** An exclusive rate is shown beside this higher price, as a factor of it. */
const STRUCK_PRICE = 1.18;

const timingsOf = (kinds: ResortFacts['transfers']) =>
  Object.fromEntries(
    kinds.map((kind) => {
      // Takes the cost out, so the timetable shown to guests carries only duration and departures.
      const { cost, ...timing } = resortTransfers[kind];
      return [kind, timing];
    }),
  );

/**
 * Adds what only island resorts have, spread over the common fields at the end of toHotel. The
 * minutes to the airport are those of the first transfer listed: 0.5 hours by speedboat become 30.
 * A resort marked as having no timetable gets no transfer details.
 */
const resortFields = (hotel: CatalogueHotel, facts: ResortFacts) => ({
  resortCode: hotel.slug,
  resortName: hotel.name,
  text: hotel.name,
  bannerImages: [1, 2, 3].map((number) => picture('island', `${hotel.slug}-${number}`)),
  starRating: hotel.stars,
  atoll: facts.atoll,
  overview: `<p>${hotel.about}</p>`,
  waterSports: facts.waterSports.map((name) => ({
    name,
    images: [picture('activity', `${name.toLowerCase().replaceAll(' ', '-')}`)],
  })),
  transfers: facts.transfers,
  transferDetails: facts.hasNoTimetable ? undefined : { transferOptionsTimings: timingsOf(facts.transfers) },
  airportCounterRemarks: String(20 + (hotel.planningToolId % 40)),
  minsToAirport: Math.round(resortTransfers[facts.transfers[0] ?? 'SPEEDBOAT'].duration * 60),
  lastDepartureComments: 'Whoever lands later spends the night in Male and comes over in the morning.',
});

/** The hotel as searches and itineraries show it. Its price is that of the whole stay. */
export function toHotel(
  hotel: CatalogueHotel,
  stay: HotelStay,
  city: { name: string; latitude: number; longitude: number } = cityById(hotel.cityId),
): Hotel & Partial<Resort> {
  const rooms = bookedRooms(hotel, stay);
  // Sums the published costs, so for resorts the total includes the selected transfers of every
  // room.
  const cost = rooms.reduce((sum, room) => sum + costOf(room), 0);
  // Only hotels from this provider show a struck price. At a cost of 20000 it is 23600 before
  // toRupees, and paying the lower price then saves about 15 per cent, the discount given.
  const isExclusive = hotel.provider === 'DATABASE';

  // Guest scores are spread around the rating on a scale of ten: 4.5 gives 9.3 for cleanliness, 9
  // for location and 8.8 for service. A rating of 4.9 would reach 10.1, hence the cap at 10.
  // Another field rounds to half points, so 4.3 becomes 4.5.
  return {
    identifier: hotel.slug,
    entityType: 'HOTELS',
    sourceProvider: hotel.provider,
    planningToolId: hotel.planningToolId,
    hotelSlug: hotel.slug,
    cityId: hotel.cityId,
    cityName: city.name,
    name: hotel.name,
    stars: hotel.stars,
    location: `${hotel.address}, ${city.name}`,
    lat: hotel.latitude,
    lon: hotel.longitude,
    imageURL: picture(hotel.resort ? 'island' : 'hotel', hotel.slug),
    otherImages: [picture('room', hotel.slug), picture('food', hotel.slug), picture('beach', hotel.slug)],
    description: `<p>${hotel.about}</p>`,
    distanceFromCityCenter: Math.round(distanceKm(city, hotel) * 10) / 10,
    numberOfNights: stay.nights,
    publishedCost: cost,
    ...(isExclusive && { strikedCost: toRupees(cost * STRUCK_PRICE), discount: 15 }),
    pills: isExclusive ? ['Exclusive rate'] : [],
    highDemand: hotel.rating > 4.6,
    tripAdvisorRating: Math.round(hotel.rating * 2) / 2,
    guestRating: hotel.provider === 'AGODA' ? hotel.rating * 2 : hotel.rating,
    gaRating: hotel.rating,
    googleReviewCount: 180 + (hotel.planningToolId % 97) * 11,
    customerHappinessScores: [
      { scoreType: 'Cleanliness', score: Math.min(10, Math.round(hotel.rating * 20 + 3) / 10) },
      { scoreType: 'Location', score: hotel.rating * 2 },
      { scoreType: 'Service', score: Math.round(hotel.rating * 20 - 2) / 10 },
    ],
    amenityDisplayList: hotel.amenities.map((code) => ({
      amenityName: amenities[code].name,
      iconUrl: amenities[code].icon,
    })),
    roomAlternateOptions: rooms.map(() => hotelRooms.length - 1),
    checkInTs: stay.checkIn,
    roomsInHotel: rooms,
    ...(hotel.resort && resortFields(hotel, hotel.resort)),
  };
}

/** The hotel without rooms and prices. */
export function toUncostedHotel(hotel: CatalogueHotel) {
  // An empty guest list gives no rooms and a cost of 0, so the date and the single night have no
  // effect on what is kept. The fields named here are dropped because they describe a stay. A new
  // field that depends on the stay has to be added to them.
  const { roomsInHotel, numberOfNights, publishedCost, strikedCost, discount, checkInTs, ...uncosted } =
    toHotel(hotel, { checkIn: 0, nights: 1, guests: [] });
  return uncosted;
}
