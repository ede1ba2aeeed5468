import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { readItem, writeItem } from '#/platform/storage/storage';

import { filterStories } from './stories';
import { StoryBookScreen } from './StoryBookScreen';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));

it('opens with the component shown last, however its samples have changed since', async () => {
  await writeItem(
    'lastOpenedStory',
    JSON.stringify({ group: 'Primitives', component: 'Button', title: 'Gone' }),
  );
  const { unmount } = render(<StoryBookScreen />);
  fireEvent.press(await screen.findByRole('button', { expanded: false }));
  fireEvent.changeText(screen.getByPlaceholderText('Filter'), 'Check boxes');
  fireEvent.press(screen.getByRole('button', { name: 'Check boxes' }));
  expect(screen.getByRole('checkbox', { name: 'Square' })).toBeOnTheScreen();
  unmount();
  await waitFor(async () => expect(await readItem('lastOpenedStory')).toContain('Check boxes'));

  render(<StoryBookScreen />);
  expect(await screen.findByRole('checkbox', { name: 'Square' })).toBeOnTheScreen();
});

it('leaves groups whole whose title matches the filter, and of others the matching samples', () => {
  const Sample = () => null;
  const groups = {
    'Smart Image': { SmartImage: { 'With a fallback': Sample, Plain: Sample } },
    Vouchers: { Row: { 'A smart card': Sample, Plain: Sample } },
    Forex: { Field: { Plain: Sample } },
  };
  expect(
    filterStories(groups, ' smart ').map(({ title, stories }) => [title, stories.map((s) => s.title)]),
  ).toEqual([
    ['Smart Image', ['With a fallback', 'Plain']],
    ['Vouchers', ['A smart card']],
  ]);
});
