/*
 * Checks the key for each kind of screen and first route; the expected strings also fix the order
 * of the parts.
 */
import { screenKeyOf } from './screenKeyOf';

/**
 * Has both a slug and an id, so the table shows which one is used: `i1` here, but `bali` when the
 * itinerary stands alone.
 */
const itinerary = { name: 'Itinerary', params: { slug: 'bali', itineraryId: 'i1' } };
const resort = { name: 'MaldivesDetailScreen', params: { slug: 'coral' } };
const home = { name: 'Home' };

// Columns are the route's name, its parameters, the first route of the stack and the key. Every
// case passes the tab name `Wishlist`, yet only `Saved`, which has no subject, takes it.
test.each([
  ['NewPage', { newPageName: 'sale', gameId: 'g' }, itinerary, 'sale'],
  ['HotelDetail', { gameId: 'g' }, itinerary, 'HotelDetail__g'],
  ['HotelDetail', { hotelData: { planningToolId: 7 } }, itinerary, 'HotelDetail__7__i1'],
  [
    'HotelListing',
    { hotelCostingKey: 'k', alternateFlow: true },
    itinerary,
    'HotelListing__k__i1__alternateFlow',
  ],
  ['ActivityDetail', { activityOtherDetails: { activityId: 3 } }, itinerary, 'ActivityDetail__3__i1'],
  ['ItineraryActivityListing', { slotKey: 's' }, itinerary, 'ItineraryActivityListing__s__i1'],
  ['FlightDetail', { flightData: { identifier: 'f' } }, itinerary, 'FlightDetail__f__i1'],
  ['FlightDetail', undefined, itinerary, 'FlightDetail__i1'],
  ['Rooms', { itineraryId: 'i2' }, resort, 'Rooms__coral'],
  ['Listing', { slug: 'goa', itineraryId: 'i2' }, home, 'Listing__goa'],
  ['Saved', undefined, home, 'Wishlist'],
])('%s with %j', (name, params, first, key) => {
  const route = { name, params };
  expect(screenKeyOf(route, [first, route], 'Wishlist')).toBe(key);
});

// With a single route the itinerary is not treated as its own parent, and the slug comes before
// the id.
test('an itinerary that is alone in its stack is named like any other screen', () => {
  expect(screenKeyOf(itinerary, [itinerary])).toBe('Itinerary__bali');
});
