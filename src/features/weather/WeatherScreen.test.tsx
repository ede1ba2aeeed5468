/*
 * Opens the weather route for trips of the sandbox and checks what the traveller sees: details for
 * a near trip, a placeholder for a distant one, and a retry after a failure.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openRoute } from '#tests/openRoute';
import { agreeOnTheDay, sandbox } from '#tests/sandboxFetch';

const PLACEHOLDER = /^Detailed weather reports will be available/;

test('a trip that is near shows the details of the day that is tapped', async () => {
  agreeOnTheDay();
  await openRoute('Weather', { as: 'meera', trip: 'meera-europe' });
  await screen.findByRole('heading', { name: 'Paris' });
  expect(screen.queryByText(PLACEHOLDER)).toBeNull();

  // A city has a tile for each day of the stay, so the name can match several times and the first
  // is pressed.
  fireEvent.press(screen.getAllByText('Rome')[0]!);
  await screen.findByRole('heading', { name: 'Rome' });
});

test('a trip that is far off has its tiles, but no details', async () => {
  await openRoute('Weather', { as: 'meera', trip: 'meera-bangkok' });
  await screen.findByText(PLACEHOLDER);
  expect(screen.getAllByText('Krabi')).not.toHaveLength(0);
  expect(screen.queryByText(/^Last Updated/)).toBeNull();
});

test('a forecast with a failed day can be tried again', async () => {
  // Just the next answer fails, so the reload after "Try again" can succeed.
  sandbox.nextAnswer('forecast/:key/:place', 'fail');
  await openRoute('Weather', { as: 'meera', trip: 'meera-europe' });
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/^Last Updated/);
});
