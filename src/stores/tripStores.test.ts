/*
 * Runs the real stores against a sandboxed back end and checks that the data of one trip never
 * shows while another is selected. Each entry of `TRIP_STORES` says which request feeds a store
 * and how to read it. The suite at the end records what each of two trips shows undisturbed, then
 * opens both in quick succession, holds their answers back and releases them in either order while
 * an `autorun` watches. The tests before it cover overtaken selections and follow-up requests. All
 * share `rootStore` and the sandbox, hence the reset before each test.
 */
import { autorun, when } from 'mobx';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { makeItEvening, sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { userStore, itineraries, voucherStore, visaStore, supportStore, tripFeedStore, chatDetailsStore } =
  rootStore;
const { emergencyContactsStore, passportDetailsStore, soFeedbackStore, weatherStore } = rootStore;
const { phrasesStore, forexStore, feedbackPrompt, journalStore, userFlowTransitionStore } = rootStore;

const FIRST = 'meera-europe';
const SECOND = 'meera-bangkok';

interface TripStore {
  name: string;
  /** The path of the request that loads its data. */
  path: string;
  /** What the screens see of it. */
  read: () => unknown;
  /** For stores that aren't loaded until their screen is opened. */
  load?: () => unknown;
  /**
   * The trip set against `FIRST`, or `SECOND` when left out. The store must show something
   * different for it, or a mix-up couldn't be told from the right answer.
   */
  second?: string;
}

const TRIP_STORES: TripStore[] = [
  {
    name: 'itineraries',
    path: 'mobile/itineraryDetails',
    read: () => itineraries.cities.map(({ city }) => city),
  },
  { name: 'voucherStore', path: 'mobile/voucher', read: () => voucherStore.selectedVoucher },
  {
    name: 'emergencyContactsStore',
    path: 'mobile/city/contacts/emergency',
    // Cities without contacts are dropped, so that a trip whose contacts are still to come reads
    // as `[]`, the same as the empty state.
    read: () => emergencyContactsStore.getEmergencyContactsByCity(itineraries.cities).filter(Boolean),
  },
  {
    name: 'passportDetailsStore',
    path: 'mobile/:itineraryId/passport/details',
    read: () => passportDetailsStore.getPassengerDetails(),
  },
  {
    name: 'visaStore',
    path: 'mobile/visa/screen/info/home',
    read: () => [visaStore.isVisaInitialized, visaStore.visaList, visaStore.homeScreenDetails],
  },
  {
    name: 'supportStore',
    path: 'mobile/content',
    read: () => supportStore.faqDetails,
    second: 'meera-maldives',
  },
  { name: 'tripFeedStore', path: 'mobile/feeds', read: () => tripFeedStore.widgets },
  {
    name: 'chatDetailsStore',
    path: 'mobile/chat/initiate',
    read: () => [
      chatDetailsStore.isChatActive,
      chatDetailsStore.chatDetails.ploveId,
      chatDetailsStore.chatActivationTime,
    ],
  },
  { name: 'soFeedbackStore', path: 'feedback', read: () => soFeedbackStore.ownerDescription },
  {
    name: 'weatherStore',
    path: 'forecast/:key/:place',
    read: () => weatherStore.weather,
    load: () => {
      // Needs a trip whose cities have loaded: with none, `at(-1)` is undefined and the
      // destructuring throws.
      const { cityObject, city, endDay: day } = itineraries.cities.at(-1)!;
      const { latitude: lat = 0, longitude: long = 0 } = cityObject;
      return weatherStore.getWeatherDetails([{ day, city, lat, long }]);
    },
  },
  {
    name: 'phrasesStore',
    path: 'mobile/getLanguageOfCity',
    read: () => [phrasesStore.languages, phrasesStore.selectedLanguage],
    load: () => phrasesStore.getLanguages(itineraries.selectedItineraryId),
  },
  {
    name: 'forexStore',
    path: 'mobile/forex',
    read: () => forexStore.submittedData,
    load: () => {
      const { selectedItineraryId: itineraryId } = itineraries;
      const contact = { name: 'Meera', email: 'meera@example.com', mobileNumber: '9000000001' };
      const money = { forexType: 'CASH', amount: '500', requiredCurrency: 'EUR' };
      return forexStore.submitForexData({ itineraryId, ...contact, ...money });
    },
  },
  {
    name: 'feedbackPrompt',
    path: 'mobile/footers',
    read: () => feedbackPrompt.feedbackOptions,
    load: () => feedbackPrompt.fetchFeedBackData(),
  },
  {
    name: 'journalStore',
    path: 'mobile/journal',
    read: () => journalStore.activeStories,
    load: () => journalStore.refreshJournalInformation(),
  },
  {
    name: 'userFlowTransitionStore',
    path: 'feedback/userState',
    read: () => [userFlowTransitionStore.seenPostBookingIntro, userFlowTransitionStore.seenOPSIntro],
    load: () => userFlowTransitionStore.loadUserTransitionStatus(itineraries.selectedItineraryId),
  },
];

const SHORT_WHILE = 20;
const wait = () => new Promise((resolve) => setTimeout(resolve, SHORT_WHILE));

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(forgetEverything);

/**
 * The user is set last because `userStore` is itself among the stores that are reset. The token
 * from `beforeAll` isn't registered again.
 */
function forgetEverything() {
  sandbox.reset();
  makeItEvening();
  Object.values(rootStore).forEach((store) => 'reset' in store && store.reset());
  userStore.userDisplayDetails = { userId: 'meera' };
}

/**
 * Has no limit of its own: a condition that never comes true ends in the test's timeout.
 */
async function until(isTrue: () => boolean) {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 1));
}

function requestsTo(path: string) {
  // Each `:name` stands for one path segment, so "forecast/:key/:place" becomes
  // `^forecast/[^/]+/[^/]+$`. The anchors keep "mobile/forex" from matching "mobile/forex/status".
  const pattern = new RegExp(`^${path.replace(/:\w+/g, '[^/]+')}$`);
  return sandbox.requests.filter((request) => pattern.test(request.path));
}

it('ends a selection as the one that has overtaken it', async () => {
  // Both start before either is awaited, so the second overtakes the first, whose promise must
  // then also give `SECOND`. `open` below relies on that.
  const selections = [FIRST, SECOND].map((itineraryId) => itineraries.selectItinerary(itineraryId));

  expect(await Promise.all(selections)).toEqual([SECOND, SECOND]);
});

it.each([
  [
    'a day was reviewed',
    'mobile/footers',
    async () => {
      await feedbackPrompt.fetchFeedBackData();
      const { itineraryId = '', identifier = '', url = '', items = [] } = feedbackPrompt.feedbackOptions;
      const feedback = { itineraryId, identifier, reviews: {}, responseType: items[0]!.title };
      return { path: url, send: () => feedbackPrompt.submitFeedback(feedback, url) };
    },
  ],
  [
    'money was asked for twice',
    'mobile/forex/status',
    async () => {
      const contact = { name: 'Meera', email: 'meera@example.com', mobileNumber: '9000000001' };
      const money = { forexType: 'CASH', amount: '500', requiredCurrency: 'EUR' };
      const send = () => forexStore.submitForexData({ itineraryId: FIRST, ...contact, ...money });
      // This first request completes unhindered, which makes the one sent by the test the second.
      await send();
      return { path: 'mobile/forex', send };
    },
  ],
])('after %s, %s is asked about the same trip, whichever is selected by then', async (_, next, prepare) => {
  await itineraries.selectItinerary(FIRST);
  const { path, send } = await prepare();
  // `prepare` may already have sent to this path, as the forex case does. Counting from here makes
  // the wait below end on the new request and not on the old one.
  const { length } = requestsTo(path);
  const release = sandbox.holdAnswer(path);
  const sent = send();
  await until(() => requestsTo(path).length > length);
  // The selection moves on while the answer is held, so a follow-up that read the selected trip
  // only now would ask about `SECOND`.
  await itineraries.selectItinerary(SECOND);
  release();
  await sent;
  expect(requestsTo(next).at(-1)?.query).toEqual({ itineraryId: FIRST });
});

describe.each(TRIP_STORES)('$name', ({ path, read, load, second = SECOND }) => {
  async function open(itineraryId: string) {
    const selected = await itineraries.selectItinerary(itineraryId);
    // An overtaken selection resolves to the other trip's id and must not load anything, since
    // `load` reads whichever trip is selected.
    if (!load || selected !== itineraryId) return;
    await wait();
    load();
  }

  async function showInPeace(itineraryId: string) {
    forgetEverything();
    await open(itineraryId);
    // Everything was forgotten just before, so the first request on this path is the one for this
    // trip. The wait after it gives the store time to take the answer in.
    await until(() => requestsTo(path)[0]?.status === 200);
    await wait();
    return read();
  }

  it.each([
    ['in their order', [0, 1]],
    ['the other way round', [1, 0]],
  ])('never shows one trip under the other when answers come %s', async (_, order) => {
    const shown: Record<string, unknown> = {
      [FIRST]: await showInPeace(FIRST),
      [second]: await showInPeace(second),
    };
    expect(shown[FIRST]).not.toEqual(shown[second]);
    forgetEverything();

    // What the store shows after a reset is allowed under either trip, as nothing has loaded yet.
    const empty = read();
    const wrong: unknown[] = [];
    // Runs again whenever something it has read changes, so it also catches a wrong value that
    // shows only briefly. Mismatches are collected because MobX catches what a reaction throws,
    // and a failed `expect` in here wouldn't fail the test.
    const stop = autorun(() => {
      const trip = itineraries.selectedItineraryId;
      const value = read();
      if (!isDeepEqual(value, empty) && !isDeepEqual(value, shown[trip])) wrong.push({ trip, value });
    });
    const releases = [sandbox.holdAnswer(path), sandbox.holdAnswer(path)];
    void open(FIRST);
    // The first request must be out before the second trip is opened, so that `releases[0]` goes
    // with `FIRST` and `releases[1]` with the other. The order `[1, 0]` then lets the overtaken
    // answer arrive last.
    await until(() => requestsTo(path).length === 1);
    void open(second);
    await until(() => requestsTo(path).length === 2);
    for (const index of order) {
      releases[index]?.();
      await wait();
    }

    await when(() => isDeepEqual(read(), shown[second]));
    stop();
    expect(itineraries.selectedItineraryId).toBe(second);
    expect(wrong).toEqual([]);
  });
});
