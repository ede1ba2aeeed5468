/*
 * Walks through a whole search in `Header`, from opening the field to leaving and reopening it,
 * and checks what the owner is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Header } from './Header';

it('searches as one types, and forgets the text but not the search when it is left', () => {
  const onSearch = jest.fn();
  render(<Header title="Hotels" onSearch={onSearch} />);
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'a');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'ab');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'b');
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // Clearing reports '', but going back reports nothing, so the owner's last search is still 'b'.
  expect(onSearch.mock.calls).toEqual([['a'], ['ab'], [''], ['b']]);

  expect(screen.getByText('Hotels')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(screen.getByPlaceholderText('Search')).toHaveDisplayValue('');
});
