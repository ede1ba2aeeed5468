import { useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';

import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { SearchBox } from '#/ui/common/forms/SearchBox';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { OptionRow } from '#/ui/common/lists/OptionRow';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Screen } from '#/ui/screen/Screen';

interface CitySearchProps<City> {
  data: readonly City[];
  nameOf: (city: City) => string;
  /** Shown in place of the list, such as while it loads. */
  standIn?: ReactNode;
  /** Called with the picked city. Closing the picker is up to the caller. */
  onPress: (city: City) => void;
  onClose: () => void;
}

export function CityModal<City>({ visible, ...props }: CitySearchProps<City> & { visible: boolean }) {
  return (
    <FullScreenModal visible={visible} aria-label="Find cities" onClose={props.onClose}>
      <CitySearch {...props} />
    </FullScreenModal>
  );
}

/** A component of its own, which is mounted with each opening so that the search begins empty. */
function CitySearch<City>({ data, nameOf, standIn, onPress, onClose }: CitySearchProps<City>) {
  const [search, setSearch] = useState('');
  return (
    <Screen avoidKeyboard>
      <SearchBox
        text={search}
        textPlaceholder="Find cities"
        onChangeText={setSearch}
        onClear={() => setSearch('')}
        onBackPress={onClose}
      />
      {standIn ?? (
        <FlatList
          data={data.filter((city) => matchesSearchText(search, nameOf(city)))}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <OptionRow icon="Location" text={nameOf(item)} onPress={() => onPress(item)} />
          )}
          ListEmptyComponent={<EmptyState text="No data" />}
        />
      )}
    </Screen>
  );
}
