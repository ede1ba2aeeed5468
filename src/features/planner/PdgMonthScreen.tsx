/*
 * Loads the details of the chosen region into the shared store and offers the first months of its
 * weather information. Picking one stores it and opens the departure date step; leaving the step
 * backwards empties the answers.
 */
import { observer } from 'mobx-react-lite';

import { PdgMonthContent } from '#/features/shared/planner/PdgMonthContent';
import { useOnRemoved } from '#/features/shared/planner/useOnRemoved';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PDG_MONTH_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PDG_DEPARTURE_DATE, SCREEN_REQUEST_CALLBACK } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import type { PdgMonth } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';

/**
 * If the list starts with June, February is the last month shown.
 */
const MONTHS_ON_OFFER = 9;

export const PdgMonthScreen = observer(function PdgMonthScreen({ navigation }: ScreenProps) {
  const { pdgStore } = rootStore;
  const { regionDetails, regionName, selectedValue } = pdgStore;
  const { region } = selectedValue;
  // An empty region means that the store has no destination yet: nothing is requested, and the
  // content below shows as loading. Setting the region starts the load.
  const { isLoading, reload } = useLoad(() => pdgStore.getRegionDetails({ regionCode: region }), [region], {
    enabled: region !== '',
  });

  useOnRemoved(() => pdgStore.reset());

  function choose({ month }: PdgMonth) {
    // Case is ignored, so a stored JUNE and a pressed June are the same month and the date
    // survives. Another month empties the date, which locks the later tabs in PdgScreen until a
    // new one is picked.
    const isAnother = month.toUpperCase() !== selectedValue.preferredMonth?.toUpperCase();
    if (isAnother) pdgStore.updateCostingConfig({ departureDate: '' });
    pdgStore.setSelectedValue({ preferredMonth: month });
    navigation.navigate(SCREEN_PDG_DEPARTURE_DATE);
    recordEvent(EVENT_PDG_MONTH_SELECTED.name, { month });
  }

  return (
    <PdgMonthContent
      months={readRecords(regionDetails?.weatherInfo).slice(0, MONTHS_ON_OFFER)}
      visaProcessingDays={regionDetails?.visaProcessingDays}
      regionName={regionName}
      selectedValue={selectedValue.preferredMonth}
      loading={isLoading || region === ''}
      onRetry={regionDetails ? undefined : reload}
      requestCallback={() => navigation.navigate(SCREEN_REQUEST_CALLBACK)}
      onSelect={choose}
    />
  );
});
