/*
 * Loads the Indian cities and lets one be searched for and picked as the place of departure. The
 * whole city entry goes through `useHandOver` to the `onSelect` of the route that opened this
 * screen.
 */
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Spinner } from '#/ui/screen/Spinner';

import { GCMBannerScreen } from './GCMBannerScreen';
import { fetchIndianCities } from './requests';
import { SearchList } from './SearchList';
import { useHandOver } from './useHandOver';

export function GCMCityPickerScreen({ route }: ScreenProps<'GCMCityPicker'>) {
  // The parameters may be missing altogether, hence the empty object.
  const { title, bannerImage, onSelect } = route.params ?? {};
  const { data: cities, hasFailed, reload } = useLoad(fetchIndianCities, []);
  const handOver = useHandOver(onSelect);

  // Shown only until there are cities. A failure offers a retry, which runs the same load again.
  const standIn = hasFailed ? <LoadFailed onRetry={reload} /> : <Spinner />;
  return (
    <GCMBannerScreen title={title} bannerImage={bannerImage}>
      <SearchList
        heading="Departing from"
        placeholder="Search for places"
        entries={cities ?? []}
        describe={({ cityName, airportCode }) => ({ name: cityName, code: airportCode })}
        standIn={cities ? undefined : standIn}
        onPress={handOver}
      />
    </GCMBannerScreen>
  );
}
