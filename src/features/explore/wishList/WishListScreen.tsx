import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet } from 'react-native';

import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import { SCREEN_SAVED_ITINERARIES } from '#/foundation/constants/routeNames';
import { readLinkValue } from '#/foundation/links/readLinkValue';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import type { WishedHotel, WishedPackage, WishList } from '#/stores/records/WishList';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { OutlinedTab } from '#/ui/common/tabs/OutlinedTab';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';

import { openWish } from './openWish';
import { WishCard } from './WishCard';
import { WishListBanner } from './WishListBanner';

interface Filter {
  name: string;
  wishes: readonly (WishedPackage | WishedHotel)[];
}

/** A list of packages, deals and hotels that its link brings along. */
export function WishListScreen({ route }: ScreenProps<'WishList'>) {
  const { data, ...banner } = route.params ?? {};
  const isLoggedIn = useIsLoggedIn();
  const [chosenName, setChosenName] = useState('All');

  if (!isLoggedIn) {
    return (
      <Screen header={<Header />}>
        <LoginRequiredPlaceholder message="Please login to see your saved itineraries" />
      </Screen>
    );
  }

  const filters = getFilters(data);
  const chosen = filters.find(({ name }) => name === chosenName) ?? filters[0];
  return (
    <Screen edges={['bottom']}>
      <WishListBanner {...banner} />
      {chosen.wishes.length > 0 && (
        <Box marginTop={-20} borderTopLeftRadius={20} borderTopRightRadius={20} backgroundColor="surface">
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
            {filters.map(({ name }) => (
              <OutlinedTab
                isPill
                key={name}
                name={name}
                active={name === chosen.name}
                onPress={() => setChosenName(name)}
              />
            ))}
          </ScrollView>
        </Box>
      )}
      <FlatList
        key={chosen.name}
        data={chosen.wishes}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <WishCard wish={item} onPress={() => openWish(item, SCREEN_SAVED_ITINERARIES)} />
        )}
        ListEmptyComponent={<EmptyState text="No itineraries added to your wishlist" />}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/** "All", and each kind that the list holds, unless it holds no other. */
function getFilters(param: unknown): [Filter, ...Filter[]] {
  const list = (readLinkValue(param) ?? {}) as Partial<WishList>;
  const packages = readRecords(list.campaignItineraries);
  const hotels = readRecords(list.hotels);
  const kinds = [
    { name: 'Itineraries', wishes: packages.filter(({ type }) => type !== STAYCATION_VERSION) },
    { name: 'Deals', wishes: packages.filter(({ type }) => type === STAYCATION_VERSION) },
    { name: 'Hotels', wishes: hotels },
  ].filter(({ wishes }) => wishes.length > 0);
  return [{ name: 'All', wishes: [...packages, ...hotels] }, ...(kinds.length > 1 ? kinds : [])];
}

const styles = StyleSheet.create({
  pills: { gap: 8, padding: 16, paddingBottom: 8 },
  list: { paddingHorizontal: 16, paddingBottom: 100 },
});
