/*
 * Checks against the sandbox that the chat becomes active before the profile is there, and that
 * the travel team is told about the right trip. The first test calls loadChatData directly; the
 * second goes through chatLauncher, as a press on the chat would.
 */
import { waitFor } from '@testing-library/react-native';

import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import * as liveChat from '#/platform/chat/liveChat';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { loadChatData } from './loadChatData';

const { itineraries, chatDetailsStore } = rootStore;

test('the chat opens for a traveller whose profile is still to come', async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
  await itineraries.selectItinerary('meera-europe');
  // Proves that no profile is loaded yet. Otherwise the test would miss the branch of loadChatData
  // that fetches it first.
  expect(rootStore.userStore.userDisplayDetails).toEqual({});

  await loadChatData();
  expect(chatDetailsStore.isChatActive).toBe(true);
});

test('the travel team hears of the trip for which the chat is opened', async () => {
  const describe = jest.spyOn(liveChat, 'describeUser');
  const aboutTrip = (id: string) => ({
    firstName: id,
    cf_ploveId: id,
    cf_d_date: expect.stringMatching(/^\d{4}-/),
  });
  // The chat of the second trip isn't open yet, but its help desk leads to the chat all the same.
  for (const itineraryId of ['meera-alps', 'meera-europe']) {
    // Awaited so that the trip is loaded before it is visited.
    await itineraries.loadForVisit(itineraryId);
    itineraries.visit(itineraryId);
    chatLauncher();
    // The launcher isn't awaited, so the expectation is retried until it holds. Looking at the
    // last call keeps the first trip's description from passing for the second's.
    await waitFor(() =>
      expect(describe).toHaveBeenLastCalledWith(expect.objectContaining(aboutTrip(itineraryId))),
    );
  }
});
