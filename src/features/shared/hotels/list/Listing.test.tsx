/*
 * Checks the list and its filter bar through what a user sees and presses. The first test covers
 * the position reported for a hotel, the second how choices from the sheets and the panel add up
 * to one request.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { Hotel } from '#/stores/records/Hotel';

import { defaultHotelSelection, toHotelFilters } from './hotelFilters';
import { HotelFiltersWrapper } from './HotelFiltersWrapper';
import { Listing } from './Listing';
import { mapHotelCards } from './mapHotelCards';

test('a hidden deal still counts in the position of the hotel that is pressed', async () => {
  // The deal takes position 0 without being drawn, so the only visible hotel has to report 1.
  const hotels = [{ name: 'Deal', pills: ['app_only_deal'] }, { name: 'Palm Grove' }] as Partial<Hotel>[];
  const [others] = mapHotelCards(hotels as Hotel[], {});
  const onPress = jest.fn();
  render(<Listing allHotelData={others} onPress={onPress} />);

  fireEvent.press(await screen.findByText('Palm Grove'));
  expect(onPress).toHaveBeenCalledWith(hotels[1], 1, false);
  expect(screen.queryByText('Deal')).toBeNull();
});

test('the filter bar adds each choice to the earlier ones', async () => {
  const sent = jest.fn();
  // Stands in for the parent that keeps the selection. If it didn't pass each choice back, the
  // next would start from the default again.
  function Bar() {
    const [selection, select] = useState(defaultHotelSelection);
    return (
      <HotelFiltersWrapper
        selection={selection}
        alternateHotelFilters={{
          amenities: [{ name: 'pool', code: 'POOL' }],
          types: [{ name: 'villa', code: 'V' }],
        }}
        applyFilters={(choice) => {
          select(choice);
          sent(toHotelFilters(choice));
        }}
      />
    );
  }
  render(<Bar />);
  // One press after the other, since a text may appear only after the press before it.
  const press = async (...texts: (string | RegExp)[]) => {
    for (const text of texts) fireEvent.press(await screen.findByText(text));
  };

  await press('Star Rating', '4+ very good');
  expect(sent).toHaveBeenLastCalledWith(
    expect.objectContaining({ starRatings: [4, 5], sortingCategory: 'STAR_RATING', sortingType: 'DESC' }),
  );
  await press('Sort by', 'Low to High');
  await press('Popular', 'Pool');
  // The two calls are for the stars and the price. Ticking "Pool" sends nothing until "Apply" is
  // pressed.
  expect(sent).toHaveBeenCalledTimes(2);
  await press('Apply');
  // "Any Rating" empties the stars, while the price order and the pool chosen in the sheets have
  // to survive.
  await press('All filters', 'Types', 'Villa', 'Any Rating', 'View results');
  expect(sent).toHaveBeenLastCalledWith(
    expect.objectContaining({
      starRatings: [],
      sortingCategory: 'PRICE',
      sortingType: 'ASC',
      amenities: ['POOL'],
      types: ['V'],
      qlmRecommended: null,
    }),
  );
});
