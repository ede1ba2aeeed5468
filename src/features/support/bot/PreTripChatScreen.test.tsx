/*
 * Drives the pre-trip chat through its screen against a sandbox that plays the server, and checks
 * the readers of agent replies and subtitles directly. The screen tests begin with openChat, which
 * signs in, passes the intro and waits for the answer to the greeting. So one request to the agent
 * has already been made when a test sends its own first text, and the counts include it. Answers
 * that are held back or preset apply to the requests that follow.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { rootStore } from '#/stores/rootStore';
import type { Reply } from '#sandbox/frame/reply';
import { press } from '#tests/controls';
import { lastNavigation, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

import { readDealFacts, readPackageFacts } from './offerFacts';
import { readAgentReply } from './readAgentReply';

// A mock makes the handover countable without starting the live chat.
jest.mock('#/foundation/chat/chatLauncher', () => ({ chatLauncher: jest.fn() }));

const AGENT = 'v2/projects/:project/agent/sessions/:session';

/**
 * Picks the agent's requests by their path, which leaves out the ones for the access token.
 */
const asked = () => sandbox.requests.filter(({ path }) => path.includes('/agent/sessions/'));

function send(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), text);
  fireEvent.press(screen.getByLabelText('Send'));
}

/**
 * Waits for the token before leaving the intro, then for the answer to the greeting, so that a
 * test's own messages can't mix with that first exchange.
 */
async function openChat() {
  await openRoute('PreTripChat', { as: 'meera' });
  await waitFor(() =>
    expect(sandbox.requests.find(({ path }) => path.endsWith('accesstoken'))?.status).toBe(200),
  );
  await press('Chat with me');
  await screen.findByText('Hello! Where shall we go?');
}

test('greets once, answers a chip with packages, and hands over to the live chat once', async () => {
  await openChat();
  // The greeting is sent silently, so its text must not show up as a message.
  expect(screen.queryByText('Hi')).toBeNull();
  await press('Packages');
  await screen.findByText('Ready to go, and easy to change.');
  // This is another chip of the same row. Tapping one chip removes them all.
  expect(screen.queryByText('Give me an idea')).toBeNull();

  send('A human, please');
  await screen.findByText('One moment, please.');
  // Typing changes the state and renders the chat again, which must not open the live chat a
  // second time.
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), 'Hm');
  expect(chatLauncher).toHaveBeenCalledTimes(1);
  // The three are the silent greeting, the tapped "Packages" and the typed request for a human.
  expect(asked()).toHaveLength(3);
  expect(asked()[0]).toMatchObject({
    path: expect.stringMatching(/USER_meera_APP:detectIntent$/),
    body: { queryInput: { text: { text: 'Hi', languageCode: 'en-US' } } },
  });

  await press(/Starts from/);
  expect(lastNavigation()).toMatchObject({
    name: 'Itinerary',
    params: { slug: expect.any(String), source: 'bot' },
  });
});

test('each reply takes its own dots away', async () => {
  await openChat();
  // Holds back the answer to "visa" until answer() is called, so "coupon" is answered first
  // although it was sent second.
  const answer = sandbox.holdAnswer(AGENT);
  send('visa');
  await waitFor(() => expect(asked()).toHaveLength(2));
  send('coupon');
  await screen.findByText(/HOLIDAY5000/);
  // Two messages had dots. The remaining ones belong to "visa", which shows that the answer to
  // "coupon" removed its own.
  expect(screen.getAllByLabelText('Typing')).toHaveLength(1);

  answer();
  await screen.findByText('Easy visas');
  expect(screen.queryByLabelText('Typing')).toBeNull();
  expect(screen.getByText(/HOLIDAY5000/)).toBeOnTheScreen();
});

/**
 * The flow reacts to the error field of a reply. The cast is needed because this shape isn't a
 * Reply of the sandbox.
 */
const expired = { error: { status: 'UNAUTHENTICATED' } } as unknown as Reply;

test('a message is sent again with a new token when the old one has expired', async () => {
  await openChat();
  sandbox.nextAnswer(AGENT, expired);
  send('visa');
  await screen.findByText('Easy visas');
  // One token comes from opening the chat and one from the refusal. The single "visa" below shows
  // that the second attempt adds no second message.
  expect(requestsTo('mobile/df/accesstoken')).toHaveLength(2);
  expect(screen.getAllByText('visa')).toHaveLength(1);
});

// A malformed answer needs just one entry because only a reply with an error is tried again. A
// refusal needs two, for the old token and the new one.
test.each([
  ['gets no answer', ['malformed' as const]],
  ['is refused with a new token, too', [expired, expired]],
])('a message that %s stands in the field again', async (_, answers) => {
  await openChat();
  answers.forEach((answer) => sandbox.nextAnswer(AGENT, answer));
  send('Bali in May');
  await waitFor(() => expect(rootStore.infoStore.error.title).toBe('Unable to send message!'));
  expect(screen.getByPlaceholderText('Type your message')).toHaveDisplayValue('Bali in May');
  expect(screen.queryByLabelText('Typing')).toBeNull();
});

// The failed text is joined in front of what stands in the field by then, with a space between.
test('a question that fails while the next one is typed comes back before it', async () => {
  await openChat();
  sandbox.nextAnswer(AGENT, 'fail');
  send('Bali in May?');
  fireEvent.changeText(screen.getByPlaceholderText('Type your message'), 'Or Goa?');
  await screen.findByDisplayValue('Bali in May? Or Goa?');
});

test('offers that follow each other form one carousel of each kind', () => {
  const deal = { type: 'deals' } as const;
  const holiday = { type: 'packages' } as const;
  // The first three offers form one run across two messages, so deal, holiday, deal becomes a
  // carousel of two deals and one of a single holiday. Chips and texts end a run, so the later
  // deals stand alone.
  const contents = readAgentReply([
    { payload: { richContent: [[deal, holiday]] } },
    { payload: { richContent: [[deal], [{ type: 'chips' }, deal]] } },
    { text: { text: ['More?'] } },
    { payload: { richContent: [[deal]] } },
  ]);
  expect(contents.map((one) => (one.type === 'carousel' ? one.offers : one.type))).toEqual([
    [deal, deal],
    [holiday],
    'chips',
    [deal],
    'text',
    [deal],
  ]);
});

// In the first case 9599.2 becomes "9,600", so a fraction is rounded up and not to the nearest. In
// the second, 0% counts as no offer and a bare "StrikedCost" as no price. The last has only a
// location.
test.each([
  [
    'Goa | 3 Nights | 2 Pax | 4 HotelStarRating | Flat 20% off | 12000 StrikedCost | 9599.2 TotalCost | 2026-03-05 OfferValidity',
    {
      hotelStarRating: 4,
      offerPercent: 20,
      strikedPrice: '12,000',
      price: '9,600',
      bookingTime: 'Mar 05, 2026',
      paxNightText: '2 people - 3 nights',
    },
  ],
  [
    'Goa | 1 Nights | 1 Pax | 3 HotelStarRating | 0% | StrikedCost | 900 TotalCost',
    { offerPercent: undefined, strikedPrice: '', paxNightText: '1 person - 1 night' },
  ],
  ['Goa', { location: 'Goa', price: '', bookingTime: '', paxNightText: '' }],
])('the deal "%s"', (subtitle, facts) => expect(readDealFacts(subtitle)).toMatchObject(facts));

// The inclusions field holds nothing but its marker here. The cost stays the plain text "900",
// without the formatting that deals get.
test('a package without inclusions lists none', () => {
  expect(
    readPackageFacts(
      'Paris-Rome Intercities | 6 Nights | 2 Pax | AmentiesIncluded | 900 StartingCost | Couple TripType',
    ),
  ).toEqual({
    cities: [{ cityName: 'Paris' }, { cityName: 'Rome' }],
    inclusionList: [],
    itineraryCost: '900',
    tripType: 'Couple',
  });
});
