/*
 * Mounts whole screens through screenSample, without wrapping them in sample data of their own
 * where they read it from the app's stores. The trip intensity screen needs its options requested
 * first, and the promo screen needs a URL in its params.
 */
import { useEffect } from 'react';

import { screenSample } from '#/catalogue/screenSample';
import type { SampleGroup, Samples } from '#/catalogue/stories';
import { PromoScreen } from '#/features/explore/promo/PromoScreen';
import { buildSettings } from '#/platform/buildSettings';
import { UltimateMenuScreen } from '#/shell/menu/UltimateMenuScreen';
import { TripIntensityScreen } from '#/shell/onboarding/preferences/TripIntensityScreen';
import { EditTravellerProfileScreen } from '#/shell/profile/EditTravellerProfileScreen';
import { TravellerProfileScreen } from '#/shell/profile/TravellerProfileScreen';
import { rootStore } from '#/stores/rootStore';

// The menu and the profile are those of whoever is signed in.
const Menu = screenSample({ UltimateMenu: { component: UltimateMenuScreen } });

/**
 * The names share one component and pass no user, so any difference between them has to come from
 * the state of the app.
 */
export const menuSamples: Samples = {
  'Ultimate Menu Logged in': Menu,
  'Ultimate Menu Sign up skipped': Menu,
  'Ultimate Menu On trip app': Menu,
};

export const travellerProfileSamples: SampleGroup = {
  TravellerProfileScreen: {
    'Traveller Profile Details': screenSample({ TravellerProfile: { component: TravellerProfileScreen } }),
  },
  EditTravellerProfileScreen: {
    'Edit Traveller Profile Details': screenSample({
      EditTravellerProfile: { component: EditTravellerProfileScreen },
    }),
  },
};

const TripIntensity = screenSample({ TripIntensity: { component: TripIntensityScreen } });

/** In the app an earlier question has loaded the answers to choose from. */
function TripIntensityWithChoices() {
  // The effect asks for the options on mount. The void operator drops the call's result, because
  // React takes whatever an effect returns for its cleanup.
  useEffect(() => void rootStore.travelProfileStore.loadTravelProfileOptions(), []);
  return <TripIntensity />;
}

export const tripIntensitySamples: Samples = { 'Trip Intensity': TripIntensityWithChoices };

/**
 * The path is appended without a slash, so sandboxOrigin has to end in one.
 */
export const promoSamples: Samples = {
  'Promo Landing': screenSample(
    { Promo: { component: PromoScreen } },
    { Promo: { promoData: `${buildSettings.sandboxOrigin}promotions/monsoon.json` } },
  ),
};
