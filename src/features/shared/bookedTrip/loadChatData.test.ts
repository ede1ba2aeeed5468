import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { loadChatData } from './loadChatData';

test('the chat opens for a traveller whose profile is still to come', async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
  await rootStore.itineraries.selectItinerary('meera-europe');
  expect(rootStore.userStore.userDisplayDetails).toEqual({});

  await loadChatData();
  expect(rootStore.chatDetailsStore.isChatActive).toBe(true);
});
