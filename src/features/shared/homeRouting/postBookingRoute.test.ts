/*
 * Runs `postBookingRoute` against a sandboxed back end and checks which screen it opens for a
 * booked trip. `open` alters one of Meera's trips in the sandbox, selects it and asks for its
 * route, while the replaced navigation service records the outcome in `opened`. The cases follow
 * the order of the route's decisions: introduction, account owner, feedback question, home. The
 * stores and `opened` are shared by the tests, so they are cleared before each one, whereas the
 * session is registered once.
 */
import type { NavigationAction } from '@react-navigation/native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import * as push from '#/platform/push/push';
import type { FeedbackType } from '#/stores/records/TripOwner';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { postBookingRoute } from './postBookingRoute';

interface OpenRoute {
  name: string;
  params?: Record<string, unknown>;
}

/**
 * The first route of the last reset, or undefined as long as nothing was opened.
 */
let opened: OpenRoute | undefined;

/**
 * Takes the place of the real navigator. A reset action carries its new screens in
 * `payload.routes`, and the first of them is the one that the tests compare.
 */
const dispatch = (action: NavigationAction) => {
  [opened] = (action.payload as { routes: OpenRoute[] }).routes;
};

/** Opens a trip of Meera's, changed as a case needs it. */
async function open(itineraryId: string, change: object = {}) {
  const { world } = sandbox;
  const trip = world.trips.of(world.people.meera).find((one) => one.itineraryId === itineraryId)!;
  // The change has to be made before the trip is selected, because selecting is what loads it into
  // the store. The selection is awaited, so that the route finds the trip there and needn't wait
  // for it.
  Object.assign(trip, change);
  await rootStore.itineraries.selectItinerary(itineraryId);
  await postBookingRoute(itineraryId);
  return opened;
}

beforeAll(async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { dispatch, navigate: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

// Clearing `opened` makes a test fail when nothing opens, instead of passing with the route of the
// test before. A trip or a status left in the stores could likewise lead the route past the step
// that is tested.
beforeEach(() => {
  opened = undefined;
  sandbox.reset();
  rootStore.itineraries.reset();
  rootStore.userFlowTransitionStore.reset();
});

describe('the introduction', () => {
  it('comes first, and counts the days', async () => {
    // The empty object lets a route that never opened fail at the check of its name, not while it
    // is taken apart.
    const { name, params } = (await open('meera-bangkok')) ?? {};
    expect(name).toBe('PostBookingIntro');
    expect(params?.introData).toContainEqual(
      expect.objectContaining({ description: 'Only 19 days until the best holiday ever!' }),
    );
  });

  // Days are counted in full: a start 12 days on leaves 11 and a part, which shows as 11. With a
  // start 1 day on, the count is 0, below the 2 from which a number is shown, so the welcome text
  // takes its place.
  it.each([
    ['fail', 12, 'You are 11 days away from the best holiday ever!'],
    ['malformed', 1, 'Welcome to the best holiday ever!'],
  ] as const)('is the app’s own when the server’s %ss', async (answer, startsIn, description) => {
    sandbox.nextAnswer('so-feedback/json/postBookingIntro.json', answer);
    const route = await open('meera-bangkok', { startsIn });
    expect(route?.params?.introData).toContainEqual(
      expect.objectContaining({ title: 'It’s vacay time! Let the fun begin!', description }),
    );
  });

  // This trip's introduction counts as seen, but not that of its account owner, so the second step
  // of the route is reached.
  it('is followed by that of the account owner', async () => {
    expect(await open('meera-alps')).toMatchObject({
      name: 'AgentInfo',
      params: {
        itineraryId: 'meera-alps',
        ownerName: expect.any(String),
        pocCardData: [{ title: 'Visa' }, { title: 'Vouchers' }, { title: 'Changes' }],
      },
    });
  });

  // Without an owner there is nobody to introduce, and `prepareAccountOwnerIntro` hands over to
  // the home. The trip is selected before the failure is set up, so only what the route itself
  // requests comes after it.
  it('of an account owner nobody knows gives way to the trip', async () => {
    await rootStore.itineraries.selectItinerary('meera-alps');
    sandbox.nextAnswer('feedback', 'fail');
    await postBookingRoute('meera-alps');
    expect(opened).toEqual({ name: 'BookedItineraryTabs' });
  });
});

describe('the next question about the people who look after a trip', () => {
  const all: FeedbackType[] = ['SALES_OWNER', 'POST_BOOKING_SUPPORT', 'ON_TRIP_SUPPORT', 'VISA_OWNER'];
  const allBut = (type: FeedbackType) => all.filter((other) => other !== type);
  // Every visa step has to be listed as granted here, since the cases below start from a trip with
  // no steps at all.
  const granted = { visaSteps: { 1: 'GRANTED', 2: 'GRANTED', 3: 'GRANTED', 4: 'GRANTED' } };

  // The rows pass or miss one condition of `nextQuestion` at a time. A trip that ended 70 days ago
  // is over for more than a month, which rules out even the open question about the sales owner.
  // Support before the trip is rated with at most 3 full days left, so a start in 3 days qualifies
  // and one in 9 doesn't. It also takes more than 4 days between booking and start: booked 1 day
  // ago with 3 to go is too short.
  it.each([
    ['nothing was ever asked', { feedbacks: undefined }, undefined],
    ['the sales owner wasn’t rated', { feedbacks: [], startsIn: 90 }, 'SALES_OWNER'],
    ['the trip ended long ago', { feedbacks: [], startsIn: -70 }, undefined],
    ['the trip is about to start', { feedbacks: ['SALES_OWNER'], startsIn: 3 }, 'POST_BOOKING_SUPPORT'],
    ['it starts later', { feedbacks: ['SALES_OWNER'], startsIn: 9 }, undefined],
    [
      'it was booked at the last minute',
      { feedbacks: ['SALES_OWNER'], startsIn: 3, bookedDaysAgo: 1 },
      undefined,
    ],
    ['it is over', { feedbacks: allBut('ON_TRIP_SUPPORT'), startsIn: -12 }, 'ON_TRIP_SUPPORT'],
    ['the visa is there', { feedbacks: allBut('VISA_OWNER'), startsIn: 12, ...granted }, 'VISA_OWNER'],
    ['the visa isn’t there yet', { feedbacks: allBut('VISA_OWNER'), startsIn: 12 }, undefined],
  ])('when %s', async (_, change, fbType) => {
    // The empty `visaSteps` come first, so that a case with granted steps overrides them.
    expect(await open('meera-maldives', { visaSteps: {}, ...change })).toEqual(
      fbType ? { name: 'AgentFeedback', params: { fbType } } : { name: 'BookedItineraryTabs' },
    );
  });
});

describe('the trip’s home', () => {
  // The session is still valid here. Had it ended, the route would open nothing, because the login
  // would be on the screen already.
  it('opens when the back end can’t tell what the traveller has seen', async () => {
    sandbox.nextAnswer('feedback/userState', 'fail');
    expect(await open('meera-bangkok')).toEqual({ name: 'BookedItineraryTabs' });
  });

  // The reply is held until the home is open, so the route has to go on without it. The longer
  // limit leaves room for that wait.
  it('opens without a reply that takes too long, and stays when it comes', async () => {
    const answer = sandbox.holdAnswer('feedback/userState');
    expect(await open('meera-alps')).toEqual({ name: 'BookedItineraryTabs' });

    answer();
    // Another request is awaited to give the late reply time to arrive. It must neither replace
    // the open screen nor mark the introduction as seen.
    await rootStore.yourBookingsStore.getUpcomingItineraries();
    expect(opened).toEqual({ name: 'BookedItineraryTabs' });
    expect(rootStore.userFlowTransitionStore.seenPostBookingIntro).toBe(false);
  }, 30_000);

  // The selection is deliberately not awaited, as it can't end before `answer` is called. The
  // route gives up on it after 8 seconds, which is more than Jest's default limit of 5.
  it('opens without a trip that takes too long, which is selected when it comes', async () => {
    const answer = sandbox.holdAnswer('mobile/itineraryDetails');
    const selection = rootStore.itineraries.selectItinerary('meera-bangkok');
    await postBookingRoute('meera-bangkok');
    expect(opened).toEqual({ name: 'BookedItineraryTabs' });
    expect(rootStore.itineraries.selectedItineraryId).toBe('');

    answer();
    await selection;
    expect(rootStore.itineraries.selectedItineraryId).toBe('meera-bangkok');
  }, 30_000);

  // Each mocked answer serves a single call. This works only with a trip that goes straight to the
  // home, since `loadHomeAhead` would otherwise ask first and use the answer up. A rejection
  // counts as permitted, so a phone that can't tell still gets the home.
  it('is kept from those who don’t permit notifications, but not by a phone that can’t tell', async () => {
    const isPermitted = jest.spyOn(push, 'isPermitted').mockResolvedValueOnce(false);
    expect(await open('meera-goa')).toEqual({ name: 'ForceNotification' });
    isPermitted.mockRejectedValueOnce(new Error('No answer'));
    expect(await open('meera-goa')).toEqual({ name: 'BookedItineraryTabs' });
  });
});
