import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateRouteRegistry } from '#/foundation/navigation/routeRegistry';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import * as liveChat from '#/platform/chat/liveChat';
import * as push from '#/platform/push/push';
import { readCredential } from '#/platform/storage/credentials';
import { sandbox } from '#tests/sandboxFetch';

import { getDeviceToken } from './getDeviceToken';
import { onNotificationOpened } from './openedMessages';
import { onNotificationReceived } from './receivedMessages';

jest.mock('#/platform/push/push');
jest.mock('#/platform/chat/liveChat', () => ({
  isOwnMessage: ({ source }: { source?: string }) => source === 'live-chat',
  showMessage: jest.fn(),
  open: jest.fn(),
  close: jest.fn(),
}));
jest.mock('#/platform/storage/credentials');

const navigate = jest.fn();
const appState = {
  setChatNotification: jest.fn(),
  clearChatNotification: jest.fn(),
  setPushTokens: jest.fn(),
  removePushToken: jest.fn(),
};

const component = () => null;
updateRouteRegistry({
  root: {
    VisaStatus: { component, openToLinks: ['visaId'] },
    PaymentSummary: { component, openToPushes: ['itineraryId'] },
    JournalPublish: { component },
  },
});

const signInAs = (username: 'jwt' | 'guest') =>
  jest.mocked(readCredential).mockResolvedValue({ username, password: sandbox.world.people.meera.token });
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

beforeEach(() => {
  jest.clearAllMocks();
  signInAs('jwt');
  jest.mocked(push.openChannel).mockResolvedValue('foreground-notification');
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  updateStoreService({
    appState,
    deviceLocaleStore: { deviceLocale: 'in' },
    userStore: { userDisplayDetails: { userId: 'meera' } },
    chatDetailsStore: { chatDetails: {} },
    itineraries: {},
    deviceDetailsStore: { deviceDetails: {} },
    yourBookingsStore: { itineraries: [], getUpcomingItineraries: async () => [] },
  } as never);
});

describe('a message that arrives', () => {
  const notification = { title: 'Vouchers', body: 'They are here' };

  async function receive(data: Record<string, string>) {
    onNotificationReceived();
    jest.mocked(push.onMessage).mock.lastCall?.[0]({ notification, data });
    await settle();
  }

  it('is shown, and marks the support chat when it comes from there', async () => {
    await receive({ link: 'Support' });
    expect(push.display).toHaveBeenCalledWith({
      ...notification,
      channelId: 'foreground-notification',
      data: { link: 'Support', isLocal: true, notificationId: 'foreground-notification' },
      isOpenable: false,
    });
    expect(appState.setChatNotification).toHaveBeenCalledTimes(1);
  });

  it('is not shown again when the app shows it already', async () => {
    await receive({ link: 'Support', isLocal: 'true' });
    expect(push.display).not.toHaveBeenCalled();
    expect(appState.setChatNotification).toHaveBeenCalledTimes(1);
  });

  it('is left to the live chat when an agent wrote it', async () => {
    await receive({ source: 'live-chat' });
    expect(liveChat.showMessage).toHaveBeenCalledTimes(1);
    expect(push.display).not.toHaveBeenCalled();
  });

  it('is nothing for guests', async () => {
    signInAs('guest');
    await receive({ link: 'Support' });
    expect(push.display).not.toHaveBeenCalled();
    expect(appState.setChatNotification).not.toHaveBeenCalled();
  });
});

describe('a message that is opened', () => {
  async function open(data: Record<string, string>) {
    sandbox.requests.length = 0;
    onNotificationOpened();
    jest.mocked(push.onOpened).mock.lastCall?.[0]({ notification: { title: 'Visa' }, data });
    await settle();
    return sandbox.requests.map(({ method, path, query }) => ({ method, path, query }));
  }

  it('opens its screen and is reported', async () => {
    const modalData = { itineraryId: 'a', apiUrl: 'user/delete', additionalData: { itineraryId: 'b' } };
    const requests = await open({
      link: 'PaymentSummary',
      identifier: 'n&1',
      modalData: JSON.stringify(modalData),
    });
    expect(navigate).toHaveBeenCalledWith('PaymentSummary', { itineraryId: 'b' }, { pop: false });
    const query = { itineraryId: '', notificationIdentifier: 'n&1' };
    expect(requests).toEqual([{ method: 'PATCH', path: 'pushnotifications/clicked', query }]);
  });

  it('hands on no parameter that is null', async () => {
    const modalData = { itineraryId: null, additionalData: null };
    await open({ link: 'PaymentSummary', modalData: JSON.stringify(modalData) });
    expect(navigate).toHaveBeenCalledWith('PaymentSummary', {}, { pop: false });
  });

  it('leads nowhere when its parameters are no JSON', async () => {
    const requests = await open({ link: 'VisaStatus', itineraryId: '1', modalData: 'visaId=1' });
    expect(requests).toHaveLength(1);
    expect(navigate).not.toHaveBeenCalled();
  });

  it.each<Record<string, string>>([{ source: 'live-chat' }, { link: 'Support', identifier: '1' }])(
    'opens the chat for %j',
    async (data) => {
      expect(await open(data)).toEqual([]);
      expect(liveChat.open).toHaveBeenCalledTimes(1);
      expect(navigate).not.toHaveBeenCalled();
    },
  );

  it('does nothing when it leads to what is closed to pushes', async () => {
    expect(await open({ link: 'JournalPublish', identifier: '1' })).toEqual([]);
    expect(navigate).not.toHaveBeenCalled();
  });

  it('leads nowhere for guests', async () => {
    signInAs('guest');
    expect(await open({ link: 'VisaStatus', identifier: '1' })).toEqual([]);
    expect(navigate).not.toHaveBeenCalled();
  });
});

describe('the address for messages', () => {
  const onToken = jest.fn();
  const onFailure = jest.fn();

  async function register(user: 'jwt' | 'guest', permission: 'given' | 'granted' | 'refused') {
    signInAs(user);
    jest.mocked(push.isPermitted).mockResolvedValue(permission === 'given');
    jest.mocked(push.getToken).mockResolvedValue('phone-1');
    jest.mocked(push.askPermission).mockImplementation(async () => {
      if (permission === 'refused') throw new Error('No');
    });
    await getDeviceToken(onToken, onFailure);
    await settle();
  }

  it.each([
    ['guest', 'given'],
    ['jwt', 'granted'],
  ] as const)('is registered for a %s whose permission is %s', async (user, permission) => {
    await register(user, permission);
    expect(appState.setPushTokens).toHaveBeenCalledWith('phone-1');
    expect(onToken).toHaveBeenCalledWith('phone-1');
  });

  it('is removed when the traveller refuses, who isn’t asked again', async () => {
    await register('jwt', 'refused');
    await register('jwt', 'refused');
    expect(push.askPermission).toHaveBeenCalledTimes(1);
    expect(appState.removePushToken).toHaveBeenCalledTimes(1);
    expect(onFailure).toHaveBeenCalledTimes(1);
  });

  it('is no reason to ask a guest', async () => {
    await register('guest', 'refused');
    expect(push.askPermission).not.toHaveBeenCalled();
    expect(onFailure).not.toHaveBeenCalled();
  });
});
