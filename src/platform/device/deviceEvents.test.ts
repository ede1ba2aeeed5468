/*
 * Runs the event connection against the sandbox: events sent before anyone listens are kept in
 * order, and a failed request neither loses nor repeats one.
 */
import { sandbox } from '#tests/sandboxFetch';

import { onDeviceEvent } from './deviceEvents';

const DEVICE = '';

const link = (number: number) => ({
  kind: 'dynamicLink' as const,
  payload: { url: `https://go.example/${number}` },
});

it('tells every event once, and keeps those for which nobody listens yet', async () => {
  const { send } = sandbox.world.deviceServices;
  send(DEVICE, link(1));
  send(DEVICE, link(2));

  // The chat event is sent last, so its arrival means that both links have come while nobody
  // listened for them.
  const stopListeningForChat = await new Promise<() => void>((resolve) => {
    const stop = onDeviceEvent('chat', () => resolve(stop));
    send(DEVICE, { kind: 'chat', payload: { user: 'meera', text: '' } });
  });

  const tell = jest.fn();
  const stop = onDeviceEvent('dynamicLink', tell);
  expect(tell.mock.calls).toEqual([[link(1).payload], [link(2).payload]]);

  sandbox.nextAnswer('device/events', 'fail');
  send(DEVICE, link(3));
  // A failure doubles the pause from 250 to 500 ms, which leaves time for another try.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(tell.mock.calls.slice(2)).toEqual([[link(3).payload]]);
  stop();
  stopListeningForChat();
});
