/*
 * Runs the support store against the sandbox's help desk and FAQ files: reading and adding
 * messages, replies that arrive late, the spinner's extra second and the choice of the FAQ file.
 * Before each test the sandbox and the store are reset and a holiday in Italy is selected, so the
 * tests don't build on each other's tickets.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { supportStore: store } = rootStore;
const TRIP = 'meera-europe';

/**
 * Replaces the itineraries alone. The store reads the trip's id for its tickets, and the version
 * and region for its FAQ file.
 */
function select(version: string, regionCode: string) {
  const selectedItinerary = { version, itinerary: { itineraryId: TRIP, regionCode } };
  const itineraries = { selectedItineraryId: TRIP, selectedItinerary };
  standInStores({ ...rootStore, itineraries });
}

beforeAll(() => registerTokenV2(sandbox.world.people.meera.token));

beforeEach(() => {
  sandbox.reset();
  store.reset();
  select('HOLIDAY', 'ita');
});

it('reads a ticket, after which the list no longer counts it as unread', async () => {
  await store.loadConversation();
  const isUnread = ({ lastSeenMsgId = 0, maxMsgId = 0 }) => lastSeenMsgId < maxMsgId;
  const unread = store.getConversationsByItineraryId(TRIP).find(isUnread);
  expect(unread).toBeDefined();

  await store.loadTickets(unread!.ticketId);
  // This holds right after loadTickets because that waits for the list of tickets to load again
  // before it completes.
  expect(store.getConversationsByItineraryId(TRIP).filter(isUnread)).toEqual([]);
  const ids = store.getMessagesByTicket(unread!.ticketId).map(({ msgId }) => msgId);
  // Newest first means by descending msgId. The ids are copied before sorting, as sort changes its
  // array in place.
  expect(ids).toEqual([...ids].sort((a, b) => b - a));
});

it('adds what was just sent, also to a ticket that was never loaded', () => {
  const message = { msgId: 1, msg: 'Hello', msgTime: 5 };
  expect(store.getLastMessageByTicket('new')).toEqual({});
  store.addMessageToConversation('new', message);
  // Both messages have the same msgTime, so it is the higher msgId that makes the second one the
  // last.
  store.addMessageToConversation('new', { ...message, msgId: 2 });
  expect(store.getLastMessageByTicket('new')).toEqual({ ...message, msgId: 2 });
});

describe('a slow load', () => {
  /** Makes the next request hang until it is answered with an empty list. */
  function holdNextRequest() {
    // Replaced once the request is made. Calling it earlier would do nothing and leave the load
    // hanging.
    let answer = () => {};
    const isSent = new Promise<void>((sent) => {
      // Just one call of fetch is caught; later ones go to the sandbox as usual.
      jest.spyOn(globalThis, 'fetch').mockImplementationOnce(() => {
        sent();
        return new Promise((resolve) => {
          answer = () => resolve(Response.json({ status: 'SUCCESS', data: [] }));
        });
      });
    });
    // The wrapper looks up answer when it is called. Returning the variable itself would hand out
    // the empty function it starts with.
    return { isSent, answer: () => answer() };
  }

  it('does not take a newer ticket from the list', async () => {
    const held = holdNextRequest();
    const slowLoad = store.loadConversation();
    // The slow load must have taken the hanging request first, or the second load could take it
    // instead.
    await held.isSent;
    await store.loadConversation();
    const tickets = store.getConversationsByItineraryId(TRIP);
    // The empty list now arrives under a lower load number than the one already held for this
    // path, so it is dropped.
    held.answer();
    await slowLoad;
    expect(tickets).not.toEqual([]);
    expect(store.getConversationsByItineraryId(TRIP)).toEqual(tickets);
  });

  it('does not take a newer reply from the conversation, and the others come, too', async () => {
    await store.loadConversation();
    const { ticketId = '' } = store.getConversationsByItineraryId(TRIP)[0] ?? {};
    const held = holdNextRequest();
    const slowLoad = store.loadTickets(ticketId);
    await held.isSent;
    const msg = 'Thanks!';
    // The message goes to the help desk as well as to the store, so that a repeated load can find
    // it there.
    sandbox.world.helpDesk.write(sandbox.world.people.meera, TRIP, msg, ticketId, '');
    store.addMessageToConversation(ticketId, { msgId: 1, msg, msgTime: Date.now() });
    // The empty reply was asked for before the message was added. The store discards it and loads
    // the ticket again before slowLoad completes.
    held.answer();
    await slowLoad;
    const texts = store.getMessagesByTicket(ticketId).map((message) => message.msg);
    // More than one text proves that the earlier messages came with the second load; exactly one
    // "Thanks!" proves that its reply replaced the local copy instead of joining it.
    expect(texts.length).toBeGreaterThan(1);
    expect(texts.filter((text) => text === msg)).toHaveLength(1);
  });
});

// A reply of either kind starts the 1000 ms timer, whereas a request without a reply ends the
// loading at once.
it.each([
  ['a reply', undefined, true],
  ['a refusal', { status: 'ERROR' }, true],
  ['no reply', 'fail', false],
] as const)('spins for another second after %s: %s', async (_, answer, isShown) => {
  if (answer) sandbox.nextAnswer('mobile/tickets/status', answer);
  // The spinner's setTimeout is faked so that the test can move it by hand. The two that stay real
  // let work that depends on them go on while the load is awaited.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  await store.loadConversation();

  jest.advanceTimersByTime(999);
  expect(store.isConversationLoading).toBe(isShown);
  jest.advanceTimersByTime(1);
  expect(store.isConversationLoading).toBe(false);
  jest.useRealTimers();
});

// The last row shows that the region decides before the kind of trip: a DEAL in mle gets the
// Maldives file, not the staycation one.
it.each([
  ['HOLIDAY', 'ind', 'post_booking_faq.json'],
  ['DEAL', 'ind', 'post_staycation_booking_faq.json'],
  ['DEAL', 'mle', 'post_maldives_booking_faq.json'],
])('answers questions about a trip of kind %s in region %s', async (version, region, jsonFile) => {
  select(version, region);
  await store.loadFaqDetails();

  expect(sandbox.requests.map(({ query }) => query)).toEqual([{ jsonFile }]);
  const [category] = Object.values(store.faqData);
  const { categoryDisplayStr = '', category: code = '', questions = [] } = category ?? {};
  expect(store.getFaqByType(categoryDisplayStr)).toEqual(
    questions.map(({ q, a }) => ({ question: q, answer: a })),
  );
  expect(store.getFaqDetailsByName(categoryDisplayStr)).toBe(category);
  expect(store.getFaqDetailsByCategory(code)).toBe(category);

  // A reset empties faqDetails, which getFaqByType reads, but leaves faqData, where the lookup by
  // name still finds the same category.
  store.reset();
  expect(store.getFaqByType(categoryDisplayStr)).toEqual([]);
  expect(store.getFaqDetailsByName(categoryDisplayStr)).toBe(category);
});
