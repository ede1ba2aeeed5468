/*
 * Offers the activities of Dubai and opens the itinerary screen with everything needed to create
 * the trip. Picks are kept in the planner store, so they outlast this screen. Unlike the city
 * step, it sends no creation request: it gathers the stored answers and the costing into route
 * parameters.
 */
import { observer } from 'mobx-react-lite';

import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PDG_ITINERARY_CLICKED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';

import { getRequestedCosting } from './getRequestedCosting';
import { PdgActivityContent } from './PdgActivityContent';
import { DUBAI } from './specialRegions';
import { useSignedInAction } from './useSignedInAction';

export const PdgDubaiActivitiesScreen = observer(function PdgDubaiActivitiesScreen({
  navigation,
  route,
}: ScreenProps) {
  const { pdgStore } = rootStore;
  const { dubaiActivities } = pdgStore;
  // Loads only when the store has no activities yet, whether the list is undefined or empty.
  const { isLoading, reload } = useLoad(() => pdgStore.getDubaiActivities(), [], {
    enabled: !dubaiActivities?.length,
  });

  // The itinerary's screen makes the itinerary itself, from `dubaiCostingInfo`.
  const [openItinerary] = useSignedInAction({ navigation, route }, async () => {
    // `prodType` comes after the spread, so it replaces any value that the lead source brings.
    const leadSource = { ...(await getLeadSource()), prodType: 'pdg' };
    // Read after the wait for the lead source, so it holds the answers as they are when the
    // itinerary opens.
    const { attractionIds, maxDays, minDays, preferredMonth, region } = pdgStore.selectedValue;
    const costingConfig = getRequestedCosting();
    recordEvent(EVENT_PDG_ITINERARY_CLICKED.name);
    // The trip type repeats the travel type of the costing, which keeps the two halves of the
    // parameters in agreement. Dubai is the only city sent.
    navigateTo(SCREEN_ITINERARY, {
      dubaiCostingInfo: {
        costingData: { costingConfig, leadSource, flightsBookedByUserAlready: false },
        creationData: {
          attractionIds,
          cities: [DUBAI.cityId],
          maxDays,
          minDays,
          preferredMonth,
          region,
          tripType: costingConfig.travelType,
        },
      },
      itinerarySource: 'pdg',
    });
  });

  // No picks yet means an empty array, as the content needs a list to work on. The retry depends
  // on whether a list exists at all: an empty one counts as loaded and shows the notice for no
  // matches instead.
  return (
    <PdgActivityContent
      activities={readRecords(dubaiActivities)}
      selectedValue={pdgStore.selectedValue.attractionIds ?? []}
      onSelect={(attractionIds) => pdgStore.setSelectedValue({ attractionIds })}
      loading={isLoading}
      onRetry={dubaiActivities ? undefined : reload}
      createItinerary={() => void openItinerary()}
    />
  );
});
