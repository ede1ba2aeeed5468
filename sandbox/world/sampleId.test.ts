import { bookingNumberOf } from '#/features/shared/bookedTrip/bookingNumberOf';
import { createSandbox } from '#sandbox/createSandbox';

import { sampleId } from './sampleId';

beforeAll(() => void delete process.env.SANDBOX_PLAIN_IDS);

test('outside tests every booking number is a code of its own, and notifications still name their trips', () => {
  const { people, trips, savedItineraries, notifications } = createSandbox().world;
  const travellers = [people.meera, people.kabir];
  const itineraries = travellers.flatMap((user) => [...trips.of(user), ...savedItineraries.listFor(user)]);
  const ids = itineraries.map(({ itineraryId }) => itineraryId);

  const numbers = ids.map((id) => bookingNumberOf(id));
  expect(numbers.filter((number) => !/^QLM[A-Z2-9]{7}$/.test(number))).toEqual([]);
  expect(new Set(numbers).size).toBe(ids.length);

  const messages = JSON.stringify(travellers.map((user) => notifications.listFor(user)));
  const named = [...messages.matchAll(/"itineraryId":"([^"]+)"/g)].map(([, id]) => id);
  expect(ids).toEqual(expect.arrayContaining(named));
});

test('the sandbox’s own page and a revised plan name their itineraries by these ids', async () => {
  const { app, world } = createSandbox();
  const page = await (await app.request('/sandbox/')).text();
  expect(page).toContain(`'${sampleId('meera-saved-paris')}'`);

  const revised = world.trips.one(world.people.meera, sampleId('meera-some-day'));
  expect(revised.revisedItineraryKey).toContain(`/${revised.itineraryId}/`);
});
