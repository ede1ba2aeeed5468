import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { apiCall } from './apiCall';

test('a', async () => {
  updateStoreService(rootStore);
  await registerTokenV2('x');
  expect(await isLoggedIn()).toBe(true);
  expect(await apiCall('misc/preferredlanguages', {}, 'GET')).toEqual({});
});
