/*
 * Chooses how to fill the itinerary's state from the route parameters: recost, create, fetch a
 * saved itinerary or fetch a package. The first parameter found in that order decides, and the
 * others are then passed over. A guest who asks for a saved itinerary produces the outcome 'needs
 * login', which opens the login screen with a callback that returns here and loads again.
 */
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_APP_LOGIN, SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

import type { ItineraryParams } from './ItineraryParams';

/**
 * Loads the itinerary that the parameters name into the itinerary's state. A guest who asks for a saved one
 * signs in first.
 */
export function useOpenItinerary(navigation: Navigation, params: ItineraryParams) {
  const { costingConfig, dubaiCostingInfo, itineraryId, slug, itinerarySource } = params;
  const [, actions] = useItineraryContext();

  async function open(): Promise<'needs login' | void> {
    // Does not end the function: the product type is set first, and then one of the cases below
    // runs.
    if (itinerarySource) actions.setProdType({ source: getProdTypeFromItinerarySource(itinerarySource) });

    // Comes before the test for `itineraryId`, so parameters with both a config and an id recost
    // the itinerary instead of just fetching it.
    if (costingConfig) {
      return actions.updateItineraryCost({
        itineraryId,
        request: { flightsBookedByUserAlready: false, costingType: 'RECOST', costingConfig, itineraryId },
        updateCostingConfig: true,
      });
    }
    if (dubaiCostingInfo) return actions.createDubaiItinerary(dubaiCostingInfo);
    if (itineraryId)
      return (await isLoggedIn()) ? actions.getItineraryDetails({ itineraryId }) : 'needs login';
    if (slug) return actions.getCampaignItinerary({ slug });
  }

  const { data, isLoading, reload } = useLoad(open, [], {
    // `login` is declared further down, but this runs only after the load has settled, when it has
    // been assigned.
    onSuccess: (outcome) => outcome && navigation.navigate(SCREEN_APP_LOGIN, login),
  });

  // Returns to the itinerary and runs `open` again, so the login check is repeated rather than
  // assumed to have passed.
  function comeBack() {
    navigation.navigate(SCREEN_ITINERARY);
    void reload();
  }
  const login = { selectPreferredLanguage: true, passThrough: { callback: comeBack } };

  // `login` is handed out only while the last outcome was 'needs login', so the caller can tell a
  // guest from an itinerary that has loaded.
  return { isLoading, reload, login: data === 'needs login' ? login : undefined };
}
