/*
 * Makes the navigation resets to the bookings and to the saved itineraries.
 */
import { CommonActions } from '@react-navigation/native';

import {
  SCREEN_EXPLORE_TAB,
  SCREEN_PRETRIP_HOME_TABS,
  SCREEN_SAVED_ITINERARIES,
  SCREEN_YOUR_BOOKINGS,
} from '#/foundation/constants/routeNames';
import { resetTo } from '#/foundation/navigation/resetActions';

export const resetToYourBookings = () => resetTo(SCREEN_YOUR_BOOKINGS);

/** Going back from the saved itineraries leads to the explore tab. */
export function resetToSavedItineraries() {
  // The nested state makes the tabs open on explore. They are the first route, and index 1 below
  // shows the second, so they lie underneath for going back.
  const tabs = { name: SCREEN_PRETRIP_HOME_TABS, state: { routes: [{ name: SCREEN_EXPLORE_TAB }] } };
  return CommonActions.reset({ index: 1, routes: [tabs, { name: SCREEN_SAVED_ITINERARIES }] });
}
