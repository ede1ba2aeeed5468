import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FlatList, Keyboard } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { rootStore } from '#/stores/rootStore';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { OptionRow } from '#/ui/common/lists/OptionRow';
import { Input } from '#/ui/kit/Input';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';

import { GCMLayout } from './GCMLayout';
import type { CityOption } from './GCMState';
import { SkipDepartureCity } from './SkipDepartureCity';
import { useCompleteStep } from './useCompleteStep';

const OUTSIDE_INDIA: CityOption = { airportCode: '$$$', countryCode: null, label: 'Outside India', value: 0 };

export const CitySelection = observer(function CitySelection({ route }: ScreenProps<'CitySelection'>) {
  const {
    title = 'Choose departure city',
    domesticCities = true,
    showTrendingCities = false,
    enableDepartOutsideIndia = false,
  } = route.params ?? {};
  const { indianCities, cities, popularCities } = rootStore.citiesStore;
  const { isLoading, reload } = useLoad(loadMissingCities, []);
  const completeStep = useCompleteStep(route.params);
  const [search, setSearch] = useState('');

  const showsTrending = showTrendingCities && search === '';
  // The request for the Indian cities brings the popular ones, too.
  const source = domesticCities || showsTrending ? indianCities : cities;
  const listed = showsTrending
    ? popularCities
    : source.filter(({ label }) => matchesSearchText(search, label));
  const isMissing = source.length === 0;

  function choose(city: CityOption) {
    Keyboard.dismiss();
    setSearch('');
    completeStep({ departureCity: city }, { city: city.label });
  }

  return (
    <GCMLayout title={title}>
      <Box padding={20} paddingBottom={8}>
        <Input
          icon="Search"
          placeholder="Search..."
          value={search}
          onChange={setSearch}
          width="100%"
          inputProps={{ autoCorrect: false }}
        />
      </Box>
      <Box flex={1}>
        <Loaded
          load={{
            data: isMissing ? undefined : listed,
            isLoading: isMissing && isLoading,
            hasFailed: isMissing,
            reload,
          }}
          empty={showsTrending ? null : <EmptyState text="Search not found" />}
        >
          {(options) => (
            <FlatList
              data={options}
              initialNumToRender={15}
              keyboardShouldPersistTaps="handled"
              renderItem={({ item }) => (
                <OptionRow
                  text={item.label}
                  icon={showsTrending ? 'Location' : undefined}
                  onPress={() => choose(item)}
                />
              )}
              ListHeaderComponent={
                showsTrending ? (
                  <Text role="heading" variant="bodyStrong" marginHorizontal={20} marginVertical={12}>
                    Trending destinations
                  </Text>
                ) : null
              }
              ListFooterComponent={
                showsTrending ? (
                  <Box paddingBottom={100}>
                    <FindCoinWidget />
                  </Box>
                ) : null
              }
            />
          )}
        </Loaded>
      </Box>
      {enableDepartOutsideIndia && (
        <SkipDepartureCity onSkip={() => completeStep({ departureCity: OUTSIDE_INDIA })} />
      )}
    </GCMLayout>
  );
});

async function loadMissingCities() {
  const { citiesStore } = rootStore;
  await Promise.all([
    citiesStore.indianCities.length === 0 && citiesStore.getIndianCities(),
    citiesStore.cities.length === 0 && citiesStore.getCityList(),
  ]);
}
