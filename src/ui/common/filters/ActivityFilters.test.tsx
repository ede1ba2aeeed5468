import { fireEvent, render, screen } from '@testing-library/react-native';

import { ActivityFilters } from './ActivityFilters';

const option = (value: string) => ({ label: value, value });
const filterOptions = [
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
const press = (text: string) => fireEvent.press(screen.getByText(text));

it('hands over what was changed since it was opened', () => {
  const apply = jest.fn();
  const element = (open: boolean) => (
    <ActivityFilters open={open} onClose={() => {}} applyFilters={apply} filterOptions={filterOptions} />
  );
  const { rerender } = render(element(true));
  expect(screen.queryByText('Free')).not.toBeOnTheScreen();

  press('View results');
  expect(apply).toHaveBeenLastCalledWith({});

  press('Evening');
  press('4+');
  press('Shared');
  press('Private');
  // Closed and opened again, a section still knows what was chosen.
  press('Time');
  press('Time');
  press('Noon');
  press('View results');
  expect(apply).toHaveBeenLastCalledWith({ time: ['Evening'], rating: '', group: ['Shared', 'Private'] });

  rerender(element(false));
  rerender(element(true));
  press('Morning');
  press('View results');
  expect(apply).toHaveBeenLastCalledWith({ time: ['Noon', 'Morning'] });
});
