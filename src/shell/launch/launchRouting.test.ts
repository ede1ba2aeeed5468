import type { NavigationAction } from '@react-navigation/native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { ensureSession, guestLogin } from '#/foundation/session/guestSession';
import { onSessionForgotten } from '#/foundation/session/logout';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import * as credentials from '#/platform/storage/credentials';
import { clearCredential } from '#/platform/storage/credentials';
import * as storage from '#/platform/storage/storage';
import { removeItem, writeItem } from '#/platform/storage/storage';
import { emptyStores } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { launchRouting, PRE_TRIP_INTRO_ITEM } from './launchRouting';

const { yourBookingsStore, welcomeStateStore, appOverlayStore, itineraries, userStore } = rootStore;
const { people, trips } = sandbox.world;

const answeredQuestions = { seenMaritalStatus: true, seenTravelCountryPicker: true };

interface OpenRoute {
  name: string;
  params?: object;
  state?: { routes: { name: string }[] };
}

/** The stack that the launch leaves. */
let opened: OpenRoute[] = [];

/**
 * Replaced by each `launch`. Tests that call `launchRouting` themselves don't depend on it.
 */
let onOpened = () => {};

const dispatch = (action: NavigationAction) => {
  // Takes for granted that the launch replaces the whole stack, as only such an action carries a
  // list of routes.
  opened = (action.payload as { routes: OpenRoute[] }).routes;
  onOpened();
};

/** Starts the launch, and resolves when the first screen is chosen. */
async function launch() {
  // The promise's function runs at once, so `onOpened` is set before the launch can dispatch
  // anything.
  const isOpen = new Promise<void>((resolve) => (onOpened = resolve));
  // Not awaited, as only the first screen matters here. Tests that expect an error call
  // `launchRouting` directly and await it.
  void launchRouting();
  await isOpen;
}

/** Somebody who has used the app before: it remembers who they are and which trips they have. */
async function signInAs(name: 'arjun' | 'rohan' | 'kabir' | 'nisha' | 'tara' | 'dev' | 'isha' | 'meera') {
  await registerTokenV2(people[name].token);
  // Written straight into the store, so that the trips are known before the launch without a
  // request. Only trips that aren't completed are put there.
  yourBookingsStore._upcomingItineraries = trips.listFor(people[name]).UNCOMPLETED;
  welcomeStateStore.welcomeState = people[name].welcomeState;
}

const wasAskedFor = (path: string) => sandbox.requests.some((request) => request.path === path);

beforeAll(() => {
  updateStoreService(rootStore);
  // Registers the emptying of the stores for when a session is forgotten. The test of a logout
  // that was cut off looks at the stores afterwards.
  onSessionForgotten(emptyStores);
  updateNavigationService({ current: { dispatch, navigate: jest.fn(), goBack: jest.fn() } });
});

beforeEach(async () => {
  opened = [];
  sandbox.reset();
  [yourBookingsStore, welcomeStateStore, itineraries, userStore].forEach((store) => store.reset());
  // Several tests read which stories are open, so those of an earlier test must be closed.
  appOverlayStore.onWelcomeStoriesModalClose();
  await clearCredential();
  await removeItem(PRE_TRIP_INTRO_ITEM);
});

describe('without a booked trip', () => {
  it('introduces itself to a first-time visitor', async () => {
    await launch();
    expect(opened).toEqual([{ name: 'PreTripIntro' }]);
    expect(appOverlayStore.welcomeStoriesModalOpenType).toBe('');
  });

  it('shows stories to a guest who knows the introduction', async () => {
    await guestLogin();
    await writeItem(PRE_TRIP_INTRO_ITEM, 'true');
    await launch();
    expect(opened).toEqual([{ name: 'PreTripHomeTabs', params: { launchSource: 'PRETRIP_WELCOME_FLOW' } }]);
    expect(appOverlayStore.welcomeStoriesModalOpenType).toBe('CAMPAIGN');
  });

  it('shows stories to a user who hasn’t answered the first questions', async () => {
    await signInAs('arjun');
    await launch();
    expect(opened).toEqual([{ name: 'PreTripHomeTabs' }]);
    expect(appOverlayStore.welcomeStoriesModalOpenType).toBe('CAMPAIGN');
  });

  it.each([
    ['has answered the first questions', answeredQuestions],
    ['has skipped them', { skippedAt: 'TravelCountryPicker' }],
  ])('opens the explore tab for a guest who %s', async (_, welcomeState) => {
    // The item for the introduction isn't written here, so the welcome state alone has to keep the
    // introduction away.
    welcomeStateStore.welcomeState = welcomeState;
    await launch();
    expect(opened).toMatchObject([{ name: 'PreTripHomeTabs', state: { routes: [{ name: 'ExploreTab' }] } }]);
    expect(appOverlayStore.welcomeStoriesModalOpenType).toBe('');
  });

  it('finishes a logout that the end of the app has cut off', async () => {
    await signInAs('meera');
    await Promise.all([userStore.getUserDisplayDetails(), itineraries.selectItinerary('meera-europe')]);
    // Only the credential goes while the stores stay full, which is how things stand when the app
    // ends halfway through a logout.
    await clearCredential();
    await launch();
    expect(opened).toEqual([{ name: 'PreTripIntro' }]);
    expect(itineraries.selectedItineraryId).toBe('');
    expect(userStore.userDisplayDetails).toEqual({});
  });

  it('takes nothing from a traveller whose session can’t be read yet, and no guest’s takes its place', async () => {
    await signInAs('meera');
    await Promise.all([userStore.getUserDisplayDetails(), itineraries.selectItinerary('meera-europe')]);
    // A credential that can't be read is not the same as none: the session may still be there.
    // Compare the test above, where it is really gone and the stores are emptied.
    const read = jest.spyOn(credentials, 'readCredential').mockRejectedValue(new Error('Busy'));
    await expect(launchRouting()).rejects.toThrow('Busy');
    await expect(ensureSession()).rejects.toThrow('Busy');
    read.mockRestore();
    // The launch rejects, but has opened a screen all the same, so the traveller isn't left on the
    // splash picture.
    expect(opened).toMatchObject([{ name: 'PreTripHomeTabs' }]);
    expect(itineraries.selectedItineraryId).toBe('meera-europe');
    expect(userStore.userDisplayDetails.userId).toBeTruthy();
    // A guest session would have taken the place of the traveller's own.
    expect(wasAskedFor('authentication/guestsession')).toBe(false);
  });

  it('opens the explore tab when only past trips are left', async () => {
    await signInAs('rohan');
    await launch();
    expect(opened).toMatchObject([{ name: 'PreTripHomeTabs', state: { routes: [{ name: 'ExploreTab' }] } }]);
  });

  it('opens the explore tab, and says so, when it can’t tell what the visitor has seen', async () => {
    // Every read from the storage fails until the mock is restored, whichever item is asked for.
    jest.spyOn(storage, 'readItem').mockRejectedValue(new Error('The storage is locked'));
    await expect(launchRouting()).rejects.toThrow('locked');
    jest.mocked(storage.readItem).mockRestore();
    expect(opened).toMatchObject([{ name: 'PreTripHomeTabs', state: { routes: [{ name: 'ExploreTab' }] } }]);
  });
});

describe('with a booked trip', () => {
  it.each([
    ['nisha', 'BookedItineraryTabs'],
    ['kabir', 'BookedItineraryTabs'],
    ['tara', 'BookedItineraryTabs'],
    ['meera', 'BookedItineraryTabs'],
  ] as const)('opens %s’s trip', async (name, route) => {
    await signInAs(name);
    await launch();
    // An exact comparison: params or a nested state on the route would fail it.
    expect(opened).toEqual([{ name: route }]);
    // With nothing selected beforehand, the first trip in the person's list is taken.
    expect(itineraries.selectedItineraryId).toBe(trips.of(people[name])[0]?.itineraryId);
  });

  it.each(['dev', 'isha'] as const)('asks nothing about %s’s stay in a hotel', async (name) => {
    await signInAs(name);
    await launch();
    expect(opened).toEqual([{ name: 'BookedItineraryTabs' }]);
    // The tabs alone don't prove this, since a question could be asked without changing the route.
    // The list of requests does.
    expect(wasAskedFor('feedback/userState')).toBe(false);
  });

  it('prefers the trip that was selected last', async () => {
    await signInAs('meera');
    await itineraries.selectItinerary('meera-bangkok');
    await launch();
    // Without a selection, meera's launch ends on BookedItineraryTabs, as tested above. The
    // different route shows that the selection was heeded.
    expect(opened).toMatchObject([{ name: 'PostBookingIntro' }]);
  });
});
