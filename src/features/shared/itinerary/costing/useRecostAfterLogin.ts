import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

/**
 * Returns to the screen that uses this hook and costs the itinerary there. A guest signs in on the way. `onCosted`
 * runs once there is a price; a failure has been reported by the costing.
 */
export function useRecostAfterLogin() {
  const navigation = useNavigation<Navigation>();
  const { name } = useRoute();
  const [{ campaignItineraryDetails }, { getItineraryCost }] = useItineraryContext();

  return async function recost(onCosted?: () => void) {
    async function comeBackAndCost() {
      navigation.dispatch(CommonActions.navigate(name, undefined, { merge: true }));
      await getItineraryCost().then(onCosted, () => undefined);
    }
    if (await isLoggedIn()) return comeBackAndCost();

    navigation.navigate(SCREEN_APP_LOGIN, {
      regionCode: campaignItineraryDetails?.campaignItinerary.itinerary.regionCode,
      selectPreferredLanguage: true,
      passThrough: { callback: () => void comeBackAndCost() },
    });
  };
}
