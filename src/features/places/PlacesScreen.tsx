/*
 * Shows the categories of one city in carousels, grouped under headings. The city lives in the
 * route's `city` param: it decides what is loaded, which groups are read from the store and what
 * the header says. Choosing another city just sets that param, and the rest follows. Pressing a
 * category opens the NearBy screen with the city and a search text made from both names.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';

import { CitySelectorModal } from '#/features/shared/bookedTrip/CitySelectorModal';
import { ItineraryTitleHeader } from '#/features/shared/bookedTrip/ItineraryTitleHeader';
import { CarouselTile } from '#/features/shared/feedWidgets/CarouselTile';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_NEAR_BY } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { recordPlacesClick } from './recordPlacesClick';

/** The kinds of places that can be looked for in a city of the selected trip. */
export const PlacesScreen = withParentScreenBack(
  observer(function PlacesScreen({ navigation, route }: ScreenProps<'Places'>) {
    const { placesStore: store, itineraries } = rootStore;
    // The param may be a number or a string, so it is converted for each store: `Number` for the
    // itineraries, `String` for the places.
    const cityId = route.params?.city;
    // Without a param the id is `NaN`. The name is read from the result without a check, so
    // `getCityById` has to return an object for an unknown id too.
    const city = itineraries.getCityById(Number(cityId));
    // A ref keeps this across renders without causing one. All carousels share it, and it isn't
    // reset for another city, so one visit to the screen records at most one scroll.
    const hasScrolled = useRef(false);

    // `enabled` holds the request back until a city is chosen, as the id would otherwise be sent
    // as the text `undefined`. A failure arrives as the value `false`, which is turned into
    // `hasFailed` below.
    const load = useLoad(() => store.selectCity(String(cityId)), [cityId], { enabled: Boolean(cityId) });

    const recordFirstScroll = () => {
      const { event, scroll } = analyticsEvents.Places;
      if (!hasScrolled.current) recordEvent(event, { scroll: scroll.placesCarousel });
      // Scroll events come in quick succession. Setting the flag in the same call keeps the second
      // from being recorded.
      hasScrolled.current = true;
    };
    // For `Cafes` in Paris the search text is `Cafes in Paris`. A city without a name gives `Cafes
    // in ` and not the word `undefined`. The city itself goes along for the title and the search
    // of the next screen.
    const openCategory = (title: string) => {
      recordPlacesClick('category');
      navigateTo(SCREEN_NEAR_BY, { title, city, searchQuery: `${title} in ${city.cityName ?? ''}` });
    };

    const title = <PlacesCityTitle cityName={city.cityName} />;
    // Read from the store in each render and not from the result of the load, so the groups also
    // change after `refreshCity`, which doesn't pass through `useLoad`.
    const groups = Object.entries(store.getCategories(String(cityId)));
    return (
      <Screen header={<SimpleHeader title="Explore" TitleComponent={title} navigation={navigation} />}>
        <Loaded
          load={{ ...load, data: groups, hasFailed: load.data === false }}
          empty={<EmptyState text="Choose a city above to explore." />}
        >
          {() => (
            <RefreshScrollView
              refreshing={store.isLoading}
              onRefresh={() => void store.refreshCity(String(cityId))}
            >
              {groups.map(([group, categories]) => (
                <Column key={group} marginVertical={8}>
                  <Text
                    role="heading"
                    variant="title"
                    marginTop={8}
                    marginHorizontal={24}
                    color={CONSTANT_black1}
                  >
                    {group}
                  </Text>
                  <GradientBoxCarousel
                    firstMargin={24}
                    containerStyle={{ height: 152 }}
                    onScroll={recordFirstScroll}
                  >
                    <Each of={categories}>
                      {({ category, image }) => (
                        <CarouselTile
                          title={category}
                          image={{ uri: image }}
                          backdropColor="surface"
                          action={() => openCategory(category)}
                        />
                      )}
                    </Each>
                  </GradientBoxCarousel>
                </Column>
              ))}
            </RefreshScrollView>
          )}
        </Loaded>
        <CitySelectorModal
          selectCity={({ cityObject }) => {
            recordPlacesClick('headerCity');
            // Sets the param on this screen and pushes no new one, so going back doesn't step
            // through the cities chosen before. The changed `cityId` starts the load.
            navigation.setParams({ city: cityObject.cityId });
          }}
        />
      </Screen>
    );
  }),
);

/**
 * The default covers the time before a city is chosen, when there is no name to show.
 */
function PlacesCityTitle({ cityName = '' }: { cityName?: string }) {
  const openSelector = () => {
    recordPlacesClick('header');
    // The title and the modal aren't connected by props. The press sets a flag in the shared app
    // state, while the modal is rendered by the screen without an `isVisible` of its own.
    rootStore.appState.toggleItinerarySelection(true);
  };
  return (
    <Touchable flexShrink={1} onPress={openSelector}>
      <ItineraryTitleHeader duration="Explore" title={cityName} />
    </Touchable>
  );
}
