import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import type { StayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { toStayWizardParams } from '#/features/shared/hotels/booking/toStayWizardParams';
import { SCREEN_APP_LOGIN, SCREEN_GCM, SCREEN_MALDIVES_DETAIL } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

/** The functions that get a price for the chosen dates and rooms. */
export function useResortStay(navigation: Navigation) {
  const [{ itineraryDetail, costingConfig, isLoading, couponApplying }, actions] = useMaldivesContext();

  const comeBack = () => navigation.navigate(SCREEN_MALDIVES_DETAIL, {}, { merge: true });

  function resumeAfterLogin() {
    comeBack();
    void actions.getCostedItinerary();
  }

  async function checkAvailability() {
    if (await isLoggedIn()) return actions.getCostedItinerary();
    if (!navigation.isFocused()) return;
    navigation.navigate(SCREEN_APP_LOGIN, {
      regionCode: 'mle',
      selectPreferredLanguage: true,
      passThrough: { callback: resumeAfterLogin },
    });
  }

  function cost(wanted: StayConfig) {
    comeBack();
    if (itineraryDetail) return void actions.updateItineraryCost(wanted);
    actions.updateCostingConfig(wanted);
    void checkAvailability();
  }

  function openWizard() {
    if (!isLoading && !couponApplying)
      navigation.navigate(SCREEN_GCM, toStayWizardParams(costingConfig, cost));
  }

  return { checkAvailability, openWizard };
}
