/*
 * Checks through `showToast` which repeated texts are dropped, with a mocked native toast and a
 * clock that the tests move by hand.
 */
import { ToastAndroid } from 'react-native';

import { showToast } from './toast';

jest.mock('react-native/Libraries/Components/ToastAndroid/ToastAndroid', () => ({
  __esModule: true,
  default: { show: jest.fn() },
}));

const show = jest.mocked(ToastAndroid.show);

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
// The last text is remembered across tests, so a minute passes to end its quiet time.
beforeEach(() => {
  show.mockClear();
  jest.advanceTimersByTime(60_000);
});

// In the third case the calls come at 0, 1500 and 3000 ms: the last is measured from the first,
// not from the dropped one.
test.each([
  ['the same text shows once within two seconds', ['Offline', 'Offline', 'Offline'], 900, ['Offline']],
  ['it shows again after them', ['Offline', 'Offline'], 2000, ['Offline', 'Offline']],
  [
    'a dropped repeat does not prolong the silence',
    ['Offline', 'Offline', 'Offline'],
    1500,
    ['Offline', 'Offline'],
  ],
  ['another text is never dropped', ['Saved', 'Removed', 'Saved'], 0, ['Saved', 'Removed', 'Saved']],
])('%s', (_, texts, pause, shown) => {
  for (const text of texts) {
    showToast(text);
    jest.advanceTimersByTime(pause);
  }
  expect(show.mock.calls.map(([text]) => text)).toEqual(shown);
});
