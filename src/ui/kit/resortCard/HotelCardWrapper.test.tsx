/*
 * Renders HotelCardWrapper with various costs and checks the texts holding a rupee or percent
 * sign, both their number and their order.
 */
import { render, screen } from '@testing-library/react-native';

import { HotelCardWrapper } from './HotelCardWrapper';

// In the first case 80,000.4 is expected as ₹80,001, so rounded up, while 1 - 80,000.4 / 100,000 =
// 0.199996 becomes 20%.
it.each([
  [{ publishedCost: 80_000.4, strikedCost: 100_000 }, ['₹1,00,000', '20% off', '₹80,001']],
  [{ publishedCost: 80_000, strikedCost: 80_000 }, ['₹80,000']],
  [{ publishedCost: 80_000, strikedCost: 70_000 }, ['₹80,000']],
  [{ publishedCost: 80_000 }, ['₹80,000']],
  [{ publishedCost: 0, strikedCost: 70_000 }, []],
  [{}, []],
])('for a hotel with %j the card shows only the prices %j', (hotelData, expected) => {
  render(<HotelCardWrapper hotelData={hotelData} displayCurrency="INR" />);
  const texts = screen.queryAllByText(/₹|%/);
  expect(texts).toHaveLength(expected.length);
  texts.forEach((text, index) => expect(text).toHaveTextContent(expected[index]!));
  // No room counts are given, so no line about rooms may appear.
  expect(screen.queryByText(/room/i)).toBeNull();
});
