/*
 * Lists the places of one category and opens the details of the one tapped. Searching, sorting and
 * paging belong to `usePlaceSearch`, while the star filter is applied here to the places already
 * loaded and sends no request. A tapped place is kept in `place`, which starts the load of its
 * details and feeds the modal. Failed searches replace the list with a retry, and a failed place
 * gives a toast.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { recordPlacesClick } from '#/features/places/recordPlacesClick';
import { ItineraryTitleHeader } from '#/features/shared/bookedTrip/ItineraryTitleHeader';
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import type { Place } from '#/stores/records/Place';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Row } from '#/ui/primitives/Row';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { OptionsButton } from './OptionsButton';
import { PlaceDetailModal } from './PlaceDetailModal';
import { PlaceList } from './PlaceList';
import { ALL_RATINGS, FILTER_OPTIONS } from './placeOptions';
import { PlaceOptionsModal } from './PlaceOptionsModal';
import { usePlaceSearch } from './usePlaceSearch';

/** The places of one category, by their rating or their distance. */
export const NearByScreen = observer(function NearByScreen({
  navigation,
  route: { params },
}: ScreenProps<'NearBy'>) {
  const { placesStore: store, itineraries, infoStore } = rootStore;
  const search = usePlaceSearch(params);
  // A place without a rating counts as 0, so a filter of 5 stars hides it together with one rated
  // 4.9.
  const [filter, setFilter] = useState(ALL_RATINGS);
  // One value for both modals, so they can't be open at the same time.
  const [openOptions, setOpenOptions] = useState<'sort' | 'filter'>();
  const closeOptions = () => setOpenOptions(undefined);

  const [place, setPlace] = useState<Place>();
  // Keyed by the id, so the details load when another place is chosen and not on each render. The
  // `!` holds because `enabled` keeps the call from running without a place.
  useLoad(() => store.selectPlace(place!), [place?.placeId], {
    enabled: place !== undefined,
    onSuccess(isLoaded) {
      // The store reports a failure by resolving to a falsy value, so it has to be looked for in
      // the success handler.
      if (isLoaded) return;
      // Closes the modal, and also changes the key back to `undefined`. Without that a second tap
      // on the same place would leave the key as it was and load nothing.
      setPlace(undefined);
      toastBottom('Unable to load this place. Please try again.');
    },
  });

  const openSortOptions = () => {
    // dayjs cuts the difference to whole days, so a first day 20 hours ahead gives 0 and counts as
    // started, while 30 hours give 1 and do not. Days in the past give 0 or less and pass.
    const hasTripStarted = dayjs(itineraries.firstDay).diff(dayjs(), 'day') < 1;
    if (hasTripStarted) return setOpenOptions('sort');
    // Returns before any modal opens, so the user gets the explanation in its place.
    infoStore.setInfo({
      title: 'Not yet there...',
      message: 'Sort options will be available once you have started your trip!',
    });
  };

  const title = (
    <ItineraryTitleHeader duration={params.city?.cityName} title={params.title} disableDropDown />
  );
  return (
    <Screen
      header={<SimpleHeader title={params.title} TitleComponent={title} navigation={navigation} />}
      footer={
        <Row minHeight={56} borderTopWidth={StyleSheet.hairlineWidth} borderColor="outline">
          <OptionsButton title="Sort By" choice={search.sort.text} onPress={openSortOptions} />
          <OptionsButton title="Filter By" choice={filter.text} onPress={() => setOpenOptions('filter')} />
        </Row>
      }
    >
      {search.hasFailed && !search.isLoading ? (
        <LoadFailed onRetry={search.reload} />
      ) : (
        <PlaceList
          // With a new key the list starts at its top, whenever its places are sorted or filtered anew.
          key={`${search.sort.type} ${filter.stars}`}
          places={search.places.filter(({ rating }) => (rating ?? 0) >= filter.stars)}
          isLoading={search.isLoading}
          isNextPageLoading={store.isNextPageLoading}
          onEndReached={search.loadMore}
          onSelect={(selected) => {
            // Recorded on the tap, before the details load, so places that then fail to load are
            // counted too.
            recordPlacesClick('placeDetails');
            setPlace(selected);
          }}
        />
      )}
      <PlaceOptionsModal
        title="Sort Results by"
        isVisible={openOptions === 'sort'}
        options={search.sortOptions}
        selected={search.sort}
        onSelect={search.chooseSort}
        onClose={closeOptions}
      />
      <PlaceOptionsModal
        title="Filter Results by"
        isVisible={openOptions === 'filter'}
        options={FILTER_OPTIONS}
        selected={filter}
        onSelect={(option) => {
          // The event type comes from the chosen option. The new filter also changes the key of
          // the list, which starts again at its top.
          recordPlacesClick('filter', option.eventType);
          setFilter(option);
        }}
        onClose={closeOptions}
      />
      <PlaceDetailModal
        place={place && store.getDetails(place)}
        fromLocation={search.sort.type}
        onClose={() => setPlace(undefined)}
      />
    </Screen>
  );
});
