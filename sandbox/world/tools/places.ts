/*
 * Makes up places to visit around the cities of the catalogue, without storing any. A place is
 * computed from its city, its category and a running number, and its id carries those three, so a
 * place found in a search can be built again later from the id alone. Both searches settle on a
 * city first, then share one paged search that reads the category from the keyword. They differ in
 * where distances are measured from and in how the results are sorted.
 */
import type { Place, PlaceCategories, PlaceDetails, PlaceSearchResults } from '#/stores/records/Place';
import type { CityEntry } from '#sandbox/world/catalogue/cities';
import { cities, distanceKm } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import type { PictureKind } from '#sandbox/world/picture';
import { picture } from '#sandbox/world/picture';

interface Category {
  name: string;
  type: string;
  picture: PictureKind;
  /** What stands before or after the names of such places. */
  word: string;
  hours: string;
}

const groups: Readonly<Record<string, readonly Category[]>> = {
  'Eat and drink': [
    { name: 'Restaurants', type: 'restaurant', picture: 'food', word: '', hours: '12:00 - 23:00' },
    { name: 'Cafes', type: 'cafe', picture: 'food', word: 'Cafe', hours: '07:30 - 19:00' },
    {
      name: 'Vegetarian food',
      type: 'vegetarian_restaurant',
      picture: 'food',
      word: 'Green',
      hours: '11:30 - 22:00',
    },
  ],
  'See and do': [
    { name: 'Museums', type: 'museum', picture: 'palace', word: 'Museum', hours: '10:00 - 18:00' },
    { name: 'Parks', type: 'park', picture: 'activity', word: 'Park', hours: 'Day and night' },
    { name: 'Shops', type: 'shopping_mall', picture: 'shop', word: 'Gallery', hours: '10:00 - 20:00' },
  ],
  Useful: [
    { name: 'Pharmacies', type: 'pharmacy', picture: 'shop', word: 'Pharmacy', hours: '08:00 - 21:00' },
    { name: 'Cash machines', type: 'cash_machine', picture: 'shop', word: 'Bank', hours: 'Day and night' },
    { name: 'Supermarkets', type: 'supermarket', picture: 'shop', word: 'Market', hours: '08:00 - 22:00' },
  ],
};

/**
 * A category's position in this list is part of every place id: Museums are 3. Reordering the
 * groups would make ids that were already given out lead to other categories.
 */
const categories = Object.values(groups).flat();

/** Names that sound like the place, by the region. */
const names: Readonly<Record<string, readonly (readonly string[])[]>> = {
  eur: [
    ['Bel', 'Petit', 'Grand', 'Vieux', 'Saint'],
    ['Jardin', 'Marin', 'Soleil', 'Martin', 'Moulin', 'Olivier'],
  ],
  tha: [
    ['Baan', 'Chao', 'Sri', 'Ban', 'Wang'],
    ['Lotus', 'Suan', 'Mali', 'Thong', 'Nam', 'Chang'],
  ],
  dxb: [
    ['Al', 'Bait', 'Dar', 'Souk', 'Noor'],
    ['Bahar', 'Safa', 'Nakheel', 'Reem', 'Wadi', 'Qamar'],
  ],
  ind: [
    ['Casa', 'Villa', 'Dona', 'Sao', 'Bom'],
    ['Maria', 'Caju', 'Mar', 'Rosa', 'Palmeira', 'Sol'],
  ],
  mle: [
    ['Dhoni', 'Kuda', 'Bodu', 'Coral', 'Moodhu'],
    ['Beach', 'Reef', 'Veli', 'Lagoon', 'Finolhu', 'Magu'],
  ],
};

/**
 * Each region has 5 first and 6 last words, so pairs of them repeat only after 30 numbers. Staying
 * below that keeps the names within a category distinct.
 */
const FOUND = 28;
const PAGE_SIZE = 12;

type Coordinates = Pick<CityEntry, 'latitude' | 'longitude'>;

/** One of the places of a category in a city. The same number is always the same place. */
function placeAt(city: CityEntry, category: Category, number: number, from?: Coordinates): PlaceDetails {
  const [first = [], last = []] = names[city.regionCode] ?? [];
  // Museum 7 in the region "eur" takes words 7 % 5 = 2 and 7 % 6 = 1 and becomes "Grand Marin
  // Museum". The filter drops the empty word of restaurants, which would otherwise leave a space
  // at the end.
  const name = [first[number % first.length], last[number % last.length], category.word]
    .filter(Boolean)
    .join(' ');
  // Each next place is turned by 2.4 radians and lies a little further out, so the places form a
  // spiral around the city's centre instead of lying on top of each other.
  const angle = number * 2.4;
  const location = {
    latitude: city.latitude + Math.sin(angle) * 0.0025 * (1 + number / 3),
    longitude: city.longitude + Math.cos(angle) * 0.0035 * (1 + number / 3),
  };
  const address = `${12 + number * 3} ${last[(number + 2) % last.length]} Street, ${city.name}`;

  // Numbers 4, 9, 14 and so on are closed, so that both states turn up in a list. The distance
  // stays undefined when there is no point to measure from.
  return {
    placeId: `${city.cityId}-${categories.indexOf(category)}-${number}`,
    name,
    rating: [4.6, 4.1, 5, 3.8, 4.4, 4.8, 3.2][number % 7],
    types: [category.type],
    openingHours:
      number % 5 === 4
        ? { openNow: false, weekdayText: 'Opens again tomorrow' }
        : { openNow: true, weekdayText: category.hours },
    distance: from && Math.round(distanceKm(from, location) * 100) / 100,
    formattedAddress: address,
    vicinity: address,
    photos: [0, 1, 2].map((view) => ({
      photoUrl: picture(
        category.picture,
        `${city.name}-${category.name}-${number + view}`.toLowerCase().replaceAll(' ', '-'),
      ),
    })),
    geometry: { location: { lat: location.latitude, lng: location.longitude } },
    internationalPhoneNumber: `+000000${city.cityId}${String(number).padStart(3, '0')}`,
  };
}

/**
 * Takes out the fields that only the details of a place have; a search result carries the rest.
 */
const toResult = ({ geometry, internationalPhoneNumber, vicinity, ...place }: PlaceDetails): Place => place;

function search(
  city: CityEntry,
  words: string,
  token: string | undefined,
  from: Coordinates | undefined,
): PlaceSearchResults {
  // The full plural name must occur in the words, in any case: "museums in Paris" matches,
  // "museum" doesn't. Without a match the result is empty.
  const category = categories.find(({ name }) => words.toLowerCase().includes(name.toLowerCase()));
  if (!category) return { results: [] };
  // The token is the number of the first place on the page. The pages cover 0 to 11, 12 to 23 and
  // 24 to 27, with the tokens "12" and "24" in between and none after the last.
  const start = Number(token ?? 0);
  const end = Math.min(start + PAGE_SIZE, FOUND);
  const found = Array.from({ length: end - start }, (_, index) =>
    placeAt(city, category, start + index, from),
  );
  return { results: found.map(toResult), ...(end < FOUND && { nextPageToken: String(end) }) };
}

export const placeCategories = (cityId: number): PlaceCategories =>
  Object.fromEntries(
    Object.entries(groups).map(([title, entries]) => [
      title,
      entries.map((category) => ({
        category: category.name,
        image: picture(
          category.picture,
          `${category.name}-${cities.find((city) => city.cityId === cityId)?.name ?? cityId}`
            .toLowerCase()
            .replaceAll(' ', '-'),
        ),
      })),
    ]),
  );

/** Finds "Museums in Paris". The distances are those from the hotel that the plans have there, if any. */
export function searchPlaces(keyword: string, plans: readonly Plan[], token?: string): PlaceSearchResults {
  const city = cities.find(({ name }) => keyword.toLowerCase().includes(name.toLowerCase()));
  // The first stop in that city supplies the hotel. Without one the search still runs, but its
  // results have no distances.
  const stop = plans.flatMap(({ stops }) => stops).find(({ cityId }) => cityId === city?.cityId);
  return city ? search(city, keyword, token, stop && hotelBySlug(stop.hotel)) : { results: [] };
}

export function searchNearby(from: Coordinates, keyword: string, token?: string): PlaceSearchResults {
  // Sorts a copy, because sort works in place and would reorder the shared catalogue. The nearest
  // city is taken however far away it is.
  const [nearest] = [...cities].sort((a, b) => distanceKm(from, a) - distanceKm(from, b));
  const found = nearest ? search(nearest, keyword, token, from) : {};
  // Sorts by distance within this page only, and keeps the token for the next page.
  return {
    ...found,
    results: [...(found.results ?? [])].sort((a, b) => (a.distance ?? 0) - (b.distance ?? 0)),
  };
}

export function findPlace(placeId: string): PlaceDetails | undefined {
  // Takes apart the id that placeAt puts together: city, category's position, number. An unknown
  // city or category ends in undefined.
  const [cityId, categoryIndex, number] = placeId.split('-').map(Number);
  const city = cities.find((one) => one.cityId === cityId);
  const category = categories[categoryIndex ?? -1];
  return city && category && placeAt(city, category, number ?? 0);
}
