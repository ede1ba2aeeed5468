import { useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';

import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { SearchBox } from '#/ui/common/forms/SearchBox';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { OptionRow } from '#/ui/common/lists/OptionRow';
import { Text } from '#/ui/primitives/Text';

interface SearchListProps<Entry> {
  heading: string;
  placeholder: string;
  entries: readonly Entry[];
  describe: (entry: Entry) => { name: string; code?: string };
  onPress: (entry: Entry) => void;
  /** Shown in place of the list, such as while the entries load. */
  standIn?: ReactNode;
}

/** A list of places with a field that searches their names and codes. */
export function SearchList<Entry>({
  heading,
  placeholder,
  entries,
  describe,
  onPress,
  standIn,
}: SearchListProps<Entry>) {
  const { bottom } = useEdgeInsets();
  const [search, setSearch] = useState('');

  // Keeps the entry beside its texts, so that a row can pass it to onPress. One matching text is
  // enough to stay, and describe runs again for the whole list at each keystroke, so it should be
  // cheap.
  const found = entries
    .map((entry) => ({ entry, ...describe(entry) }))
    .filter(({ name, code }) => [name, code].some((text) => matchesSearchText(search, text)));

  return (
    <>
      <SearchBox
        text={search}
        textPlaceholder={placeholder}
        containerStyle={{ margin: 20 }}
        onChangeText={setSearch}
        onClear={() => setSearch('')}
      />
      <Text role="heading" variant="heading" marginHorizontal={20} marginBottom={4} color="textPrimary">
        {heading}
      </Text>
      {standIn ?? (
        <FlatList
          data={found}
          initialNumToRender={15}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
          ListEmptyComponent={
            search ? (
              <Text variant="body" margin={20} color="textMuted">
                No results found
              </Text>
            ) : null
          }
          renderItem={({ item: { entry, name, code } }) => (
            <OptionRow text={code ? `${name} (${code})` : name} onPress={() => onPress(entry)} />
          )}
        />
      )}
    </>
  );
}
