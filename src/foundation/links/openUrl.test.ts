import { openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';

import { openUrl } from './openUrl';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

const navigate = jest.fn();
const onSuccess = jest.fn();
const onFailure = jest.fn();
const canOpen = jest.spyOn(Linking, 'canOpenURL');
const open = jest.spyOn(Linking, 'openURL');
const watchApp = jest.spyOn(AppState, 'addEventListener');

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(() => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
  open.mockResolvedValue(true);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
});

test('a web page opens over the app, and succeeds when the traveller is back', async () => {
  openUrl('https://www.example.com/faq', onSuccess, onFailure);
  await settle();
  expect(openBrowserAsync).toHaveBeenCalledWith('https://www.example.com/faq');
  expect(onSuccess).not.toHaveBeenCalled();

  const [, onChange] = watchApp.mock.calls.at(-1) ?? [];
  onChange?.('background');
  onChange?.('active');
  await settle();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test.each([
  ['voucher.pdf?customTab=false', 'voucher.pdf'],
  ['voucher.pdf?signature=a%2Bb&customTab=false', 'voucher.pdf?signature=a%2Bb'],
  ['voucher.pdf?customTab=false&signature=a%2Bb#page=2', 'voucher.pdf?signature=a%2Bb#page=2'],
])('a document that was marked for the browser opens there: %s', async (marked, opened) => {
  openUrl(`https://www.example.com/${marked}`);
  await settle();
  expect(openBrowserAsync).toHaveBeenCalledWith(`https://www.example.com/${opened}`);
  expect(navigate).not.toHaveBeenCalled();
});

test('a document opens in the viewer of the app', async () => {
  openUrl('https://www.example.com/voucher.pdf?id=1', onSuccess, onFailure);
  await settle();
  expect(navigate.mock.lastCall.slice(0, 2)).toEqual([
    'PDFViewerScreen',
    { pdfUri: 'https://www.example.com/voucher.pdf?id=1' },
  ]);
  expect(openBrowserAsync).not.toHaveBeenCalled();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('everything else goes to the app that takes it', async () => {
  openUrl('mailto:help@example.com', onSuccess, onFailure);
  await settle();
  expect(open).toHaveBeenCalledWith('mailto:help@example.com');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test.each([
  ['no app takes it', () => canOpen.mockResolvedValue(false)],
  ['the phone cannot tell', () => canOpen.mockRejectedValue(new Error('invalid'))],
  ['the app does not start', () => open.mockRejectedValue(new Error('denied'))],
])('it fails when %s', async (_, arrange) => {
  arrange();
  openUrl('tel:+91 123', onSuccess, onFailure);
  await settle();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});
