import type { GuestRoom } from '#/stores/records/Hotel';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { planTrip } from '#sandbox/world/planner/planTrip';

const couple: GuestRoom[] = [{ adultCount: 2, childAges: [] }];

/** Each call makes a plan of its own, because its owner may change it. */
const plan = (about: Pick<Plan, 'title' | 'stops'> & Partial<Plan>): Plan => ({
  version: 'HOLIDAY',
  tripType: 'COUPLE',
  guests: couple,
  departureAirport: 'BOM',
  flight: 'MN-101',
  airportTransfers: 'PRIVATE',
  ...about,
});

/** Has every kind of item and of day. */
export const parisToRome = () =>
  plan({
    title: 'Paris to Rome',
    flight: 'GC-505',
    stops: [
      {
        cityId: 10,
        nights: 3,
        hotel: 'maison-rivoli',
        rooms: [{ offer: 'view-breakfast' }],
        days: [
          ['seine-evening-cruise'],
          ['louvre-highlights', 'luxembourg-gardens'],
          [
            'montmartre-food-walk',
            { leisure: 'An evening of your own. The stairs of Montmartre face west.' },
          ],
        ],
      },
      {
        cityId: 11,
        nights: 2,
        hotel: 'seehof-luzern',
        reachedBy: { mode: 'TRAIN' },
        days: [['chapel-bridge-old-town'], ['golden-round-pilatus']],
      },
      {
        cityId: 12,
        nights: 2,
        hotel: 'casa-navona',
        reachedBy: { mode: 'RENTALCAR', onTheWay: 'milan-cathedral-roof' },
        days: [
          [],
          ['colosseum-arena', 'pasta-and-tiramisu'],
          [{ leisure: 'One last espresso, standing at the bar as the Romans do.' }],
        ],
      },
    ],
    visas: [5],
    insurance: 'gold',
    boatTrips: [{ day: 5, from: 'Luzern Bahnhofquai', to: 'Vitznau', km: 18 }],
    passes: [
      {
        name: 'Swiss Travel Pass',
        type: 'SWISS_PASS',
        day: 4,
        cost: 9400,
        inclusions: [
          'Trains, buses and boats all over the country',
          'Free entry to more than 500 museums',
          'Half the price on most mountain railways',
          'Seats on panorama trains at a small fee',
          'Local trams and buses in 90 towns',
        ],
      },
    ],
    extras: [
      { id: 'dinner-cruise', title: 'Dinner cruise on Lake Lucerne', cost: 11800, kind: 'CRUISE', day: 5 },
      { id: 'photo-walk', title: 'Photo walk at sunrise', cost: 7500, kind: 'ACTIVITY', day: 2 },
      { id: 'visa-appointment', title: 'Visa appointment', cost: 2400, kind: 'VISA', day: 1 },
    ],
    coupon: 5000,
    coins: 2500,
  });

export const bangkokAndKrabi = (about: Partial<Plan> = {}) =>
  plan({
    title: 'Bangkok and Krabi',
    stops: [
      {
        cityId: 30,
        nights: 3,
        hotel: 'chao-river-house',
        days: [
          ['street-food-tuk-tuk'],
          ['palace-and-emerald-buddha', 'thai-cooking-class'],
          ['floating-market-boat'],
        ],
      },
      {
        cityId: 31,
        nights: 3,
        hotel: 'railay-palms',
        reachedBy: { mode: 'FLIGHT' },
        days: [['night-market-krabi'], ['four-islands-boat'], ['phi-phi-speedboat'], []],
      },
    ],
    visas: [3],
    insurance: 'silver',
    ...about,
  });

export const lakesAndPeaks = (about: Partial<Plan> = {}) =>
  plan({
    title: 'Lakes, peaks and a desert',
    stops: [
      {
        cityId: 11,
        nights: 2,
        hotel: 'kapellbrugg-house',
        days: [['chapel-bridge-old-town'], ['titlis-snow-day']],
      },
      {
        cityId: 10,
        nights: 2,
        hotel: 'le-petit-canal',
        reachedBy: { mode: 'TRAIN', departure: 1 },
        days: [['seine-evening-cruise'], ['versailles-day']],
      },
      {
        cityId: 20,
        nights: 1,
        hotel: 'marina-pearl',
        reachedBy: { mode: 'FLIGHT' },
        days: [[], ['creek-and-souks']],
      },
    ],
    visas: [4, 2],
    insurance: 'gold',
    extras: [{ id: 'lake-cruise', title: 'Cruise on Lake Lucerne', cost: 11800, kind: 'CRUISE', day: 1 }],
    ...about,
  });

export const islandDays = (about: Partial<Plan> = {}) =>
  plan({
    version: 'SPEEDBOAT',
    title: 'Island days at Coral Veli',
    flight: undefined,
    airportTransfers: undefined,
    departureAirport: '$$$',
    stops: [
      {
        cityId: 49,
        nights: 4,
        hotel: 'coral-veli',
        rooms: [{ offer: 'water-breakfast' }],
        days: [],
      },
    ],
    visas: [1],
    ...about,
  });

export const weekendInGoa = () =>
  plan({
    version: 'DEAL',
    title: 'Weekend at Cavelossim Bay',
    flight: undefined,
    airportTransfers: undefined,
    departureAirport: '$$$',
    stops: [{ cityId: 40, nights: 2, hotel: 'cavelossim-bay-resort', days: [] }],
  });

export const stayInDubai = (about: Partial<Plan> = {}) =>
  plan({
    version: 'OTA',
    title: 'Marina Pearl, Dubai',
    flight: undefined,
    airportTransfers: undefined,
    departureAirport: '$$$',
    stops: [{ cityId: 20, nights: 3, hotel: 'marina-pearl', days: [] }],
    ...about,
  });

export const krabiByBoat = (about: Partial<Plan> = {}) =>
  plan({
    title: 'Krabi by boat',
    stops: [
      {
        cityId: 31,
        nights: 6,
        hotel: 'limestone-bay',
        days: [
          ['night-market-krabi'],
          ['four-islands-boat'],
          ['kayak-mangroves'],
          [],
          ['phi-phi-speedboat'],
          ['emerald-pool-hot-spring'],
          [],
        ],
      },
    ],
    visas: [3],
    ...about,
  });

export const weekInRome = () =>
  plan({
    title: 'A week in Rome',
    stops: [
      {
        cityId: 12,
        nights: 6,
        hotel: 'domus-trastevere',
        days: [
          ['fountains-by-night'],
          ['colosseum-arena'],
          ['vatican-early-entry', 'vespa-for-two'],
          [],
          ['pasta-and-tiramisu'],
          [],
          [],
        ],
      },
    ],
    visas: [6],
    insurance: 'silver',
  });

export const parisForTwo = () =>
  plan({
    title: 'Paris for two',
    stops: [
      {
        cityId: 10,
        nights: 4,
        hotel: 'hotel-des-lilas',
        days: [
          ['seine-evening-cruise'],
          ['louvre-highlights'],
          ['versailles-day'],
          ['luxembourg-gardens'],
          [],
        ],
      },
    ],
    visas: [5],
  });

export const longWeekendInDubai = (about: Partial<Plan> = {}) =>
  plan({
    title: 'Long weekend in Dubai',
    stops: [
      {
        cityId: 20,
        nights: 4,
        hotel: 'souk-side-hotel',
        days: [
          ['marina-beach-walk'],
          ['creek-and-souks', 'tower-at-sunset'],
          ['desert-safari-dinner'],
          ['abu-dhabi-mosque-day'],
          [],
        ],
      },
    ],
    visas: [2],
    ...about,
  });

/** 21 days. */
export const grandTour = (): Plan => ({
  ...planTrip([10, 11, 12, 20, 30, 31], [4, 3, 4, 3, 3, 3]),
  title: 'The grand tour, from Paris to Krabi',
  visas: [5, 2, 3],
  insurance: 'gold',
  passes: parisToRome().passes?.map((pass) => ({ ...pass, day: 5 })),
});
