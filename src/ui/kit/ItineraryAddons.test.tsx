/*
 * Pins how many items the card lists before and after its toggle is pressed, and which text look a
 * button ends up with when its caller gives only part of one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ItineraryAddons } from './ItineraryAddons';

const content = ['Baggage', 'Delays', 'Passport', 'Doctor'].map((label) => ({ label }));
const countItems = () => content.filter(({ label }) => screen.queryByText(label)).length;

it('shows the first few items of a list until the user wants all', () => {
  const { rerender } = render(<ItineraryAddons content={content} defaultNumberOfItems={3} />);
  expect(countItems()).toBe(3);
  fireEvent.press(screen.getByText('View all'));
  expect(countItems()).toBe(4);
  fireEvent.press(screen.getByText('View less'));
  expect(countItems()).toBe(3);

  // With 0 there is no limit, and 4 equals the length of the list. Neither leaves an item out, so
  // the toggle has to go as well.
  for (const enough of [0, 4]) {
    rerender(<ItineraryAddons content={content} defaultNumberOfItems={enough} />);
    expect(countItems()).toBe(4);
    expect(screen.queryByText(/^View/)).toBeNull();
  }
});

it('keeps an outlined button’s label readable when only its size is given', () => {
  const buttonProps = { text: 'Delete', textProps: { fontSize: 14 } };
  render(<ItineraryAddons actionButtons={[{ variant: 'outline', buttonProps }]} />);
  expect(screen.getByText('Delete')).toHaveStyle({ color: '#00B277', fontSize: 14 });
});
