/*
 * Checks that text handed to an outbox but never reported as sent rejoins the draft once a second
 * store restores the persisted state.
 */
import { hydrate } from './machinery/hydrate';
import { whenSaved } from './machinery/save';
import { MessageDraftStore } from './MessageDraftStore';

it('puts back into its field what was on its way when the app ended', async () => {
  const store = new MessageDraftStore();
  await hydrate(store);
  const sent = { chat: 'trip', text: 'My passport' };
  store.replaceOutbox(undefined, sent);
  store.keep('trip', 'is lost');
  expect(store.textOf('trip')).toBe('is lost');
  await whenSaved();

  const restarted = new MessageDraftStore();
  await hydrate(restarted);
  // `restarted` never opened this outbox itself, so the text counts as cut off and precedes the
  // draft.
  expect(restarted.textOf('trip')).toBe('My passport is lost');
  restarted.keep('trip', '');
  expect(restarted.textOf('trip')).toBe('');
});
