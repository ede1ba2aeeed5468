/*
 * Opens the map by its route and checks its markers, its cards and the message for a place that
 * can't be located.
 */
import { screen } from '@testing-library/react-native';

import { openRoute } from '#tests/openRoute';

const palmGrove = { name: 'Palm Grove', stars: 4, lat: '12.9716', lon: '77.5946', publishedCost: 9000 };

test('each hotel has a marker and a card, whose price the opener may give', async () => {
  // Coordinates may be text or numbers. Only Lake View has a struck price, so only its card shows
  // two amounts.
  const hotelData = [palmGrove, { name: 'Lake View', lat: 12.97, lon: 77.59, strikedCost: 7000 }];
  await openRoute('HotelMap', { params: { hotelData, cost: 4999.5 } });

  expect(await screen.findByLabelText('Marker at 12.9716, 77.5946')).toBeOnTheScreen();
  expect(screen.getAllByLabelText(/^Marker/)).toHaveLength(2);
  expect(screen.getByText('₹ 5,000')).toBeOnTheScreen();
  expect(screen.getByText('₹ 5,000 ₹ 7,000')).toBeOnTheScreen();
});

test('a place without coordinates is not put on a map', async () => {
  // An empty latitude parses to NaN and yields no marker.
  await openRoute('HotelMap', { params: { hotelData: [{ ...palmGrove, lat: '' }], hideDetailCard: true } });

  expect(await screen.findByText('We don’t know where this place is')).toBeOnTheScreen();
  expect(screen.queryByText('Palm Grove')).toBeNull();
});
