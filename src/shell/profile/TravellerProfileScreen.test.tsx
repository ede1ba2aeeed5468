/*
 * Drives the profile and account screens against a sandbox back end, whose people hold the saved
 * data. The tests cover preferences that save themselves, failed saves, a change of user,
 * incomplete replies, guests, and an account that changes while it is open. They compare what the
 * screen shows with what the sandbox has stored or received.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { wait } from '#/foundation/utils/wait';
import { rootStore } from '#/stores/rootStore';
import { shownToasts } from '#tests/device/toast';
import { changeUser, currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

test('a user sees the account and changes preferences', async () => {
  const { meera } = sandbox.world.people;
  await openRoute('TravellerProfile', { as: 'meera' });
  await screen.findByText('07 Apr 1990');

  // 4 and 5 Star are already stored for this user, so the press adds a third category to them.
  fireEvent.press(await screen.findByRole('checkbox', { name: '3 Star' }));
  fireEvent(screen.getByLabelText('Medical conditions'), 'valueChange', true);
  const conditions = screen.getByPlaceholderText('What should we know?');
  fireEvent.changeText(conditions, 'Asthma');
  fireEvent(conditions, 'blur');
  await waitFor(() =>
    expect(meera.travellerProfile).toMatchObject({
      hotelCategories: ['3 Star', '4 Star', '5 Star'],
      medicalConditions: 'Asthma',
    }),
  );

  // The tick shows at once, and the failed reply has to take it away again along with a toast.
  sandbox.nextAnswer('user/travellerprofile', 'fail');
  fireEvent.press(screen.getByRole('checkbox', { name: '2 Star' }));
  await waitFor(() => expect(shownToasts).toEqual(['Unable to save your preferences']));
  expect(screen.getByRole('checkbox', { name: '2 Star' })).not.toBeChecked();
});

// The first case emits the keyboard event that the form listens to; the second unmounts the form,
// whose cleanup saves.
test.each([
  ['the keyboard closes', () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}))],
  ['the screen is left', () => goBack()],
])('medical conditions are saved without a blur when %s', async (_, leave) => {
  await openRoute('TravellerProfile', { as: 'meera' });
  fireEvent(await screen.findByLabelText('Medical conditions'), 'valueChange', true);
  fireEvent.changeText(screen.getByPlaceholderText('What should we know?'), 'Asthma');
  await leave();
  await waitFor(() =>
    expect(sandbox.world.people.meera.travellerProfile).toMatchObject({ medicalConditions: 'Asthma' }),
  );
});

test('what was typed is never saved for whoever signs in next', async () => {
  await openRoute('TravellerProfile', { as: 'kabir' });
  fireEvent(await screen.findByLabelText('Medical conditions'), 'valueChange', true);
  fireEvent.changeText(screen.getByPlaceholderText('What should we know?'), 'Asthma');
  // The former user's form is unmounted with text still unsaved. Its cleanup calls `save`, which
  // returns early because the user store has been reset.
  await changeUser('meera');

  // The screen is still open, and is now about the other user.
  fireEvent.press(await screen.findByRole('checkbox', { name: '3 Star' }));
  await goBack();
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  // Leaves time for an unwanted request to be sent before the bodies are counted.
  await act(() => wait(100));
  expect(bodiesSentTo('user/travellerprofile')).toEqual([
    { hotelCategories: ['3 Star', '4 Star', '5 Star'] },
  ]);
});

test('a failed save takes back its own change only', async () => {
  await openRoute('TravellerProfile', { as: 'meera' });
  const twoStars = await screen.findByRole('checkbox', { name: '2 Star' });
  // The failure meets the first request, for 2 Star. The second change is queued behind it and
  // must survive.
  sandbox.nextAnswer('user/travellerprofile', 'fail');
  fireEvent.press(twoStars);
  fireEvent(screen.getByLabelText('Physical disabilities'), 'valueChange', true);
  await waitFor(() => expect(twoStars).not.toBeChecked());
  // The native switch carries its value in the prop `on`.
  expect(screen.getByLabelText('Physical disabilities')).toHaveProp('on', true);
});

// Missing fields and nulls both have to end up as the defaults, which leave the medical section
// closed.
test.each([{}, { hotelCategories: null, medicalConditions: null }])('a profile of %j opens', async (data) => {
  sandbox.nextAnswer('user/travellerprofile', { status: 'SUCCESS', data });
  await openRoute('TravellerProfile', { as: 'meera' });
  await screen.findByText('Hotel categories');
  expect(screen.queryByPlaceholderText('What should we know?')).toBeNull();
});

test('a guest is asked to sign in', async () => {
  await openRoute('TravellerProfile');
  await screen.findByText('Please login to see your profile');
});

test('what was changed elsewhere while the account was open can be put back', async () => {
  const { meera } = sandbox.world.people;
  await openRoute('EditTravellerProfile', { as: 'meera' });
  expect(screen.queryByText('Save')).toBeNull();

  // Changes the name at the back end and then has the store read it, so that the open form's
  // snapshot differs from the store.
  meera.name = 'M. Nair';
  await act(() => rootStore.userStore.getUserDisplayDetails());
  fireEvent.press(await screen.findByText('Save'));
  await waitFor(() => expect(meera.name).toBe('Meera Nair'));
  await waitFor(() => expect(shownToasts.at(-1)).toBe('Details Updated Successfully!'));
});

test('who has left the account before it is saved stays on the profile', async () => {
  await openRoute('TravellerProfile', { as: 'meera' });
  await goTo('EditTravellerProfile');
  sandbox.world.people.meera.name = 'M. Nair';
  await act(() => rootStore.userStore.getUserDisplayDetails());
  // Holding the reply lets the user go back while the save is still under way. The toast comes all
  // the same, but no second step back may follow.
  const answer = sandbox.holdAnswer('user/userDetails');
  fireEvent.press(await screen.findByText('Save'));
  await goBack();
  await act(async () => answer());
  await waitFor(() => expect(shownToasts.at(-1)).toBe('Details Updated Successfully!'));
  expect(currentRoute().name).toBe('TravellerProfile');
});
