import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { buildSettings } from '#/platform/buildSettings';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { chatDetailsStore: store } = rootStore;
const holiday = { version: 'HOLIDAY', itinerary: { regionCode: 'dxb' } };
const staycation = { version: 'DEAL', itinerary: { regionCode: 'ind' } };

function open(selectedItinerary: object, userId?: string) {
  standInStores({
    ...rootStore,
    itineraries: { selectedItineraryId: 'goa', selectedItinerary },
    userStore: { userDisplayDetails: { userId } },
    deviceDetailsStore: { deviceDetails: { deviceId: 'phone' } },
  });
}

beforeAll(() => registerTokenV2(sandbox.world.people.meera.token));

beforeEach(() => {
  sandbox.reset();
  store.reset();
});

const user = { feid: 'meera', offlineContact: '+91' };
const later = { departureDateMillis: 5, displayMsg: '', offlineContact: '+92' };

it.each([
  ['SUCCESS', holiday, user, { isChatActive: true, offlineContact: '+91', initializationError: false }],
  ['SUCCESS', staycation, { ...user, ...later }, { isChatActive: false, chatActivationTime: 5 }],
  ['NOT_INITIATED', holiday, later, { isChatActive: false, chatActivationTime: 5 }],
  ['NOT_INITIATED', holiday, undefined, { isChatActive: false, initializationError: true }],
  ['ERROR', holiday, undefined, { isChatActive: false, initializationError: true }],
])('opens or postpones the chat after the answer %s', async (status, trip, data, state) => {
  open(trip, 'meera');
  sandbox.nextAnswer('mobile/chat/initiate', { status, data });

  expect(await store.getUserDetails()).toEqual(state.isChatActive ? data : undefined);
  expect(store).toMatchObject(state);
  expect(store.chatActivationMessage).toMatch(/^Chat will be activated/);
});

it('asks as the traveller about a trip, and as the phone before the login', async () => {
  open(holiday, undefined);
  await store.getUserDetails();
  expect(sandbox.requests).toEqual([]);

  open(holiday, 'meera');
  await store.getUserDetails();
  await store.getUserDetails({ isBeforeLogin: true });
  expect(sandbox.requests.map(({ query }) => query)).toEqual([
    { itineraryId: 'goa', anonymousId: 'meera' },
    { anonymousId: 'phone' },
  ]);
});

it('registers where the conversation is found again, and tells the team when that fails', async () => {
  const info = { restoreId: 'new', actorId: 'meera' };
  store.chatDetails = { feid: 'meera', frid: 'old' };
  sandbox.nextAnswer('mobile/chat/restoreid', 'fail');
  await store.setChatMetaInfo(info);
  expect(store).toMatchObject({ metaDataError: true, chatDetails: { frid: 'old' } });

  Object.assign(buildSettings, { teamChatChannel: 'C0', teamChatToken: 'secret' });
  sandbox.nextAnswer('mobile/chat/restoreid', 'fail');
  await store.setChatMetaInfo(info);
  await store.setChatMetaInfo(info);

  expect(store).toMatchObject({ metaDataError: false, chatDetails: { feid: 'meera', frid: 'new' } });
  const reports = sandbox.requests.filter(({ path }) => path === 'chat.postMessage');
  expect(reports).toMatchObject([{ body: { channel: 'C0', text: expect.stringContaining('500') } }]);
});

it('counts unread messages only in numbers', () => {
  store.setUnreadMessageCount(2);
  store.setUnreadMessageCount('3');
  expect(store.unreadMessageCount).toBe(2);
});
