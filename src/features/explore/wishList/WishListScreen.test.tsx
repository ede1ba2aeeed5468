import { fireEvent, screen } from '@testing-library/react-native';

import { toWishList } from '#sandbox/world/wishLists';
import { lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const listOf = (hotels = {}) =>
  toWishList({ campaignItineraries: ['package-paris-for-two'], hotels }, sandbox.world.clock);
const pills = () => screen.queryAllByRole('tab');

test('a list that comes as JSON is filtered by the kinds it holds', async () => {
  const data = JSON.stringify(listOf({ 1004: null }));
  await openRoute('WishList', { as: 'meera', params: { data, gradientColors: '["red", "no colour"]' } });
  await screen.findByText('Paris for two');
  expect(pills()).toHaveLength(3);

  fireEvent.press(screen.getByRole('tab', { name: 'Hotels' }));
  expect(screen.queryByText('Paris for two')).toBeNull();
  fireEvent.press(screen.getByText(/Alma/));
  expect(lastNavigation()).toEqual({ name: 'StaySearch', params: { planningToolId: 1004, cityId: 10 } });
});

test('a list of one kind offers "All" alone', async () => {
  await openRoute('WishList', { as: 'meera', params: { data: listOf() } });
  expect(pills()).toHaveLength(1);
});

test.each([undefined, 'nonsense', 'null', '{"hotels": 3}'])('%s is an empty list', async (data) => {
  await openRoute('WishList', { as: 'meera', params: { data } });
  expect(screen.getByText('No itineraries added to your wishlist')).toBeOnTheScreen();
  expect(pills()).toEqual([]);
});

test('a guest is asked to sign in', async () => {
  await openRoute('WishList', { params: { data: listOf() } });
  await screen.findByText('Please login to see your saved itineraries');
  expect(screen.queryByText('Paris for two')).toBeNull();
});
