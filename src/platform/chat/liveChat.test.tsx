import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { onDeviceEvent } from '#/platform/device/deviceEvents';
import { sandbox } from '#tests/sandboxFetch';

import * as liveChat from './liveChat';
import { LiveChatHost } from './LiveChatHost';
// Loading it takes longer than a test may wait.
import './LiveChatScreen';

jest.mock('#/platform/device/deviceEvents');
jest.mock('#/platform/push/push');
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('#/platform/storage/storage', () => ({
  readItem: async () => null,
  writeItem: async () => undefined,
}));

const SECOND = 1000;

const onRestoreId = jest.fn();
const onUnreadCount = jest.fn();
const onLink = jest.fn();
const onSendFailure = jest.fn();
let unsent = '';

/** Lets the agent's answer arrive. */
function passTime() {
  sandbox.world.clock.set(sandbox.world.clock.now() + 5 * SECOND);
  jest.mocked(onDeviceEvent).mock.lastCall?.[1](undefined as never);
}

function write(text: string) {
  fireEvent.changeText(screen.getByLabelText('Message'), text);
  fireEvent.press(screen.getByLabelText('Send'));
}

beforeAll(() => {
  const account = { appId: 'app', appKey: 'key', domain: 'chat.example' };
  liveChat.start(account, {
    onRestoreId,
    onUnreadCount,
    onLink,
    onSendFailure,
    keepUnsent: (text) => (unsent = text),
    readUnsent: () => unsent,
  });
});

it('takes messages, shows the answers and counts those that nobody has read', async () => {
  render(<LiveChatHost />);
  act(() => liveChat.open(['Dubai']));
  await screen.findByText('Hello! How can we help?');

  write(' Hello, see https://www.example.com/a ');
  await waitFor(() => expect(onRestoreId).toHaveBeenCalledTimes(1));
  passTime();
  await screen.findByText(/I am Asha/);
  fireEvent.press(screen.getByText('https://www.example.com/a'));
  expect(onLink).toHaveBeenCalledWith('https://www.example.com/a');

  write('Is my hotel booked?');
  await waitFor(() => expect(screen.getByLabelText('Message').props.value).toBe(''));
  fireEvent.press(screen.getByLabelText('Close chat'));
  passTime();
  await waitFor(() => expect(onUnreadCount).toHaveBeenLastCalledWith(1));
});

it('keeps a message that could not be sent, and a conversation from whoever comes next', async () => {
  render(<LiveChatHost />);
  act(() => liveChat.open([]));
  await screen.findByText(/I am Asha/);

  sandbox.nextAnswer('device/chat/messages', 'fail');
  write('Are you there?');
  fireEvent.press(await screen.findByText('Not sent. Tap to try again.'));
  await waitFor(() => expect(screen.queryByText(/Not sent/)).not.toBeOnTheScreen());
  screen.getByText('Are you there?');

  sandbox.nextAnswer('device/chat/messages', 'lost');
  write('Is anybody?');
  await screen.findByText('Not sent. Tap to try again.');
  passTime();
  await waitFor(() => expect(screen.queryByText(/Not sent/)).not.toBeOnTheScreen());
  screen.getByText('Is anybody?');

  act(() => liveChat.resetUser());
  expect(screen.queryByLabelText('Close chat')).toBeNull();
  act(() => liveChat.open([]));
  await screen.findByText('Hello! How can we help?');
});

it('keeps what is half typed and what fails once the chat is closed, also over a restart', async () => {
  render(<LiveChatHost />);
  act(() => liveChat.open([]));
  await screen.findByText('Hello! How can we help?');
  sandbox.nextAnswer('device/chat/messages', 'fail');
  write('Where is my driver?');
  fireEvent.changeText(screen.getByLabelText('Message'), 'He is');
  fireEvent.press(screen.getByLabelText('Close chat'));
  await waitFor(() => expect(onSendFailure).toHaveBeenCalledTimes(1));

  act(() => liveChat.open([]));
  await screen.findByText('Not sent. Tap to try again.');
  expect(screen.getByLabelText('Message')).toHaveDisplayValue('He is');

  act(() => liveChat.resetUser());
  act(() => liveChat.open([]));
  expect(await screen.findByLabelText('Message')).toHaveDisplayValue('Where is my driver? He is');
});
