/*
 * Registers the root store, then compares the registry's keys with a written-out list. Comparing
 * arrays makes position count as well as presence, so a store that is added, dropped or moved in
 * `rootStore` fails here until the list follows.
 */
import { storeRegistry, updateStoreService } from '#/foundation/navigation/storeRegistry';

import { rootStore } from './rootStore';

it('fills the registry with all stores, in the order in which a logout resets them', () => {
  updateStoreService(rootStore);

  // `Object.keys` gives names such as these in the order they were added, so the list stands for
  // the order of registration.
  expect(Object.keys(storeRegistry)).toEqual([
    'userStore',
    'yourBookingsStore',
    'appState',
    'itineraries',
    'weatherStore',
    'packingChecklistStore',
    'voucherStore',
    'phrasesStore',
    'infoStore',
    'emergencyContactsStore',
    'passportDetailsStore',
    'visaStore',
    'placesStore',
    'supportStore',
    'messageDraftStore',
    'tripFeedStore',
    'packagesStore',
    'forexStore',
    'deviceDetailsStore',
    'feedbackPrompt',
    'chatDetailsStore',
    'journalStore',
    'journalDraftStore',
    'userFlowTransitionStore',
    'soFeedbackStore',
    'travelProfileStore',
    'welcomeStateStore',
    'leadSourceStore',
    'deviceLocaleStore',
    'otaHotelStore',
    'citiesStore',
    'airlinesStore',
    'loyaltyCoinsStore',
    'wishListStore',
    'toastMessageStore',
    'couponAppliedStore',
    'storiesStore',
    'gamesStore',
    'notificationStore',
    'appOverlayStore',
    'itineraryGameStore',
    'pdgStore',
  ]);
});
