import { when } from 'mobx';

import { apiCall } from '#/foundation/api/apiCall';
import { downloadFile } from '#/foundation/files/downloadFile';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { buildSettings } from '#/platform/buildSettings';
import { defineStore, emptyStores } from '#/stores/machinery/defineStore';
import type { ImageUploadQueueEntry } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { storedFiles } from '#tests/device/fileSystem';
import { sandbox } from '#tests/sandboxFetch';

import { isLoggingOut, logout, logoutExpiredSession, onLoggedOut, onSessionForgotten } from './logout';
import { isLoggedIn, registerTokenV2 } from './sessionCredential';

const settle = (time = 500) => new Promise((resolve) => setTimeout(resolve, time));
const { appState, infoStore, journalStore, journalDraftStore, deviceLocaleStore } = rootStore;
const startAnew = jest.fn();
const photo: ImageUploadQueueEntry = {
  storyId: 'day-1',
  itineraryId: 'meera-europe',
  image: { image: { node: { image: { uri: 'photo:1' } } }, croppedImage: '', isContain: false },
  failureCount: 0,
};

class BrokenStore {
  constructor() {
    defineStore(this);
  }

  reset() {
    throw new Error('broken');
  }
}

beforeAll(() => {
  new BrokenStore();
  updateStoreService(rootStore);
  onSessionForgotten(emptyStores);
  onLoggedOut(startAnew);
});

beforeEach(async () => {
  sandbox.reset();
  shownDialogs.length = 0;
  startAnew.mockClear();
  infoStore.resetError();
  await registerTokenV2(sandbox.world.people.meera.token);
});

test('logging out, however often it is pressed, clears the session and every store but a broken one, then starts anew', async () => {
  deviceLocaleStore.updateDeviceLocale('ae');
  appState.setTripMode(true);
  logout();
  logout();
  await settle();
  expect(await isLoggedIn()).toBe(false);
  expect(appState.isTripModeOn).toBe(false);
  expect(deviceLocaleStore.deviceLocale).toBe('ae');
  expect(startAnew).toHaveBeenCalledTimes(1);
});

test('the documents go with the session, also photos of passports and one that is still coming', async () => {
  ['Camera/1.jpg', 'DocumentPicker/2.pdf', 'ImageManipulator/3.jpg'].forEach((name) =>
    storedFiles.set(`file:///cache/${name}`, new Uint8Array(1)),
  );
  const address = `${buildSettings.sandboxOrigin}files/passport.png`;
  await downloadFile(address, 'passport');
  expect(storedFiles.size).toBe(4);

  sandbox.nextAnswer('files/passport.png', 'hang');
  const download = downloadFile(address, 'ticket').catch(() => 'stopped');
  await settle(20);
  logout();
  expect(await download).toBe('stopped');
  expect(storedFiles.size).toBe(0);
});

test.each(['fail', { status: 'ERROR' }] as const)(
  'when the back end keeps the push token (%j), the traveller stays logged in and is told',
  async (answer) => {
    sandbox.nextAnswer('mobile/devicetoken', answer);
    logout();
    await when(isLoggingOut);
    await settle();
    expect(isLoggingOut()).toBe(false);
    expect(await isLoggedIn()).toBe(true);
    expect(infoStore.error).toMatchObject({ isVisible: true, title: 'Unable to log out!' });
    expect(startAnew).not.toHaveBeenCalled();
  },
);

test('who logs out while photos are waiting is told how many would be lost, and may go on', async () => {
  journalStore.imageUploadQueue = [photo, photo];
  journalStore.isImageUploadQueueRunning = true;
  logout();
  await settle();
  expect(shownDialogs).toMatchObject([{ message: expect.stringContaining('2 photos') }]);
  expect(await isLoggedIn()).toBe(true);

  shownDialogs[0]?.buttons.at(-1)?.onPress?.();
  await settle();
  expect(await isLoggedIn()).toBe(false);
  expect(journalStore.imageUploadQueue).toEqual([]);
});

test('who logs out with an unsaved story is told, too', async () => {
  journalDraftStore.keep({
    key: 'day-1',
    title: 'Paris',
    richText: 'We saw the tower',
    basedOn: [{ title: '', richText: '' }],
  });
  logout();
  await settle();
  expect(shownDialogs).toMatchObject([{ message: expect.stringContaining('an unsaved story') }]);
  expect(await isLoggedIn()).toBe(true);
  journalDraftStore.reset();
});

test('an expired session ends although photos are being sent', async () => {
  journalStore.isImageUploadQueueRunning = true;
  appState.pushTokens = { deviceToken: 'phone' };
  await registerTokenV2('a-token-of-long-ago');
  await apiCall('misc/preferredlanguages', {}, 'GET');
  await settle();
  journalStore.isImageUploadQueueRunning = false;
  expect(shownDialogs).toMatchObject([{ message: 'Session Expired... Please Login again!' }]);
  expect(await isLoggedIn()).toBe(false);
  expect(appState.pushTokens.deviceToken).toBe('');
});

test('a guest session that expires during the sign-in ends without the traveller’s', async () => {
  await registerTokenV2('an-expired-guest', 'guest');
  const answer = sandbox.holdAnswer('mobile/devicetoken');
  logoutExpiredSession();
  await when(isLoggingOut);
  await registerTokenV2(sandbox.world.people.meera.token);
  answer();
  await settle();
  expect(isLoggingOut()).toBe(false);
  expect(await isLoggedIn()).toBe(true);
});
