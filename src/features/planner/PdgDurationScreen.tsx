/*
 * Lets the traveller pick how many days the trip takes. The choices come from the region details
 * that the month step loaded into the shared store, and the pick goes back into that store before
 * the travellers step opens.
 */
import { observer } from 'mobx-react-lite';

import { PdgDurationContent } from '#/features/shared/planner/PdgDurationContent';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_PDG_DAYS_SELECTED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PDG_Pax } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { PdgDuration } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';

export const PdgDurationScreen = observer(function PdgDurationScreen({ navigation }: ScreenProps) {
  const { pdgStore } = rootStore;

  // Only the two bounds are stored and recorded; other fields of the pressed duration are left
  // behind.
  function choose({ minDays, maxDays }: PdgDuration) {
    pdgStore.setSelectedValue({ minDays, maxDays });
    navigation.navigate(SCREEN_PDG_Pax);
    recordEvent(EVENT_PDG_DAYS_SELECTED.name, { maxDays, minDays });
  }

  return (
    <PdgDurationContent
      durations={pdgStore.regionDetails?.durationInfo}
      selectedValue={pdgStore.selectedValue}
      onSelect={choose}
    />
  );
});
