/*
 * Opens a page with a broken style parameter and a first request that fails, then checks that the
 * retry brings the content.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

test('a page that has failed can be asked for again, whatever its link brings as a style', async () => {
  await openRoute('NewPage', {
    params: { newPageName: 'island_escapes', backgroundColor: '{no style' },
    before: () => sandbox.nextAnswer('data/page', 'fail'),
  });
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('In the Maldives');
});
