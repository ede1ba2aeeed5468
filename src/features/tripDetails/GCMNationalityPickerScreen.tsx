/*
 * Lets a nationality be picked from the built-in list of countries, so nothing has to load. The
 * entry is handed over as a name and a value, the value being the two-letter code: `GB` for the
 * United Kingdom.
 */
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countries } from '#/foundation/phone/countries';

import { GCMBannerScreen } from './GCMBannerScreen';
import { SearchList } from './SearchList';
import { useHandOver } from './useHandOver';

export function GCMNationalityPickerScreen({ route }: ScreenProps<'GCMNationalityPicker'>) {
  const { title, bannerImage, onSelect } = route.params ?? {};
  const handOver = useHandOver(onSelect);

  return (
    <GCMBannerScreen title={title} bannerImage={bannerImage}>
      <SearchList
        heading="Nationality"
        placeholder="Search nationality"
        entries={countries}
        describe={({ name, alpha2 }) => ({ name, code: alpha2 })}
        onPress={({ name, alpha2 }) => handOver({ name, value: alpha2 })}
      />
    </GCMBannerScreen>
  );
}
