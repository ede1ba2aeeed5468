/*
 * Checks the dialer with spies in place of `Linking`: a phone that can dial gets the number
 * unaltered, any other shows a dialog and opens nothing.
 */
import { Linking } from 'react-native';

import { shownDialogs } from '#tests/device/dialog';

import { openDialer } from './openDialer';

const canOpen = jest.spyOn(Linking, 'canOpenURL');
const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

beforeEach(() => {
  // `showAlert` waits 300 ms before its dialog, so the tests run the clock themselves.
  jest.useFakeTimers();
  // The spy is shared, and calls left from an earlier test would break the check that nothing was
  // opened.
  open.mockClear();
});

test('the number goes to the dialer as it is written', async () => {
  canOpen.mockResolvedValue(true);
  await openDialer('+91 12345 67890');
  expect(open).toHaveBeenCalledWith('tel:+91 12345 67890');
});

test.each([
  ['a phone without a dialer', () => canOpen.mockResolvedValue(false), 'Unable to open dialer!'],
  ['a phone that cannot tell', () => canOpen.mockRejectedValue(new Error('invalid')), 'No dialer found!'],
])('%s is explained', async (_, arrange, message) => {
  arrange();
  await openDialer('100');
  jest.runAllTimers();
  expect(shownDialogs.at(-1)).toMatchObject({ title: 'Error!', message, buttons: [{ text: 'OK' }] });
  expect(open).not.toHaveBeenCalled();
});
