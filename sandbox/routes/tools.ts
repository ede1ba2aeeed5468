import type { EmergencyContacts } from '#/stores/records/EmergencyContacts';
import type { ForexGuide, ForexRequest } from '#/stores/records/Forex';
import type { PackedMark, PackingUpdate } from '#/stores/records/Packing';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { CityEntry } from '#sandbox/world/catalogue/cities';
import { cityById } from '#sandbox/world/catalogue/cities';
import { countryFacts, rupeeRates } from '#sandbox/world/catalogue/countryFacts';
import { nothingPacked, packingCatalogue } from '#sandbox/world/tools/packingCatalogue';
import { phraseBook, translate } from '#sandbox/world/tools/phraseBook';
import { findPlace, placeCategories, searchNearby, searchPlaces } from '#sandbox/world/tools/places';
import type { Trip } from '#sandbox/world/trips/Trip';

interface NearbySearch {
  location: { lat: number; lng: number };
  keyword: string;
  token?: string;
}

const forexGuide: ForexGuide = {
  'Before you go': [
    { pointContent: 'Reckon with 4,000 to 6,000 rupees a day for each adult, for meals, tickets and tips.' },
    { pointContent: 'Take cash for the first two days, in small notes.' },
    { pointContent: 'A prepaid card keeps the rate of the day on which you load it.' },
  ],
  'On the way': [
    { pointContent: 'Cash machines of banks charge less than those in shops and at airports.' },
    { pointContent: 'Pay in the local currency, also when the terminal offers rupees.' },
    { pointContent: 'Keep half of the cash somewhere else.' },
  ],
};

const citiesOf = ({ plan }: Trip) => plan.stops.map(({ cityId }) => cityById(cityId));

const factsOf = ({ country }: CityEntry) => countryFacts[country.countryId];

const toContacts = (city: CityEntry): EmergencyContacts => ({
  embassyAddress: `Consular section of India, ${city.name}`,
  embassyEmail: `${city.name.toLowerCase()}@consulate.example`,
  embassyContactNumber: `+000000${city.cityId}00`,
  embassyLatitude: city.latitude + 0.01,
  embassyLongitude: city.longitude - 0.01,
  ...factsOf(city)?.emergency,
});

function markPacked(trip: Trip, { checked, unchecked, myList }: PackingUpdate) {
  const packing = (trip.packing ??= { marks: nothingPacked(), own: {} });
  const mark = (changes: PackingUpdate['checked'], value: PackedMark) =>
    changes.forEach((change) =>
      Object.entries(change).forEach(([category, keys]) => {
        const marks = Object.fromEntries(keys.map((key) => [key, value]));
        packing.marks = { ...packing.marks, [category]: { ...packing.marks[category], ...marks } };
      }),
    );
  mark(checked, 1);
  mark(unchecked, 0);

  const own = new Map(Object.entries(packing.own));
  myList.checked.forEach((item) => own.set(item, 1));
  myList.unchecked.forEach((item) => own.set(item, 0));
  myList.removed.forEach((item) => own.delete(item));
  packing.own = Object.fromEntries(own);
}

export function toolRoutes({ api }: RouteTable) {
  api.get('mobile/getCurrencyConverterRates', () =>
    success(Object.fromEntries(Object.entries(rupeeRates).map(([code, rate]) => [`INR${code}`, rate]))),
  );

  api.get('mobile/getCurrency', ({ user, world, query }) => {
    const cities = citiesOf(world.trips.one(user, query.itineraryId));
    const currencies = cities.map((city, index) => [
      `${city.cityId}_${index + 1}`,
      { default: factsOf(city)?.currency, others: [...(factsOf(city)?.otherCurrencies ?? []), 'INR'] },
    ]);
    return success(Object.fromEntries(currencies));
  });

  api.post('mobile/city/contacts/emergency', (_, cityIds: number[]) => {
    const abroad = cityIds.map((id) => cityById(Number(id))).filter(({ regionCode }) => regionCode !== 'ind');
    return success(Object.fromEntries(abroad.map((city) => [city.cityId, toContacts(city)])));
  });

  api.get('mobile/getCheckList', () => success({ categories: packingCatalogue }));

  api.get('mobile/displayCheckList', ({ user, world, query }) => {
    const { packing } = world.trips.one(user, query.itineraryId);
    return success({ checkListCategoryUser: packing?.marks ?? nothingPacked(), myList: packing?.own ?? {} });
  });

  api.post('mobile/updateCheckList', ({ user, world }, update: PackingUpdate) => {
    markPacked(world.trips.one(user, update.itineraryId), update);
    return success();
  });

  api.get('mobile/getItineraryPhraseBook', () => success({ phrases: phraseBook }));

  api.get('mobile/getLanguageOfCity', ({ user, world, query }) =>
    success(
      citiesOf(world.trips.one(user, query.itineraryId)).map((city) => {
        const [defaultCode, ...languageCodes] = factsOf(city)?.languages ?? [];
        return { defaultCode, languageCodes };
      }),
    ),
  );

  api.post('mobile/getpinnedPhraseForUser', ({ user }) => success({ checked: user.pinnedPhrases }));

  api.post('mobile/pinnedPhrase', ({ user }, change: { checked?: string[]; removed?: string[] }) => {
    const { checked = [], removed = [] } = change;
    const kept = user.pinnedPhrases.filter((phrase) => ![...checked, ...removed].includes(phrase));
    user.pinnedPhrases = [...kept, ...checked];
    return success();
  });

  api.post('mobile/translate', (_, { text, targetLanguage }: { text: string; targetLanguage: string }) =>
    success(translate(text, targetLanguage)),
  );

  api.get('mobile/places/categories', ({ query }) => success(placeCategories(Number(query.city))));

  api.get('mobile/places/search/:keyword', ({ user, world: { trips }, params: { keyword }, query }) => {
    const plans = trips.listFor(user).UNCOMPLETED.map(({ itineraryId }) => trips.one(user, itineraryId).plan);
    return success(searchPlaces(keyword, plans, query.pageToken));
  });

  api.post('mobile/places/nearby', (_, { location, keyword, token }: NearbySearch) =>
    success(searchNearby({ latitude: location.lat, longitude: location.lng }, keyword, token)),
  );

  api.get('mobile/places/detail/:placeId', ({ params: { placeId } }) => {
    const result = findPlace(placeId);
    return result ? success({ result }) : { status: 'ERROR', message: 'There is no such place' };
  });

  api.get('mobile/:itineraryId/currencies', ({ user, world, params: { itineraryId } }) => {
    const cities = citiesOf(world.trips.one(user, itineraryId));
    const codes = cities.flatMap((city) => [
      factsOf(city)?.currency,
      ...(factsOf(city)?.otherCurrencies ?? []),
    ]);
    return success([...new Set(codes)].filter((code) => code !== 'INR'));
  });

  api.get('mobile/forex/status', ({ user, world, query }) =>
    success(world.trips.one(user, query.itineraryId).forex),
  );

  api.get('mobile/guides/survival/forex', ({ user, world, query }) => {
    world.trips.one(user, query.itineraryId);
    return success(forexGuide);
  });

  api.post('mobile/forex', ({ user, world }, request: ForexRequest) => {
    const trip = world.trips.one(user, request.itineraryId);
    if (trip.forex) return success({ messageCode: -1 });
    trip.forex = { ...request, opportunityId: `FX${204800 + world.ids.nextNumber('forex')}` };
    return success({ messageCode: 0, opportunityId: trip.forex.opportunityId });
  });
}
