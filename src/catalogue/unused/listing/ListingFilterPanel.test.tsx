/*
 * Checks that ticks are held by position, so that equal texts don't share one, and that they
 * belong to a single list object.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ListingFilterPanel } from './ListingFilterPanel';

jest.mock('#/ui/common/layout/useEdgeInsets', () => ({ useEdgeInsets: () => ({ top: 0, bottom: 0 }) }));

it('ticks entries of the same text apart, and begins a new list without ticks', () => {
  const entries = [{ text: 'Beach' }, { text: 'Beach' }];
  render(<ListingFilterPanel filterCheckboxData={entries} />);
  const [first, second] = screen.getAllByRole('checkbox');
  fireEvent.press(second!);
  expect(first).not.toBeChecked();
  expect(second).toBeChecked();

  // The spread makes a new array of the same entry objects, so the ticks must go because the
  // array's identity changed, not its contents.
  screen.rerender(<ListingFilterPanel filterCheckboxData={[...entries]} />);
  expect(second).not.toBeChecked();
});
