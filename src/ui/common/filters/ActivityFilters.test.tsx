/*
 * Plays through one visit to the filters and a second one, checking what `applyFilters` receives.
 * The sections cover check boxes, a single choice, a row of buttons and a section with nothing
 * chosen.
 */
import { render, screen } from '@testing-library/react-native';

import { press } from '#tests/controls';

import { ActivityFilters } from './ActivityFilters';
import type { FilterOption } from './FilterSection';

const option = (value: string) => ({ label: value, value });
const filterOptions: FilterOption<Record<string, string>>[] = [
  {
    title: 'Time',
    key: 'time',
    options: ['Morning', 'Noon', 'Evening'].map(option),
    selectedValues: ['Noon'],
  },
  {
    title: 'Rating',
    key: 'rating',
    options: ['3+', '4+'].map(option),
    selectedValues: ['4+'],
    type: 'RADIO',
  },
  { title: 'Group', key: 'group', options: ['Private', 'Shared'].map(option), type: 'GROUP_BUTTON' },
  { title: 'Other', key: 'other', options: ['Free'].map(option) },
];

it('hands over what was changed since it was opened', async () => {
  const apply = jest.fn();
  const element = (open: boolean) => (
    <ActivityFilters open={open} onClose={() => {}} applyFilters={apply} filterOptions={filterOptions} />
  );
  const { rerender } = render(element(true));
  // A section without chosen values starts closed, and its options aren't mounted.
  expect(screen.queryByText('Free')).not.toBeOnTheScreen();

  await press('View results');
  // Untouched sections are left out of the changes, even those that came with chosen values.
  expect(apply).toHaveBeenLastCalledWith({});

  // Time goes from Noon to Noon and Evening, and loses Noon further down. Pressing the chosen 4+
  // clears it to ''. The group keeps the order of the presses, not that of its options.
  await press('Evening');
  await press('4+');
  await press('Shared');
  await press('Private');
  // Closed and opened again, a section still knows what was chosen.
  await press('Time');
  await press('Time');
  await press('Noon');
  await press('View results');
  expect(apply).toHaveBeenLastCalledWith({ time: ['Evening'], rating: '', group: ['Shared', 'Private'] });

  // Closing drops the changes, so Time starts from the given Noon again and not from Evening.
  rerender(element(false));
  rerender(element(true));
  await press('Morning');
  await press('View results');
  expect(apply).toHaveBeenLastCalledWith({ time: ['Noon', 'Morning'] });
});
