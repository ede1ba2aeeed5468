/*
 * Drives the checklist screen through the real route against a sandboxed back end. The tests cover
 * ticking a task off and back, tasks that depend on the journey having begun, a payment made
 * outside the app, and a payment page that cannot be had. Each begins by opening the list for a
 * named trip, and answers are arranged just before the press that needs them.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

import { press } from '#tests/controls';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

// Keeps a real browser from opening and records the address. Jest hoists this call above the
// imports, so the screen gets the mock as well.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

const LINK = 'mobile/pelmar/payments-link/:itineraryId/:paymentId';

async function openChecklist(trip: string) {
  await openRoute('CheckList', { as: 'meera', trip });
  // Waits for the list's heading, so that a test does not press a button before the data is there.
  await screen.findByText('YOUR TO-DO LIST');
}

test('a task is ticked off and taken back, and stays where it is when the back end refuses', async () => {
  await openChecklist('meera-bangkok');
  expect(screen.getByText('6 of 12 completed')).toBeOnTheScreen();
  expect(screen.queryByText('Write Home')).toBeNull();

  // The refused press must leave the count at 6; the next one, with nothing arranged, takes it to
  // 7.
  sandbox.nextAnswer('assets', 'fail');
  await press('Finish');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Something went wrong, please try later'));
  expect(screen.getByText('6 of 12 completed')).toBeOnTheScreen();

  await press('Finish');
  await screen.findByText('7 of 12 completed');
  // Unlike 'fail', a 'lost' answer still has to end with the count going down, from 7 to 6.
  sandbox.nextAnswer('assets', 'lost');
  await press('Revert');
  await screen.findByText('6 of 12 completed');
});

test('tasks for the journey count from its first day on', async () => {
  await openChecklist('meera-europe');
  // The first test finds this same task missing from the Bangkok trip.
  expect(screen.getByText('Write Home')).toBeOnTheScreen();
});

test('an instalment that was paid elsewhere is not due any more when the traveller comes back', async () => {
  await openChecklist('meera-bangkok');
  await press('Pay Now');
  // Only the start is matched, because the card's text goes on with a star and a description.
  await press(/^Credit Card/);
  await waitFor(() => expect(openBrowserAsync).toHaveBeenCalledTimes(1));

  await leaveApp();
  // The address given to the browser is taken from the mock, and a POST to it plays the payment.
  // It happens between leaving and returning, so the screen can learn of it only by asking again.
  const [page] = jest.mocked(openBrowserAsync).mock.lastCall!;
  await fetch(page, { method: 'POST' });
  await returnToApp();
  await waitFor(() => expect(screen.queryByText('Pay Now')).not.toBeOnTheScreen());
});

test.each([
  ['cannot be made', () => sandbox.nextAnswer(LINK, 'fail'), 'Try again'],
  [
    'is missing',
    () => sandbox.nextAnswer(LINK, { status: 'SUCCESS' }),
    'Payment link unavailable. Try after sometime.',
  ],
])('the traveller is told when the payment page %s', async (_, arrange, notice) => {
  await openChecklist('meera-bangkok');
  await press('Pay Now');
  // Holds back until the latest request is one for the checklist; only then is the link's answer
  // arranged.
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toMatch(/checklist$/));
  arrange();
  await press(/^Credit Card/);
  await waitFor(() => expect(shownToasts).toEqual([notice]));
  // After the failure the loader is gone and the options are still open, so that the traveller can
  // choose again.
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(screen.getByText('Net Banking')).toBeOnTheScreen();
});
