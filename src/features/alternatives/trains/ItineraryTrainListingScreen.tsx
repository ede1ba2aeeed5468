/*
 * Loads a page of trains that could replace the one under `configKey` and lists those that pass
 * the filters. `useSearch` makes the requests: on mount, when the replaced train changes, and when
 * "Earlier" or "Later" is pressed. The filters are state of this screen and work on the page
 * already loaded, so changing them needs no request and turning a page keeps them. A tap on a card
 * opens the detail screen in its alternate flow, where the train can be taken.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { fetchTrainAlternatives, type TrainPageRequest } from '#/features/alternatives/requests';
import { useInFront } from '#/features/alternatives/useInFront';
import { useSearch } from '#/features/alternatives/useSearch';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_ITINERARY_TRAIN_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countOf } from '#/foundation/utils/countOf';
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { CostedTrain } from '#/stores/records/Transfer';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { TrainCard } from './TrainCard';
import { noTrainFilters, sortAndFilterTrains } from './trainFilters';
import { TrainFilterWrapper } from './TrainFilterWrapper';

/**
 * Asks for neither direction. The availability flags here belong to the request only; the paging
 * buttons read theirs from the page that was loaded.
 */
const firstPage: TrainPageRequest = {
  earlier: false,
  later: false,
  earlierAvailable: true,
  laterAvailable: true,
};

/** One page of the trains that can replace one of the itinerary. Filters and sort run on the device. */
export function ItineraryTrainListingScreen({ navigation, route }: ScreenProps<'ItineraryTrainListing'>) {
  const { configKey } = route.params;
  const [{ itineraryDetail }] = useItineraryContext();
  const itineraryId = itineraryDetail?.itinerary.itineraryId ?? '';
  const [filters, setFilters] = useState(noTrainFilters);
  // The replaced train is a dependency of the search. Taking a train on the detail screen changes
  // this costing while the list is covered, and the old value held here keeps that from starting a
  // request.
  const replaced = useInFront(itineraryDetail?.trainCostings?.costingById?.[configKey]);
  const { load, search } = useSearch(
    firstPage,
    (request) => fetchTrainAlternatives(itineraryId, configKey, request),
    replaced,
  );

  const page = load.data;
  // Taken from the page before filtering, so that the heading and the filter bar stay when the
  // filters hide every train. Otherwise "No Data" would leave no way to lift them.
  const first = page?.trains[0];
  const shown = sortAndFilterTrains(page?.trains ?? [], filters);
  const title = countOf(shown.length, 'train');

  // `push` and not `navigate`, because a detail screen of the same route may already lie under
  // this list, and the alternative needs a screen of its own above it.
  const open = (trainInfo: CostedTrain) =>
    navigation.push(SCREEN_ITINERARY_TRAIN_DETAIL, { configKey, trainInfo, alternateFlow: true });

  // The title stays empty during a load even if an earlier page is still held, since its count
  // would belong to trains that the loading cards have replaced.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={page && !load.isLoading ? title : ''} />}
      footer={
        first && (
          <TrainFilterWrapper
            filters={filters}
            onChange={setFilters}
            earlierAvailable={page.earlierAvailable}
            laterAvailable={page.laterAvailable}
            onPressEarlierOrLater={search}
          />
        )
      }
    >
      {load.isLoading ? (
        <LoadingCards height={346} />
      ) : (
        <Loaded load={load}>
          {({ displayCurrency }) => (
            <FlatList
              // Starts a newly sorted or filtered list at its top.
              key={JSON.stringify(filters)}
              data={shown}
              keyExtractor={(_, index) => `train-${index}`}
              initialNumToRender={4}
              contentContainerStyle={{ gap: 16, padding: 16 }}
              ListHeaderComponent={
                first && (
                  <Text role="heading" variant="heading" color="textPrimary">
                    {joinKnown([first.fromCity, first.toCity], ' to ')}
                  </Text>
                )
              }
              ListEmptyComponent={<EmptyState text="No Data" />}
              renderItem={({ item }) => (
                <WidgetBoundary data={item}>
                  <TrainCard train={item} displayCurrency={displayCurrency} onPress={() => open(item)} />
                </WidgetBoundary>
              )}
            />
          )}
        </Loaded>
      )}
    </Screen>
  );
}
