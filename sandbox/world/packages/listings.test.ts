import { createSandbox } from '#sandbox/createSandbox';
import { countries } from '#sandbox/world/destinations';

import { composePackage } from './composePackage';
import { findListing } from './listings';
import { packages } from './packages';

const { clock } = createSandbox().world;
const themes = ['honeymoon', 'beach', 'family', 'adventure', 'goa'].map((name) => `${name}-packages`);

test.each([...themes, ...countries.map(({ preTripSlugUrl }) => preTripSlugUrl)])('%s has a choice', (key) => {
  expect(findListing({ key }, clock)?.filteredItineraries.length).toBeGreaterThanOrEqual(3);
});

test('every package opens, with a price', () => {
  const unpriced = packages.filter(
    (one) => !composePackage(one, clock).campaignItinerary?.itinerary.totalCost,
  );
  expect(unpriced.map(({ slug }) => slug)).toEqual([]);
});
