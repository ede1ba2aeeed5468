import type { AmenityCode } from './amenities';
import { amenities } from './amenities';
import type { HotelEntry } from './hotelEntries';

const quarters = [
  ['Sukhumvit', 13.7367, 100.5608],
  ['Silom', 13.7286, 100.534],
  ['Thonglor', 13.732, 100.582],
  ['Ari', 13.7797, 100.5446],
  ['Riverside', 13.7235, 100.5142],
  ['Pratunam', 13.751, 100.5405],
  ['Chinatown', 13.74, 100.51],
  ['Ekkamai', 13.7195, 100.5852],
] as const;

const emblems = [
  'Amber',
  'Bamboo',
  'Banyan',
  'Cinnamon',
  'Coconut',
  'Crane',
  'Elephant',
  'Emerald',
  'Firefly',
  'Frangipani',
  'Gecko',
  'Ginger',
  'Heron',
  'Hibiscus',
  'Indigo',
  'Jade',
  'Jasmine',
  'Kingfisher',
  'Lantern',
  'Lemongrass',
  'Mango',
  'Monsoon',
  'Moon',
  'Orchid',
  'Papaya',
  'Peacock',
  'Pomelo',
  'Rattan',
  'Ruby',
  'Saffron',
  'Sandalwood',
  'Silk',
  'Sunbird',
  'Tamarind',
  'Teak',
  'Tiger',
  'Willow',
];

const kinds = [
  { kind: 'Inn', stars: 3, nightly: 3600 },
  { kind: 'House', stars: 3.5, nightly: 4800 },
  { kind: 'Hotel', stars: 4, nightly: 6500 },
  { kind: 'Residence', stars: 4.5, nightly: 9000 },
  { kind: 'Palace', stars: 5, nightly: 13500 },
] as const;

const amenityCodes = Object.keys(amenities) as AmenityCode[];

const providerOf = (number: number) => {
  if (number % 41 === 0) return 'DATABASE';
  return number % 3 ? 'EXPEDIA' : 'AGODA';
};

/** With the four that are written by hand, Bangkok has 300 hotels: the city for trying long lists. */
export const moreBangkokHotels: readonly HotelEntry[] = emblems
  .flatMap((emblem) => quarters.map((quarter) => ({ emblem, quarter })))
  .map(({ emblem, quarter: [quarter, latitude, longitude] }, index) => {
    const number = index + 1;
    const { kind, stars, nightly } = kinds[index % kinds.length] ?? kinds[0];
    const name = `${emblem} ${kind} ${quarter}`;
    return {
      slug: name.toLowerCase().replaceAll(' ', '-'),
      name,
      stars,
      nightly: nightly + ((number * 7) % 23) * 100,
      address: `Soi ${(number % 39) + 1}, ${quarter}`,
      latitude: latitude + ((number % 11) - 5) / 1000,
      longitude: longitude + ((number % 13) - 6) / 1000,
      amenities: amenityCodes.filter((code, place) => code === 'wifi' || (number * (place + 3)) % 7 < 3),
      about: `In a side street of ${quarter}, a few minutes from the food stalls and the sky train.`,
      provider: providerOf(number),
      rating: (36 + ((number * 5) % 13)) / 10,
    };
  });
