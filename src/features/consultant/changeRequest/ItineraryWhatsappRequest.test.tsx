/*
 * Drives the change-request screen through its route and checks the address handed to WhatsApp,
 * the call notes that are filed and the signs that the consultant is online. Opening is mocked and
 * the requests are read back from the sandbox, so a sending can be followed on both sides.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const itineraryId = 'meera-saved-paris';
const open = jest.spyOn(Linking, 'openURL');
const callNotes = () =>
  sandbox.requests.filter(({ path }) => path.endsWith('call-notes')).map(({ body }) => body);

beforeEach(() => open.mockReset().mockResolvedValue(true));

/**
 * `opened` is the total of openings since the test began, so a second message needs 2.
 */
async function send(message: string, opened = 1) {
  fireEvent.changeText(await screen.findByLabelText('Message'), message);
  await waitFor(() => {
    // A press has no effect while the button is disabled, so it is repeated until the count is
    // reached, and not after that.
    if (open.mock.calls.length < opened) fireEvent.press(screen.getByText('Send on WhatsApp'));
    expect(open).toHaveBeenCalledTimes(opened);
  });
}

test.each([
  [{ whatsappNumber: '111', mobileNumber: '222' }, '111'],
  [{ mobileNumber: '222' }, '222'],
  [{}, buildSettings.supportPhoneNumber],
])('with %j the message and the link go to +91%s, as one value', async (numbers, phone) => {
  const message = 'Bed & breakfast?&phone=1';
  await openRoute('ItineraryRequestChange', { as: 'meera', params: { ...numbers, itineraryId } });
  await send(message);

  // The split comes before the decoding: an `&` left unencoded in the message would give more than
  // two pieces.
  const [text = '', ...others] = open.mock.calls[0]![0].split('&');
  expect(decodeURIComponent(text)).toContain(`whatsapp://send?text=${message}. http`);
  expect(others).toEqual([`phone=+91${phone}`]);
  await waitFor(() => expect(callNotes()).toEqual([{ itineraryId, callNote: message }]));
});

test('a message is filed only when WhatsApp has opened', async () => {
  // Only the first opening fails. "First" therefore stays unsent, and closing brings up the
  // question.
  open.mockRejectedValueOnce(new Error('No such app'));
  await openRoute('ItineraryRequestChange', { as: 'meera', params: { itineraryId } });
  await send('First');
  await press('Close');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Sure you want to go back?' }]));
  await send('Second', 2);
  await waitFor(() => expect(callNotes()).toEqual([{ itineraryId, callNote: 'Second' }]));

  await press('Close');
  expect(currentRoute().name).toBe('Splash');
});

test.each([
  [9, false],
  [10, true],
  [19, true],
  [20, false],
])('at %i o’clock the consultant is online: %s', async (hour, isOnline) => {
  // The screen reads the hour once when it mounts, so the real clock can return before the checks.
  const clock = jest.spyOn(Date.prototype, 'getHours').mockReturnValue(hour);
  await openRoute('ItineraryRequestChange', { params: { name: 'Farah', tripsPlanned: 412 } });
  await screen.findByText(/^412\+ trips planned/);
  clock.mockRestore();

  const marks = [screen.queryByLabelText('Online'), screen.queryByText(/Replies within 10 mins/)];
  expect(marks.map(Boolean)).toEqual([isOnline, isOnline]);
});
