import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { supportStore: store } = rootStore;
const TRIP = 'meera-europe';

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
  expect(store.getConversationsByItineraryId(TRIP).filter(isUnread)).toEqual([]);
  const ids = store.getMessagesByTicket(unread!.ticketId).map(({ msgId }) => msgId);
  expect(ids).toEqual([...ids].sort((a, b) => b - a));
});

it('adds what was just sent, also to a ticket that was never loaded', () => {
  const message = { msgId: 1, msg: 'Hello', msgTime: 5 };
  expect(store.getLastMessageByTicket('new')).toEqual({});
  store.addMessageToConversation('new', message);
  store.addMessageToConversation('new', { ...message, msgId: 2 });
  expect(store.getLastMessageByTicket('new')).toEqual({ ...message, msgId: 2 });
});

it.each([
  ['a reply', undefined, true],
  ['a refusal', { status: 'ERROR' }, true],
  ['no reply', 'fail', false],
] as const)('spins for another second after %s: %s', async (_, answer, isShown) => {
  if (answer) sandbox.nextAnswer('mobile/tickets/status', answer);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  await store.loadConversation();

  jest.advanceTimersByTime(999);
  expect(store.isConversationLoading).toBe(isShown);
  jest.advanceTimersByTime(1);
  expect(store.isConversationLoading).toBe(false);
  jest.useRealTimers();
});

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

  store.reset();
  expect(store.getFaqByType(categoryDisplayStr)).toEqual([]);
  expect(store.getFaqDetailsByName(categoryDisplayStr)).toBe(category);
});
