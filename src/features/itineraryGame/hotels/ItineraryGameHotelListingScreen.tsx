/*
 * Lists the hotels a player can choose for one city in the game and opens the detail screen for
 * the one tapped. Options load by theme and city; hotels without rooms are dropped, and the rest
 * pass the criteria and the search text. Criteria and search live here, while the filter bar and
 * header only report changes. The loaded scores travel with the hotel as route parameters, so the
 * next screen can score the rooms without loading them again.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { fetchHotelOptions } from '#/features/itineraryGame/requests';
import { HotelCard } from '#/features/shared/hotels/list/HotelCard';
import { toHotelCard } from '#/features/shared/hotels/list/mapHotelCards';
import { useIsScrolling } from '#/features/shared/hotels/list/useIsScrolling';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_GAME_ITINERARY_HOTEL_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import { readRecords } from '#/foundation/utils/readRecords';
import type { GameHotel } from '#/stores/records/ItineraryGame';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { filterHotels, noHotelCriteria } from './filterHotels';
import { ItineraryGameHotelFilter } from './ItineraryGameHotelFilter';

export const ItineraryGameHotelListingScreen = observer(function ItineraryGameHotelListingScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryGameHotelListing'>) {
  const { cityId } = route.params;
  const { theme } = rootStore.itineraryGameStore;
  const [searchText, setSearchText] = useState('');
  const [criteria, setCriteria] = useState(noHotelCriteria);
  // Passed to the cards as their moving flag, so they can tell while the list scrolls.
  const { isScrolling, onScroll } = useIsScrolling();

  // Loads again when the theme or the city changes. Search and criteria work on the loaded list
  // and cause no request.
  const load = useLoad(() => fetchHotelOptions(theme, cityId), [theme, cityId]);
  // A hotel with a missing or empty room list is left out. The detail screen takes its first room
  // as the default, and the card below reads the length of the list, so both rely on this.
  const hotels = readRecords(load.data?.hotels).filter(({ roomsInHotel }) => roomsInHotel?.length);
  // Kept separate from the full list, which still decides whether the filter is shown and supplies
  // the keys.
  const shown = filterHotels(hotels, criteria, searchText);

  // Room scores are looked up by the hotel's planning tool id and may be undefined, as may the
  // default score. Both are passed on as they are for the detail screen to work with.
  const open = (hotelData: GameHotel) =>
    navigation.push(SCREEN_GAME_ITINERARY_HOTEL_DETAIL, {
      hotelData,
      cityId,
      isAlternateFlow: true,
      hotelRoomScore: load.data?.hotelRoomScores?.[hotelData.planningToolId],
      defaultHotelScore: load.data?.defaultHotelScore,
    });

  // Keys are positions in the unfiltered list, so a hotel keeps its key while filters change: the
  // third hotel stays "2" even when it is the only one shown. The footer tests the unfiltered
  // list, which keeps the filter usable when nothing matches.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={load.data ? countFound(shown.length, 'hotel') : ''} onSearch={setSearchText} />}
      footer={hotels.length > 0 && <ItineraryGameHotelFilter criteria={criteria} onChange={setCriteria} />}
    >
      <Loaded load={load} loading={<LoadingCards height={350} />}>
        {() => (
          <FlatList
            data={shown}
            keyExtractor={(hotel) => String(hotels.indexOf(hotel))}
            initialNumToRender={6}
            onScroll={onScroll}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ gap: 16, padding: 16 }}
            ListEmptyComponent={<EmptyState text="No data" />}
            ListFooterComponent={shown.length > 0 ? <ItineraryGameFindCard /> : null}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <GameHotelCard hotel={item} isMoving={isScrolling} onPress={() => open(item)} />
              </WidgetBoundary>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
});

/** The app's hotel card without prices, as the game has none. */
function GameHotelCard({ hotel, ...props }: { hotel: GameHotel; isMoving: boolean; onPress: () => void }) {
  // Memoized by hotel, because scrolling changes the moving flag and redraws the card without
  // changing its data. The room number counts the rooms beyond the first: three rooms give 2.
  const card = useMemo(
    () => ({
      ...toHotelCard({ ...hotel, imageURL: undefined, publishedCost: 0, strikedCost: 0, discount: 0 }, {}),
      roomTypeNumber: hotel.roomsInHotel.length - 1,
    }),
    [hotel],
  );
  return <HotelCard card={card} {...props} />;
}
