/*
 * Offers the activities for one slot of the game's itinerary and passes the tapped one on to its
 * detail screen. The options load by theme and city, then pass two filters in turn: activities
 * already in the city's plan go first, then those that fail the filters or the search. The plan
 * comes from the shared game store and the component is an observer, so a change there redraws the
 * list. Nothing is written to the store here; the detail screen gets the activity and its score as
 * route parameters.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { fetchActivityOptions } from '#/features/itineraryGame/requests';
import { scoreActivity } from '#/features/itineraryGame/scores';
import { filterActivities, noActivityFilters } from '#/features/shared/activities/activityFilters';
import { ActivityListing } from '#/features/shared/activities/ActivityListing';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_GAME_ITINERARY_ACTIVITY_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { ItineraryGameActivityFiltersWrapper } from './ItineraryGameActivityFiltersWrapper';

/** The activities to choose from for one slot. Those already planned in the city are left out. */
export const ItineraryGameActivityListingScreen = observer(function ItineraryGameActivityListingScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryGameActivityListing'>) {
  const { cityId, activitySlotKey } = route.params;
  const { theme, itineraryDetails } = rootStore.itineraryGameStore;
  const [searchText, setSearchText] = useState('');
  const [filters, setFilters] = useState(noActivityFilters);

  // Theme and city are the dependencies because the request uses both. The slot key is left out,
  // as it matters only for the score.
  const load = useLoad(() => fetchActivityOptions(theme, cityId), [theme, cityId]);
  // Missing when nothing is stored for the city, in which case no activity is dropped below.
  const planned = itineraryDetails[cityId]?.activities;
  // The plan is looked up by planning tool id: with 7 planned and 7 and 9 on offer, only 9 stays.
  const activities = readRecords(load.data?.activities).filter(
    ({ planningToolId }) => !planned?.[planningToolId],
  );
  const shown = filterActivities(activities, filters, searchText);

  // The footer depends on the unfiltered activities, so the filters stay within reach when they
  // match nothing. The title is empty until data has arrived, which avoids a count of 0 during
  // loading.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={
        <Header
          title={load.data ? countFound(shown.length, 'activity', 'activities') : ''}
          onSearch={setSearchText}
        />
      }
      footer={
        activities.length > 0 && (
          <ItineraryGameActivityFiltersWrapper filters={filters} onChange={setFilters} />
        )
      }
    >
      <Loaded load={load} loading={<LoadingCards height={350} />}>
        {(options) => (
          <ActivityListing
            data={shown}
            findCardElement={<ItineraryGameFindCard />}
            onPress={(activityData) =>
              navigation.push(SCREEN_GAME_ITINERARY_ACTIVITY_DETAIL, {
                ...route.params,
                activityData,
                isAlternateFlow: true,
                activityScore: scoreActivity(options, activityData.planningToolId, activitySlotKey),
              })
            }
          />
        )}
      </Loaded>
    </Screen>
  );
});
