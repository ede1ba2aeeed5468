/*
 * Lets the traveller choose cities for a planned trip and then has the itinerary created. The
 * choices live in the planner store: each change is written there and followed by a request for
 * fresh city proposals, which return through the store and redraw this observer. Trying to exceed
 * the limit opens a sheet instead, from which the traveller can cancel or build with the cities
 * already chosen. A successful creation leads to the itinerary screen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import type { CitySelectionChange } from '#/features/shared/planner/cities/CitySelection';
import { PdgCityContent } from '#/features/shared/planner/cities/PdgCityContent';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_CITIES_SECECTED, EVENT_PDG_ITINERARY_CLICKED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';

import { getRequestedCosting } from './getRequestedCosting';
import { loadTopCities } from './loadTopCities';
import { MaxCityAlertModal } from './MaxCityAlertModal';
import { useSignedInAction } from './useSignedInAction';

/**
 * Given to both the picker and the sheet, so that the message names the limit that is in force.
 */
const MAX_CITIES = 8;

export const PdgCityScreen = observer(function PdgCityScreen({ navigation, route }: ScreenProps) {
  const { pdgStore } = rootStore;
  const { cities: proposal, selectedValue } = pdgStore;
  // Also after a tab has led here past the other steps, whose answers may be new.
  const { isLoading, reload } = useLoad(loadTopCities, []);
  const [isLimitShown, setIsLimitShown] = useState(false);

  const [create, isCreating] = useSignedInAction({ navigation, route }, async () => {
    const reply = await pdgStore.createPdgItinerary({
      ...pdgStore.selectedValue,
      new_activities: null,
      cityActivityMap: [],
    });
    // The reply may arrive while another screen is on top. Waiting for focus keeps the toast or
    // the navigation from appearing over it.
    await untilFocused(navigation);
    if (!reply?.data) return toastBottom('Something went wrong!');

    const { itineraryId } = reply.data;
    if (itineraryId)
      navigateTo(SCREEN_ITINERARY, {
        itineraryId,
        costingConfig: getRequestedCosting(),
        itinerarySource: 'pdg',
      });
  });

  function build() {
    // This handler also serves the sheet's proceed button, so the sheet has to go first. When it
    // was not open, this changes nothing.
    setIsLimitShown(false);
    void create();
    recordEvent(EVENT_PDG_ITINERARY_CLICKED.name);
  }

  function changeCities({ cities, allCityKeys, maxSelect }: CitySelectionChange) {
    // Returns before the store is touched, so the choice made up to now stays as it was.
    if (maxSelect) return setIsLimitShown(true);

    // Read before the store is written: the request carries the answers as they stood, with only
    // `cities` replaced by the new keys.
    const before = pdgStore.selectedValue;
    pdgStore.setSelectedValue({ allCityKeys, cities });
    void pdgStore.getRegionTopCities({ ...before, cities: allCityKeys });
    recordEvent(EVENT_CITIES_SECECTED.name, { cities: Object.values(cities).map(({ name }) => name) });
  }

  // The loading state and the retry are offered only while there is no proposal. A later reload or
  // failure therefore leaves the cities on screen.
  return (
    <>
      <PdgCityContent
        cities={proposal?.options}
        remainingMinDays={proposal?.remainingMinDays}
        remainingMaxDays={proposal?.remainingMaxDays}
        selectedValue={selectedValue}
        maxSelectionCount={MAX_CITIES}
        loading={isLoading && !proposal}
        onRetry={proposal ? undefined : reload}
        ctaLoading={isCreating}
        onSelect={changeCities}
        createItinerary={build}
      />
      <MaxCityAlertModal
        visible={isLimitShown}
        limit={MAX_CITIES}
        onClose={() => setIsLimitShown(false)}
        onProceed={build}
      />
    </>
  );
});
