/*
 * Checks that changes of one thing are sent one at a time, and that a logout drops those still
 * waiting. `send` records a change when its turn comes, not when it is asked for, so `sent` shows
 * the real order.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';

import { inOrder } from './inOrder';

const sent: string[] = [];

function send(thing: string, change: string) {
  let answer = () => {};
  const reply = inOrder(thing, () => {
    sent.push(change);
    return new Promise<void>((resolve) => (answer = resolve));
  });
  return { reply, answer: () => answer() };
}

const settle = () => new Promise((resolve) => setTimeout(resolve, 1));

beforeAll(() => updateStoreService(rootStore));

// The reset also makes the next `inOrder` start new queues, so what a former test left unanswered
// holds nothing back.
beforeEach(() => {
  sent.length = 0;
  rootStore.userStore.reset();
});

it('holds back a change only while an earlier one of the same thing is unanswered', async () => {
  const first = send('story', 'first');
  send('story', 'second');
  send('other story', 'third');
  await settle();
  expect(sent).toEqual(['first', 'third']);
  first.answer();
  await settle();
  expect(sent).toEqual(['first', 'third', 'second']);
});

it('sends nothing of a former user, and lets the next one not wait for it', async () => {
  const first = send('story', 'first');
  const second = send('story', 'second');
  await settle();
  rootStore.userStore.reset();
  send('story', 'of the next user');
  // Gives the second change its turn, where it is refused instead of sent.
  first.answer();
  await expect(second.reply).rejects.toThrow('logged out');
  expect(sent).toEqual(['first', 'of the next user']);
});
