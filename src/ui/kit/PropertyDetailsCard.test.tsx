/*
 * Checks the room card from the outside: which rates can be chosen, how many inclusions are shown,
 * and what is said about meals and refunds.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PropertyDetailsCard } from './PropertyDetailsCard';

it('hands back the chosen rate as it was given, and offers none that is selected or sold out', () => {
  const choose = jest.fn();
  // The first rate is both selected and sold out and must count as selected only, which is why
  // each text is expected once. That leaves "Select" to the third.
  const rates = [
    { identifier: 'a', isSelected: true, isSoldOut: true },
    { identifier: 'b', isSoldOut: true },
    { identifier: 'c', priceDiff: '₹900', rate: { code: 7 } },
  ];
  render(<PropertyDetailsCard roomName="Pool villa" roomDetails={rates} onPress={choose} />);
  expect(screen.getAllByText('Selected')).toHaveLength(1);
  expect(screen.getAllByText('Sold Out')).toHaveLength(1);
  fireEvent.press(screen.getByText('Select'));
  // The whole rate has to come back, including `rate`, which the card gets from its caller.
  expect(choose).toHaveBeenCalledWith(rates[2]);
});

it('shows three inclusions, and the others in a sheet', () => {
  const three = ['Tea', 'Yoga', 'Bicycles'];
  const { rerender } = render(<PropertyDetailsCard specialInclusions={three} />);
  expect(screen.queryByText(/more inclusions/)).toBeNull();
  // A fourth inclusion is one more than fits, hence "View 1 more" below. Exactly three need no
  // sheet.
  rerender(<PropertyDetailsCard specialInclusions={[...three, 'Cinema']} />);
  expect(screen.queryByText('Cinema')).toBeNull();
  fireEvent.press(screen.getByText('View 1 more inclusions'));
  expect(screen.getByText('Cinema')).toBeOnTheScreen();
});

it('tells of a meal plan in place of breakfast, and of no breakfast only when that is known', () => {
  const { rerender } = render(<PropertyDetailsCard defaultInclusions={{ refundable: true, meals: false }} />);
  expect(screen.getByText('Breakfast Excluded')).toBeOnTheScreen();
  rerender(<PropertyDetailsCard defaultInclusions={{ meals: true }} mealType="Full Board" />);
  expect(screen.getByText('Meal plan: Full Board')).toBeOnTheScreen();
  expect(screen.queryByText(/Breakfast/)).toBeNull();
  // `meals` is left out here rather than false, so the card must not mention breakfast at all.
  rerender(<PropertyDetailsCard defaultInclusions={{ refundable: false }} />);
  expect(screen.getByText('Non Refundable')).toBeOnTheScreen();
  expect(screen.queryByText(/Breakfast/)).toBeNull();
});
