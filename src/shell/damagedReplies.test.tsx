import { screen } from '@testing-library/react-native';

import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { findWords } from '#tests/controls';
import { savedItinerary } from '#tests/openItinerary';
import { goTo, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const failedLoad = /^We couldn’t load/;

// Stores save most of these replies, so a screen that crashed on one would crash again after every restart.
test.each([
  [
    'PackingChecklist',
    'mobile/displayCheckList',
    { checkListCategoryUser: { Papers: {} }, myList: null },
    'Passport',
  ],
  [
    'PackingChecklist',
    'mobile/getCheckList',
    { categories: { Gone: null, Papers: { 1: null, 2: { name: 'Visa' } } } },
    'Visa',
  ],
  [
    'PhraseBook',
    'mobile/getItineraryPhraseBook',
    { phrases: { Gone: 7, Help: [{ a: 1 }, 'Help me'] } },
    'Help me',
  ],
  ['Places', 'mobile/places/categories', 'text', failedLoad],
  [
    'GCMCityPicker',
    'location/indianCities',
    [{ cityName: 7 }, { cityName: 'Pune', countryCode: 'IN', airportCode: 'PNQ' }],
    /^Pune/,
  ],
] as const)('%s stands when %s answers %j', async (name, path, data, shows) => {
  await openRoute('Splash', { as: 'meera', trip: 'meera-europe' });
  sandbox.nextAnswer(path, { status: 'SUCCESS', data });
  await goTo(name as 'Places', { city: 10 });

  expect(await findWords(shows)).toBeOnTheScreen();
  expect(screen.queryByText('Go Back')).toBeNull();
});

test.each([
  [
    'a city without pictures',
    (record: ItineraryDetail) => ({
      cityById: { ...record.cityById, 10: { ...record.cityById[10], images: null } },
    }),
    'Day wise plan',
  ],
  [
    'no route',
    (record: ItineraryDetail) => ({ itinerary: { ...record.itinerary, allCityKeys: null } }),
    failedLoad,
  ],
])('an itinerary with %s doesn’t crash its screen', async (_, damage, shows) => {
  const record = savedItinerary();
  sandbox.nextAnswer('itinerary/:itineraryId/details', {
    status: 'SUCCESS',
    data: { ...record, ...damage(record) },
  });
  await openRoute('Itinerary', { as: 'kabir', params: { itineraryId: record.itinerary.itineraryId } });

  expect(await findWords(shows)).toBeOnTheScreen();
});
