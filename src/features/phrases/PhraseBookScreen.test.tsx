/*
 * Runs the phrase book through its real route against a sandboxed server, with speech, audio
 * players and toasts replaced by recorders. `translateGreeting` brings the screen to a known
 * state, "Good morning" shown as "Bonjour", and most tests start from there. Playback is steered
 * by `report`, which plays the part of the audio device. The tests cover translation, pinning,
 * failed loads and the choice between the remote voice and the device's own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AudioStatus } from 'expo-audio';
import * as Speech from 'expo-speech';

import { rootStore } from '#/stores/rootStore';
import { pressButton } from '#tests/controls';
import { playedSounds, watchedPlayers } from '#tests/device/audio';
import { shownToasts } from '#tests/device/toast';
import { goBack, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

// Replaces the device's speech with bare mocks, so a test can tell whether the fallback was used.
jest.mock('expo-speech', () => ({ speak: jest.fn(), stop: jest.fn() }));

beforeEach(() => {
  jest.clearAllMocks();
  // Empties the shared array in place, since the helper that fills it holds the same one.
  playedSounds.length = 0;
});
// Some tests switch to fake timers; undoing it here keeps the clock from leaking into the next
// test, even after a failure.
afterEach(() => jest.useRealTimers());

/**
 * Sends a status to all players being watched. The set is copied first because a report may make
 * the screen drop a player while the loop runs.
 */
const report = (status: Partial<AudioStatus>) =>
  act(() => [...watchedPlayers].forEach((player) => player.report(status)));

async function translateGreeting() {
  await openRoute('PhraseBook', { as: 'meera', trip: 'meera-europe' });
  // Waiting for the language makes sure that the phrase is translated into French and not sent
  // before the languages are there.
  await screen.findByLabelText('Language, French');
  await pressButton('Good morning');
  await screen.findByText('Bonjour');
}

test('a phrase of the first category is translated, again into another language, and pinned', async () => {
  await translateGreeting();
  expect(screen.getByRole('tab', { name: 'GREETINGS' })).toBeSelected();

  await pressButton('Language, French');
  await pressButton('Italian (it-IT)');
  await screen.findByText('Buongiorno');

  await pressButton('Pin');
  await screen.findByLabelText('Unpin');
  // Checks the sandbox's own data too, so the pin has to have reached the server and not just the
  // button.
  await waitFor(() => expect(sandbox.world.people.meera.pinnedPhrases).toContain('Good morning'));
});

test('a typed phrase that cannot be translated leaves nothing to speak', async () => {
  await translateGreeting();
  // Set after the greeting was translated, so that it is the typed phrase that fails.
  sandbox.nextAnswer('mobile/translate', 'fail');
  const field = screen.getByLabelText('Or, type a custom message');
  fireEvent.changeText(field, 'Where is the beach?');
  fireEvent(field, 'submitEditing');

  await waitFor(() => expect(shownToasts).toEqual(['Unable to translate...']));
  // The new phrase stays on show while the old translation and its button go, so "Bonjour" cannot
  // be taken for, or spoken as, the answer.
  expect(screen.getByText('Where is the beach?')).toBeOnTheScreen();
  expect(screen.queryByText('Bonjour')).toBeNull();
  expect(screen.queryByLabelText('Speak')).toBeNull();
});

test('a phrase book that did not load can be tried again', async () => {
  sandbox.nextAnswer('mobile/getItineraryPhraseBook', 'fail');
  await openRoute('PhraseBook', { as: 'meera', trip: 'meera-europe' });
  await pressButton('Try again');
  await screen.findByText('Good morning');
});

test('of two taps only the second is played, and a third stops it', async () => {
  await translateGreeting();
  await pressButton('Speak');
  await pressButton('Speak');
  // Sound starts only on a loaded report, so both taps come before it; one entry in `playedSounds`
  // shows that the first player was dropped.
  report({ isLoaded: true });
  expect(playedSounds).toEqual([expect.stringContaining('q=Bonjour&tl=fr')]);

  await pressButton('Stop speaking');
  expect(watchedPlayers.size).toBe(0);
  expect(Speech.speak).not.toHaveBeenCalled();
});

// Each row gives the connection state and the event that should bring in the device's voice: an
// error, five seconds without a reply, or no connection, where nothing needs to happen.
test.each([
  ['fails', true, () => report({ error: 'Source error' })],
  ['takes too long', true, () => act(() => jest.advanceTimersByTime(5000))],
  ['is out of reach', false, () => undefined],
])('the device speaks when the remote voice %s', async (_, isConnected, letHappen) => {
  await translateGreeting();
  rootStore.appState.setConnectionStatus(isConnected);
  // Switched on after the awaited loading and before the press, so that the timeout started by the
  // press runs on the fake clock.
  jest.useFakeTimers();
  fireEvent.press(screen.getByLabelText('Speak'));
  letHappen();

  // The remote voice loads late, after the device has taken over; it must stay silent, or the
  // phrase would be heard twice.
  report({ isLoaded: true });
  expect(playedSounds).toEqual([]);
  expect(jest.mocked(Speech.speak).mock.calls).toEqual([
    ['Bonjour', expect.objectContaining({ language: 'fr' })],
  ]);
});

test('nothing is said after the screen has closed', async () => {
  await translateGreeting();
  jest.useFakeTimers();
  fireEvent.press(screen.getByLabelText('Speak'));
  await goBack();

  // Tries both ways to a sound, a late load and the timeout, to show that leaving the screen ended
  // both.
  report({ isLoaded: true });
  act(() => jest.advanceTimersByTime(5000));
  expect(playedSounds).toEqual([]);
  expect(Speech.speak).not.toHaveBeenCalled();
});

test('a phrase that was translated before shows while the request for another hangs', async () => {
  await translateGreeting();
  // The request never gets an answer, so "Bonjour" can only come from the translation already
  // received.
  sandbox.nextAnswer('mobile/translate', 'hang');
  await pressButton('Good evening');
  await screen.findByText(/^Translating/);
  await pressButton('Good morning');
  expect(screen.getByText('Bonjour')).toBeOnTheScreen();
});

test('languages that did not load can be tried again from their list', async () => {
  sandbox.nextAnswer('mobile/getLanguageOfCity', 'fail');
  await openRoute('PhraseBook', { as: 'meera', trip: 'meera-europe' });
  // With no languages loaded, the button has no name to put after the comma.
  await pressButton('Language,');
  await pressButton('Try again');
  await screen.findByText('Italian (it-IT)');
});
