import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { forgetSession } from '#/foundation/session/logout';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';

const PATH = 'mobile/ticket/msg';
const TICKETS = 'mobile/pelmar/ticketing';
const ticketRequests = () => requestsTo(/ticketing$/);
const asMeera = { as: 'meera', trip: 'meera-europe' } as const;

const write = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Type your message here...'), text);
const errorShows = (title: string) => waitFor(() => expect(rootStore.infoStore.error.title).toBe(title));

test('a ticket raised from a topic is listed, and the list goes with its trip', async () => {
  await openRoute('SupportCenter', asMeera);
  await screen.findByText('Itinerary modification: A birthday cake for the 5th day, please');
  expect(screen.getByText('New')).toBeOnTheScreen();
  expect(screen.getByText('CLOSED')).toBeOnTheScreen();

  await press('Payment Related');
  await press('Can I pay from abroad?');
  await screen.findByText(/Your bank decides/);
  await press('Message Us');
  await screen.findByText(/issue related to Payment Related$/);
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), '50% & the rest?');
  fireEvent.press(screen.getByLabelText('Send'));
  await screen.findByText(/Noted on your request/);
  await goBack();
  await goBack();
  await screen.findByText('Payment: 50% & the rest?');

  sandbox.nextAnswer(TICKETS, 'hang');
  await act(() => rootStore.itineraries.selectItinerary('meera-bangkok'));
  expect(screen.queryByText('Support tickets')).toBeNull();
});

test('a ticket that is accepted after the list was loaded is listed at once', async () => {
  await openRoute('SupportCenter', asMeera);
  await screen.findByText('Support tickets');
  await goTo('PelmarChat', { type: 'Payment Related', itineraryId: asMeera.trip });
  await screen.findByText(/issue related to Payment Related$/);
  const answer = sandbox.holdAnswer(TICKETS);
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), 'Too late?');
  fireEvent.press(screen.getByLabelText('Send'));
  await waitFor(() => expect(ticketRequests()).toHaveLength(2));
  await goBack();
  await waitFor(() => expect(ticketRequests().at(-1)).toMatchObject({ method: 'GET', status: 200 }));
  expect(screen.queryByText('Payment: Too late?')).toBeNull();

  answer();
  await screen.findByText('Payment: Too late?');
});

test('a reply that fails stays in its field, and joins the conversation once it is accepted', async () => {
  await openRoute('YourTickets', asMeera);
  await press(/^Done! Coach 7/);
  await screen.findByText(/^REPLY FROM /);
  // One labels the traveller's first message, the other the field for a reply.
  expect(screen.getAllByText('YOU')).toHaveLength(2);

  await write('Thanks!');
  sandbox.nextAnswer(PATH, { status: 'ERROR' });
  await press('Send');
  await errorShows('Unable to send message!');
  expect(screen.queryByText('Thanks!')).toBeNull();
  await press('Cancel');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Are you sure?'));

  await press('Send');
  await screen.findByText('Thanks!');
  expect(screen.getAllByText('YOU')).toHaveLength(3);
  expect(screen.queryByDisplayValue('Thanks!')).toBeNull();
});

test('a reply that wasn’t sent stays in its field until it is discarded', async () => {
  const params = { ticketId: 'one' };
  await openRoute('TicketsConversation', { ...asMeera, params });
  await write('Thanks!');
  fireEvent.press(screen.getByLabelText('Back'));
  await goTo('TicketsConversation', params);
  await screen.findByDisplayValue('Thanks!');

  await press('Cancel');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  act(() => shownDialogs[0]?.buttons.find(({ text }) => text === 'Go Back')?.onPress?.());
  await goTo('TicketsConversation', params);
  expect(screen.getByPlaceholderText('Type your message here...')).toHaveDisplayValue('');
});

test('who comes back to an open conversation sees what was answered meanwhile, and goes on writing', async () => {
  await openRoute('TicketsConversation', { ...asMeera, params: { ticketId: 'one' } });
  await write('And my');
  await leaveApp();
  sandbox.nextAnswer('mobile/ticket/msgs/retrieve', {
    status: 'SUCCESS',
    data: [{ msgId: 1, msg: 'Coach 8', msgTime: 1 }],
  });
  await returnToApp();
  await screen.findByText('Coach 8');
  expect(screen.getByDisplayValue('And my')).toBeOnTheScreen();
});

test.each(['SUCCESS', 'ERROR'])(
  'a reply whose answer %s comes after a logout is not kept',
  async (status) => {
    await openRoute('TicketsConversation', { ...asMeera, params: { ticketId: 'one' } });
    await write('Thanks!');
    let answer = (_: Response) => {};
    const network = jest
      .spyOn(globalThis, 'fetch')
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    fireEvent.press(screen.getByText('Send'));
    await waitFor(() => expect(network).toHaveBeenCalled());
    await goBack();
    forgetSession();
    await act(async () => answer(Response.json({ status })));
    network.mockRestore();
    expect(rootStore.messageDraftStore.messageDrafts).toEqual({});
    expect(rootStore.supportStore.messages).toEqual({});
  },
);

test('a message without an address is not taken for that of a traveller without one', async () => {
  await openRoute('TicketsConversation', {
    ...asMeera,
    params: { ticketId: 'one' },
    before: () =>
      sandbox.nextAnswer('mobile/ticket/msgs/retrieve', {
        status: 'SUCCESS',
        data: [{ msgId: 1, msg: 'Hello', msgTime: 1 }],
      }),
  });
  await screen.findByText('Hello');
  act(() => {
    sandbox.nextAnswer('mobile/userdetails', 'fail');
    rootStore.userStore._user = {};
  });
  await screen.findByText('REPLY FROM ADMIN');
  expect(rootStore.userStore.userDetails.email).toBeUndefined();
});

test.each([
  ['a category', 'Payment Related', undefined, { ticketType: 'PAYMENT', title: 'Payment Related' }],
  ['"Others" and a subject of its own', 'Others', 'My hat', { ticketType: 'GENERAL', title: 'My hat' }],
])('a new ticket with %s can be sent again after a failure', async (_name, choice, subject, sent) => {
  await openRoute('ContactUs', asMeera);
  await write('Help');
  fireEvent.press(await screen.findByLabelText('SUBJECT'));
  await press('Send');
  await errorShows('Your ticket is missing the subject');
  await press(choice);
  if (subject) fireEvent.changeText(screen.getByPlaceholderText('Enter message title here...'), subject);

  sandbox.nextAnswer(PATH, 'fail');
  await press('Send');
  await errorShows('Unable to Create Ticket!');
  await press('Send');
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(bodiesSentTo(PATH).at(-1)).toEqual({
    ...sent,
    itineraryId: asMeera.trip,
    msg: 'Help',
    ticketId: '',
  });
});

test('a new question is back in its form when its session had expired', async () => {
  await openRoute('ContactUs', { ...asMeera, params: { type: 'GENERAL' } });
  fireEvent.changeText(await screen.findByPlaceholderText('Enter message title here...'), 'My hat');
  await write('It flew away');
  await registerTokenV2('a-token-of-long-ago');
  await press('Send');
  await waitFor(() => expect(rootStore.userStore.userDisplayDetails.userId).toBeUndefined());
  cleanup();

  await openRoute('ContactUs', { ...asMeera, params: { type: 'GENERAL' } });
  await screen.findByDisplayValue('It flew away');
  screen.getByDisplayValue('My hat');
  await press('Send');
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(rootStore.messageDraftStore.messageDrafts).toEqual({});
});

test('FAQs that failed to load can be asked for again', async () => {
  await openRoute('NotificationFaq', {
    params: { isDomestic: true },
    before: () => sandbox.nextAnswer('mobile/content', 'fail'),
  });
  await press('Try again');
  await press('Your stay');
  await screen.findByText('Frequently Asked Questions');
  expect(screen.getAllByRole('button', { expanded: false }).length).toBeGreaterThan(0);
});
