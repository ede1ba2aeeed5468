/*
 * Drives the route editor through its controls, starting from a saved itinerary of Paris, Lucerne
 * and Rome, against a sandboxed back end whose next answer can be replaced or held back. The tests
 * then look at what the traveller sees (texts, toasts, dialogs, the current screen) and at the
 * request bodies that were sent. Held answers let them check what happens when a reply comes after
 * the traveller has moved on.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { navigateByName } from '#/foundation/navigation/navigationService';
import { wait } from '#/foundation/utils/wait';
import { press, pressButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

// Jest lifts this call above the imports, so the screen gets the mock too and the save test can
// read what was recorded.
jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

/**
 * The whole list is searched as one string, so a toast from an earlier step also matches.
 */
const toasted = (text: string) => waitFor(() => expect(JSON.stringify(shownToasts)).toContain(text));

/**
 * The editor is reached by way of the itinerary because it needs the action functions that come
 * with its params. The arrival text shows that the first city has been rendered.
 */
async function openEditor() {
  await openRoute('Itinerary', { as: 'kabir', params: { itineraryId: 'kabir-saved-europe' } });
  await press(/^Paris, Lucerne, Rome/);
  await screen.findByText('Arrival at CDG');
}

// Covers a refused save, which must keep the edits, and then a successful one that is answered
// while another screen is in front.
test('edits are saved together, and stay on the screen when that is refused', async () => {
  await openEditor();
  await pressButton('One night more in Paris');
  await pressButton('One night less in Paris');
  // Paris is back at 3 nights. Edits are judged by value, so the two new arrays built on the way
  // don't count as a change.
  expect(screen.queryByText('Save')).toBeNull();

  // Leaves Paris with 4 nights, then Dubai, which takes over the place and the 2 nights of Rome.
  await pressButton('One night more in Paris');
  await pressButton('Remove Lucerne');
  await pressButton('Replace Rome');
  fireEvent.changeText(await screen.findByPlaceholderText('Find cities'), 'DUB');
  await press('Dubai');
  // The removable cities are asked for again after an edit, so the last body shows the ids that
  // the editor holds now.
  await waitFor(() => expect(bodiesSentTo(/options\/remove/).at(-1)).toEqual({ cities: [10, 20] }));

  sandbox.nextAnswer('itinerary/:itineraryId/edit', { status: 'ERROR' });
  await press('Save');
  await toasted('Unable to update itinerary cost');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
  // Dubai is still the last city, so the refusal hasn't reset the route.
  expect(screen.getByText('Depart from DXB')).toBeOnTheScreen();

  // The answer arrives while About covers the editor. Leaving has to wait until the editor is in
  // front again, so going back from About leads through it to the itinerary.
  const answer = sandbox.holdAnswer('itinerary/:itineraryId/edit');
  await press('Save');
  await act(async () => navigateByName('About'));
  answer();
  await act(() => wait(100));
  await goBack();
  await screen.findAllByText(/^Paris, Dubai/);
  await waitFor(() => expect(currentRoute().name).toBe('Itinerary'));
  expect(bodiesSentTo(/\/edit$/).at(-1)).toMatchObject({ cities: [10, 20], nights: [4, expect.any(Number)] });
  expect(recordEvent).toHaveBeenCalledWith('App_Cities_Routs_Edited', {
    existingCities: [
      { cityName: 'Paris', nights: 3 },
      { cityName: 'Lucerne', nights: 2 },
      { cityName: 'Rome', nights: 2 },
    ],
    updatedCities: [
      { cityName: 'Paris', nights: 4 },
      { cityName: 'Dubai', nights: 2 },
    ],
  });
});

// A transfer change is sent at once for the saved route, so unsaved edits must be given up first.
// Removing Paris makes such an edit, and shifts the positions on the screen.
test('a transfer is changed at its place in the saved route, once the edits may be dropped', async () => {
  await openEditor();
  await pressButton('Remove Paris');
  async function changeTransfer(answer: string) {
    await press('Change transfer');
    // Takes the first option that isn't the current one.
    fireEvent.press((await screen.findAllByRole('radio', { checked: false }))[0]!);
    await waitFor(() => expect(shownDialogs).toHaveLength(1));
    // The dialog is taken off the list, so that the next call can again wait for exactly one.
    act(() =>
      shownDialogs
        .pop()
        ?.buttons.find(({ text }) => text === answer)
        ?.onPress?.(),
    );
  }
  // The sheet closes after each outcome, be it kept edits or a failed change.
  const closed = () => waitFor(() => expect(screen.queryByRole('radio')).not.toBeOnTheScreen());

  await changeTransfer('Keep editing');
  await closed();
  expect(bodiesSentTo(/transfer\/modify/)).toEqual([]);

  sandbox.nextAnswer('itinerary/transfer/modify', 'fail');
  await changeTransfer('Discard');
  await toasted('Something went wrong');
  await closed();
  // Lucerne is still the first city, so the failed change hasn't dropped the removal of Paris.
  expect(screen.getByText('Arrival at ZRH')).toBeOnTheScreen();

  await changeTransfer('Discard');
  await waitFor(() => expect(currentRoute().name).toBe('Itinerary'));
  // Lucerne now stands first on the screen, but the keys carry the places in the saved route,
  // where it is second and Rome third.
  expect(bodiesSentTo(/transfer\/modify/).at(-1)).toMatchObject({ prevCityKey: '11_2', nextCityKey: '12_3' });
});

test('other transfers that can’t be loaded are reported, and can be asked for again', async () => {
  await openEditor();
  // Emptied so that an earlier toast with the same text can't satisfy the check below.
  shownToasts.length = 0;
  sandbox.nextAnswer('itinerary/transfer/alternateModes', 'fail');
  await press('Change transfer');
  await toasted('Something went wrong');

  await press('Change transfer');
  await screen.findByRole('radio', { checked: true });
});

// The add question is asked first and answered last, after its picker was closed and another
// opened.
test('a picker shows only the answer to its own question', async () => {
  await openEditor();
  const answerLate = sandbox.holdAnswer('city/options/add');
  await pressButton('Add City after Rome');
  await waitFor(() => expect(bodiesSentTo(/options\/add/)).toHaveLength(1));
  // The last of these buttons is the picker's, so the editor stays open.
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);

  sandbox.nextAnswer('city/:cityId/options/replace', {
    status: 'SUCCESS',
    data: [
      { cityId: 7, cityName: 'Milan', canReplace: true },
      { cityId: 8, cityName: 'Oslo' },
    ],
  });
  await pressButton('Replace Rome');
  await screen.findByText('Milan');
  await act(async () => answerLate());
  await waitFor(() =>
    expect(sandbox.requests.find(({ path }) => path === 'city/options/add')?.status).toBe(200),
  );
  // Gives the callbacks that follow the late reply a turn, so that a wrong list would have shown
  // by now.
  await act(() => new Promise(setImmediate));
  // Oslo is filtered out because it lacks canReplace, and Dubai isn't in this answer.
  expect(['Milan', 'Oslo', 'Dubai'].filter((city) => screen.queryByText(city))).toEqual(['Milan']);
});

test('going back asks before it drops edits', async () => {
  await openEditor();
  await pressButton('One night less in Paris');
  await goBack();
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(currentRoute().name).toBe('EditRoute');

  act(() => shownDialogs[0]?.buttons.find(({ text }) => text === 'Discard')?.onPress?.());
  expect(currentRoute().name).toBe('Itinerary');
  expect(bodiesSentTo(/\/edit$/)).toEqual([]);
});

// The text given for the cities is read before the actions are checked, so it mustn't crash the
// screen either.
test('a link with texts for the cities and actions opens no editor', async () => {
  await openRoute('Splash');
  await act(async () => deepLinkRouter('EditRoute', { cities: 'Paris', editTrip: 'run' }));
  await screen.findByText('Open an itinerary to edit its route');
});
