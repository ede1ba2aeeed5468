/*
 * Runs the listing screens against a sandboxed back end, checking what the user sees, which
 * requests go out and where a press leads. The first test follows the filters through a series of
 * requests, the second a failure and its retry. The others cover how many reviews stand on the
 * page and how the search finds tiles.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { findListing } from '#sandbox/world/packages/listings';
import { press } from '#tests/controls';
import { goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

const NOTHING = 'No itineraries found matching your criteria';

/**
 * A function, so that each call reads the requests sent up to that moment.
 */
const bodies = () => bodiesSentTo('packages');

/**
 * Opens a filter, ticks the options and applies them. Without options it applies the choice that
 * is already there.
 */
async function filter(name: string, ...options: string[]) {
  await press(name);
  for (const option of options) await press(option);
  await press('Apply');
}

test('filters add up, load again unchanged, and don’t follow to another listing', async () => {
  await openRoute('ListingPage', { params: { slug: 'goa-packages' } });
  await screen.findByText('Goa, barefoot');

  await filter('No of Days', '9-12 days');
  await screen.findByText('A slow holiday in Goa');
  expect(screen.queryByText('Goa, barefoot')).toBeNull();
  await filter('Hotel rating', '4.5+ amazing');
  await screen.findByText(NOTHING);
  // No option is ticked, so the same filters go out again. The page looks no different afterwards,
  // which is why the next step waits for the fourth request instead of a text.
  await filter('Hotel rating');
  await waitFor(() => expect(bodies()).toHaveLength(4));
  await goTo('ListingPage', { slug: 'italy-packages' });
  await screen.findByText('Reviews from Italy travellers');

  // Five requests are expected: unfiltered, with days, with days and rating, the same again, and
  // the other listing without any filter.
  const all = { key: 'goa-packages', limit: 50 };
  const both = { ...all, durations: ['9_12'], hotelRatings: ['4.5_5'] };
  expect(bodies()).toEqual([
    all,
    { ...all, durations: ['9_12'] },
    both,
    both,
    { ...all, key: 'italy-packages' },
  ]);
});

test('a failure is not shown as an empty list, and a package opens its itinerary', async () => {
  await openRoute('ListingPage', {
    params: { slug: 'goa-packages' },
    // Set up before the screen opens, because the first load starts with it. Just that one answer
    // fails, so the retry succeeds.
    before: () => sandbox.nextAnswer('packages', 'fail'),
  });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(NOTHING)).toBeNull();
  fireEvent.press(retry);
  await press('Goa, barefoot');
  expect(lastNavigation()).toEqual({
    name: 'Itinerary',
    params: { slug: 'goa-barefoot', itinerarySource: 'ListingPage' },
  });
});

test.each([
  { reviews: 3, inline: 3, hasButton: false },
  { reviews: 5, inline: 5, hasButton: true },
  { reviews: 6, inline: 3, hasButton: true },
])('of $reviews reviews $inline stand on the page', async ({ reviews, inline, hasButton }) => {
  // Real listing data with the reviews swapped, all alike, so that counting one label counts the
  // reviews.
  const data = {
    ...findListing({ key: 'goa-packages', limit: 1 }, sandbox.world.clock),
    testimonials: Array(reviews).fill({ fName: 'Asha', star: 4.5 }),
  };
  await openRoute('ListingPage', {
    before: () => sandbox.nextAnswer('packages', { status: 'SUCCESS', data }),
  });
  // A rating of 4.5 is rounded down to four stars. The modal is closed, so only reviews on the
  // page are counted.
  expect(await screen.findAllByLabelText('4 of 5 stars')).toHaveLength(inline);
  // The button's text has two spaces between its last words; the query collapses runs of white
  // space before it compares.
  expect(!!screen.queryByText('See all reviews')).toBe(hasButton);
});

// The texts are parts of names in differing case. They cover a theme, an ordinary destination and
// the Maldives, which lead on in different ways.
test.each([
  ['fam', 'Family', { name: 'ListingPage', params: { slug: 'family-packages', apiUrl: '' } }],
  ['LAND', 'Thailand', { name: 'ListingPage', params: { slug: 'thailand-packages', apiUrl: '' } }],
  ['mal', 'Maldives', { name: 'StaySearch', params: { cityId: 49 } }],
])('"%s" finds the tile %s, which leads on', async (text, tile, destination) => {
  await openRoute('PackagesListing');
  // Waits until the destinations are there; otherwise the later check that "Dubai" is gone would
  // prove nothing about the search.
  await screen.findByText('Dubai');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
  expect(screen.queryByText('Dubai')).toBeNull();
  await press(tile);
  expect(lastNavigation()).toEqual(destination);
});
