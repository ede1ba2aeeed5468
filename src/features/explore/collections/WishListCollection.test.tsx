/*
 * Opens the collections screen on a made-up page and checks which row ends up under which tab, and
 * that pressing a story without a batch shows a toast.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { shownToasts } from '#tests/device/toast';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/**
 * No batch has the id 'unknown', which is what makes the press on a story fail.
 */
const row = (title: string, name: string, type = 'STORIES_CARD') => ({
  type,
  data: { title, items: [{ name, batchId: 'unknown' }] },
});

test('rows of stories are sorted by their titles, and a story that isn’t there says so', async () => {
  // 'CELEBRITIES' replaces the row before it, because case is ignored and the last match counts.
  // 'Celebrity picks' lacks the whole word, 'Resorts and customers' matches Customers first, and
  // the last row has the wrong type, so Resorts stays empty.
  const value = [
    row('Celebrities of old', 'Replaced'),
    row('CELEBRITIES', 'Tara'),
    row('Celebrity picks', 'Skipped'),
    row('Resorts and customers', 'Asha'),
    row('Resorts', 'No story', 'IMAGE_CARD'),
  ];
  await openRoute('WishListCollection', {
    before: () => sandbox.nextAnswer('data/page', { status: 'SUCCESS', data: [{ value }] }),
  });
  fireEvent.press(await screen.findByText('Tara'));
  expect(JSON.stringify(shownToasts)).toContain('Unable to load');

  fireEvent.press(screen.getByText('Customers'));
  expect(screen.getByText('Asha')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Resorts'));
  expect(screen.getByText('No itineraries added to your wishlist')).toBeOnTheScreen();
});
