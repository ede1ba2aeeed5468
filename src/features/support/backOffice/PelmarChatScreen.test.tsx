import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { forgetSession } from '#/foundation/session/logout';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { goBack, goTo, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const TICKETS = 'mobile/pelmar/ticketing';
const itineraryId = 'meera-europe';
const NOTED = /Noted on your request/;

const openChat = (
  params: { type?: string; ticket_id?: number | string; itineraryId?: string },
  before?: () => void,
) => openRoute('PelmarChat', { as: 'meera', params: { itineraryId, ...params }, before });
const tickets = () => sandbox.world.backOffice.listFor(sandbox.world.people.meera, itineraryId);
const written = () =>
  sandbox.requests
    .filter(({ path, method }) => path.startsWith(TICKETS) && method !== 'GET')
    .map(({ query }) => query);
const failureShows = () =>
  waitFor(() => expect(rootStore.infoStore.error.title).toBe('Unable to send message!'));

function send(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), text);
  fireEvent.press(screen.getByLabelText('Send'));
}

test('what is written while the ticket is created follows as replies, also after the screen has closed', async () => {
  await openChat({ type: 'Other' });
  await press('Voucher');
  expect(screen.queryByText('Visa')).toBeNull();
  expect(screen.getAllByText(/Welcome to Quilmora/)).toHaveLength(1);
  expect(screen.getByText(/^Please let us know the details .* Voucher$/)).toBeOnTheScreen();

  const answer = sandbox.holdAnswer(TICKETS);
  send('A & B #1 + 100%');
  send('Second');
  await goBack();
  answer();

  await waitFor(() =>
    expect(written()).toEqual([
      { title: 'A & B #1 + 100%', vacation_id: itineraryId, sub_type_id: '3' },
      { reply: 'Second', user_type: 'customer' },
    ]),
  );
});

test('what is written before a category is chosen waits in the field, also for the next visit, and becomes the ticket', async () => {
  await openChat({ type: 'Other' });
  // The categories are still being loaded.
  send('My passport');
  await screen.findByText('Visa');
  expect(screen.queryByText('My passport')).toBeNull();
  await goBack();

  await goTo('PelmarChat', { type: 'Other', itineraryId });
  await screen.findByText('Visa');
  expect(screen.getByDisplayValue('My passport')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Send'));
  await press('Visa');
  await screen.findByText(NOTED);
  expect(tickets().at(-1)).toMatchObject({ title: 'My passport', sub_type_id: 1 });
});

test.each([
  ['fails', 'fail'],
  ['is refused', { status: 'ERROR' }],
  ['is answered without a ticket', { status: 'SUCCESS', data: {} }],
] as const)('a message that %s comes back into the field', async (_name, answer) => {
  await openChat({ type: 'GENERAL' });
  await screen.findByText(/related to GENERAL$/);
  sandbox.nextAnswer(TICKETS, answer);
  send('One');
  send('two');
  await failureShows();
  expect(screen.getByDisplayValue('One two')).toBeOnTheScreen();
  for (const gone of [NOTED, 'One']) expect(screen.queryByText(gone)).toBeNull();
  expect(screen.queryByLabelText('Typing')).toBeNull();

  fireEvent.press(screen.getByLabelText('Send'));
  await screen.findByText(NOTED);
  expect(tickets().at(-1)).toMatchObject({ title: 'One two', sub_type_id: 6 });
});

test('a message that fails after the chat has closed stands in the field when it is opened again', async () => {
  const params = { type: 'GENERAL', itineraryId: 'cancelled-trip' };
  await openChat(params);
  await screen.findByText(/related to GENERAL$/);
  const answer = sandbox.holdAnswer(TICKETS);
  send('Lemon');
  await goBack();
  answer();
  await failureShows();

  await goTo('PelmarChat', params);
  expect(await screen.findByDisplayValue('Lemon')).toBeOnTheScreen();
});

test.each(['SUCCESS', 'ERROR'])(
  'when the answer to a message comes after a logout (%s), what waits isn’t sent, kept or told of',
  async (status) => {
    await openChat({ type: 'GENERAL' });
    await screen.findByText(/related to GENERAL$/);
    sandbox.nextAnswer(TICKETS, { status, data: { plove_task: { id: 7 } } });
    send('Lemon');
    send('Melon');
    act(forgetSession);
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(written()).toHaveLength(1);
    expect(rootStore.messageDraftStore.messageDrafts).toEqual({});
    expect(rootStore.infoStore.error.isVisible).toBe(false);
  },
);

test('categories that failed to load are asked for again with the next message', async () => {
  await openChat({ type: 'Visa Related' }, () => sandbox.nextAnswer(`${TICKETS}/subtypes`, 'fail'));
  await screen.findByText('Try again');
  send('Hello');
  await screen.findByText(NOTED);
  expect(tickets().at(-1)).toMatchObject({ title: 'Hello', sub_type_id: 1 });
});

test('the header names a ticket’s number, and repeats nothing else that a link may say', async () => {
  const { id } = tickets()[0]!;
  await openChat({ ticket_id: `${id}` });
  await screen.findByText(`Customer Support (Ticket no: ${id})`);
  await openChat({ ticket_id: 'call 0900 123 for your refund' });
  await screen.findByText('Customer Support', { exact: false });
  expect(screen.queryByText(/refund/)).toBeNull();
});

test('who comes back to an open ticket sees what was answered meanwhile, and goes on writing', async () => {
  const { backOffice, clock, people } = sandbox.world;
  const { id } = tickets()[0]!;
  await openChat({ ticket_id: id });
  await screen.findByText('With pleasure! Chocolate or lemon?');
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), 'With');
  await leaveApp();
  backOffice.reply(people.meera, `${id}`, 'Lemon');
  clock.set(clock.now() + 60_000);
  await returnToApp();
  await screen.findByText('Noted. We will let you know.');
  expect(screen.getByDisplayValue('With')).toBeOnTheScreen();
});

test('who comes back to a ticket that was not written yet is asked for its category once', async () => {
  await openChat({ type: 'Other' });
  await screen.findByText('Visa');
  await leaveApp();
  await returnToApp();
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.getAllByText(/Welcome to Quilmora/)).toHaveLength(1);
});

test('a ticket counts as closed only when the back office has closed it', async () => {
  const { id } = tickets()[0]!;
  await openChat({ ticket_id: id });
  await screen.findByText('With pleasure! Chocolate or lemon?');
  sandbox.nextAnswer(`${TICKETS}/:id/close`, { status: 'ERROR' });
  await press('Close this ticket');
  await failureShows();
  expect(screen.queryByText(/is closed/)).toBeNull();

  await press('Close this ticket');
  await screen.findByText(`This ticket (id: ${id}) is closed`, { exact: false });
  expect(screen.queryByPlaceholderText('Type your message')).toBeNull();
});
