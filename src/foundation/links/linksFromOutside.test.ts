import { Linking } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateRouteRegistry } from '#/foundation/navigation/routeRegistry';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { onAttributionLink } from '#/platform/links/attributionLinks';
import { readCredential } from '#/platform/storage/credentials';
import { sandbox } from '#tests/sandboxFetch';

import { subscribeBranchLinks } from './attributionLinks';
import {
  decodeFirebaseDynamicLink,
  generateFirebaseDynamicLink,
  getFirebaseDynamicInitialLink,
} from './dynamicLinks';
import { followDynamicLinks, openLinkedScreen } from './followDynamicLinks';

jest.mock('#/platform/links/attributionLinks');
jest.mock('#/platform/storage/credentials');

const APP = 'http://localhost:4100/';

const ABOVE = { pop: false };
const navigate = jest.fn();
const leadSourceStore = { clear: jest.fn(), setActiveDeeplink: jest.fn() };

const component = () => null;
updateRouteRegistry({
  root: { StoryScreen: { component, openToLinks: ['batchId'] }, AgentInfo: { component } },
  modal: { PDFViewerScreen: { component, openToLinks: ['pdfUri'] } },
});

beforeEach(() => {
  jest.clearAllMocks();
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  updateStoreService({ leadSourceStore } as never);
});

test.each([
  [`${APP}?screen=DealDetail&link=coral%20bay`, { screen: 'DealDetail', link: 'coral%20bay' }],
  [`${APP}?a=1=2&b&a=3?c=4`, { a: '3', b: undefined }],
  [`${APP}weather`, {}],
  [undefined, {}],
])('%s is decoded', (url, query) => {
  expect(decodeFirebaseDynamicLink(url)).toEqual(query);
});

test('a link is shortened, and shared as it is when that fails', async () => {
  const link = `${APP}?referralCode=MEERA1`;
  const shortLink = await generateFirebaseDynamicLink({ link });
  const answer = await sandbox.app.request(shortLink);
  expect(answer.headers.get('Location')).toContain(encodeURIComponent(link));

  sandbox.nextAnswer('device/links', 'fail');
  expect(await generateFirebaseDynamicLink({ link })).toBe(link);

  jest.useFakeTimers();
  sandbox.nextAnswer('device/links', 'hang');
  const unanswered = generateFirebaseDynamicLink({ link });
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await unanswered).toBe(link);
});

test.each([
  {
    query: 'screen=StoryScreen&batchId=coral&referralCode=MEERA1',
    opened: [['StoryScreen', { batchId: 'coral' }, ABOVE]],
  },
  {
    query: 'screen=StoryScreen&batchId=sun%20%26%20sea/50%25&referralCode=MEERA1',
    opened: [['StoryScreen', { batchId: 'sun & sea/50%' }, ABOVE]],
  },
  {
    query: 'screen=StoryScreen&batchId=50%&referralCode=MEERA1',
    opened: [['StoryScreen', { batchId: '50%' }, ABOVE]],
  },
  {
    query: 'screen=StoryScreen&batchId=https%253A%252F%252Fevil.example&referralCode=MEERA1',
    opened: [['StoryScreen', {}, ABOVE]],
  },
  { query: 'screen=AgentInfo&pocCardData=x&referralCode=MEERA1', opened: [] },
])('the app was opened through $query', async ({ query, opened }) => {
  const link = `${APP}?${query}`;
  const openedWith = `http://localhost:8081/?link=${encodeURIComponent(link)}`;
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(openedWith);

  const given = await getFirebaseDynamicInitialLink();
  openLinkedScreen(given);
  expect(navigate.mock.calls).toEqual(opened);
  expect(given.referralCode).toBe('MEERA1');
  const record = { uri: link, type: 'DeepLinkClick', url: link };
  expect(leadSourceStore.setActiveDeeplink).toHaveBeenCalledWith(record);
});

test('a link that is tapped while the app starts waits for the first screen, and is followed once', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  const url = `${APP}?screen=StoryScreen&batchId=coral`;
  let showFirstScreen = () => {};
  const stop = followDynamicLinks(new Promise<void>((resolve) => (showFirstScreen = resolve)));
  listen.mock.lastCall?.[1]({ url });
  // By now Android takes it for the link that opened the app.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  expect(await getFirebaseDynamicInitialLink()).toEqual({});
  expect(navigate).not.toHaveBeenCalled();
  showFirstScreen();
  await new Promise(setImmediate);
  expect(navigate).toHaveBeenCalledWith('StoryScreen', { batchId: 'coral' }, ABOVE);
  stop();
});

// The app subscribes again after every logout.
subscribeBranchLinks();
subscribeBranchLinks();
const listeners = jest.mocked(onAttributionLink).mock.calls.map(([tell]) => tell);

const click = { '+clicked_branch_link': true, '~referring_link': 'https://go.example/1' };

test.each([
  {
    name: 'a click opens its screen',
    params: {
      ...click,
      screen: 'PDFViewerScreen',
      $custom_meta_tags: '{"pdfUri":"bali","apiUrl":"user/delete"}',
    },
    opened: ['ModalStack', { screen: 'PDFViewerScreen', params: { pdfUri: 'bali' } }],
  },
  {
    name: 'a screen for travellers goes by way of the login',
    params: {
      ...click,
      screen: 'StoryScreen',
      authenticatedScreen: 'true',
      $custom_meta_tags: '{"batchId":7}',
    },
    opened: [
      'AppLogin',
      { deeplink: true, passThrough: { screenName: 'StoryScreen', params: { batchId: '7' } } },
    ],
  },
  { name: 'a screen that strangers may not open', params: { ...click, screen: 'AgentInfo' } },
  {
    name: 'parameters that are no JSON',
    params: { ...click, screen: 'StoryScreen', $custom_meta_tags: '{' },
  },
  { name: 'an address without parameters', uri: 'https://go.example/2' },
  { name: 'no click', params: { screen: 'StoryScreen' }, uri: 'https://go.example/3', isIgnored: true },
  { name: 'a failure', error: 'timeout', uri: 'https://go.example/4', isIgnored: true },
])('a marketing link: $name', async ({ opened, isIgnored = false, ...link }) => {
  jest.mocked(readCredential).mockResolvedValue({ username: 'guest', password: 'token' });
  listeners.forEach((tell) => tell(link));
  await new Promise(setImmediate);

  expect(leadSourceStore.setActiveDeeplink).toHaveBeenCalledTimes(isIgnored ? 0 : 1);
  expect(navigate.mock.calls).toEqual(opened ? [[...opened, ABOVE]] : []);
});
