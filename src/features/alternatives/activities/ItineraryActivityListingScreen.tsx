/*
 * Lists the activities that fit one slot and opens the chosen one as a candidate. The route
 * parameters lead through findActivitySlot to a slot, whose search object is what the back end is
 * asked for. The answer is then narrowed by the choices and the search text and, if a sort is
 * chosen, ordered by price difference. None of these steps causes a request.
 */
import { useState } from 'react';

import { fetchActivityAlternatives } from '#/features/alternatives/requests';
import { readSortOption, sortByPriceDiff } from '#/features/alternatives/sorting';
import { useInFront } from '#/features/alternatives/useInFront';
import { filterActivities } from '#/features/shared/activities/activityFilters';
import { ActivityListing } from '#/features/shared/activities/ActivityListing';
import { toActivityOtherDetails } from '#/features/shared/itinerary/lineItems/toActivityOtherDetails';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_ACTIVITY_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import type { Activity } from '#/stores/records/Activity';
import { Header } from '#/ui/common/headers/Header';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { ActivityFiltersWrapper, noActivityChoices } from './ActivityFiltersWrapper';
import { findActivitySlot } from './findActivitySlot';

/** What can be done in one slot of the itinerary. Search, filters and sort run on the device. */
export function ItineraryActivityListingScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryActivityListing'>) {
  const [{ itineraryDetail }] = useItineraryContext();
  const [searchText, setSearchText] = useState('');
  const [choices, setChoices] = useState(noActivityChoices);
  const slot = useInFront(itineraryDetail && findActivitySlot(itineraryDetail, route.params));
  // The search object is the dependency of the load. findActivitySlot builds a new object on each
  // call, so it matters that the slot comes through useInFront and not straight from that call.
  // Without a slot the load gives an empty list and sends no request.
  const load = useLoad(
    async () =>
      slot ? fetchActivityAlternatives(slot.search) : { activities: [], displayCurrency: undefined },
    [slot?.search],
  );

  // The unfiltered list decides whether the filter bar is shown. Filters that match nothing
  // therefore leave the bar in place, and the choices can be undone.
  const activities = load.data?.activities ?? [];
  // Filtering comes before sorting, and the title counts the result. With 13 activities loaded and
  // 4 matching, the header says 4.
  const matching = filterActivities(activities, choices, searchText);
  const shown = choices.sortingType
    ? sortByPriceDiff(matching, (one) => one.selectedTourGrade, readSortOption(choices.sortingType).direction)
    : matching;

  // A push puts a new detail screen on top, even if the listing was itself opened from the detail
  // of the planned activity. The slot key and the details of the present activity go along, since
  // the candidate's screen needs both to tell a replacement from an addition.
  const open = (activityData: Activity) =>
    navigation.push(SCREEN_ACTIVITY_DETAIL, {
      activityData,
      alternateFlow: true,
      activitySlotKey: slot?.key,
      // Left out, because the alerts that are found by this key concern the activity that would be replaced.
      activityOtherDetails: { ...toActivityOtherDetails(slot?.costing), configKey: undefined },
    });

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={
        <Header
          title={load.data ? countFound(shown.length, 'activity', 'activities') : ''}
          onSearch={setSearchText}
        />
      }
      footer={activities.length > 0 && <ActivityFiltersWrapper choices={choices} onChange={setChoices} />}
    >
      <Loaded load={load} loading={<LoadingCards height={346} />}>
        {({ displayCurrency }) => (
          // The key starts a newly sorted or filtered list at its top.
          <ActivityListing
            key={JSON.stringify(choices)}
            data={shown}
            displayCurrency={displayCurrency}
            onPress={open}
          />
        )}
      </Loaded>
    </Screen>
  );
}
