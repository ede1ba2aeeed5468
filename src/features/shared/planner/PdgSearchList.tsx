/*
 * Puts a search field above a virtualized list. The caller owns the search text and does the
 * filtering: typing goes out through `onSearch`, and the matching `items` come back in. While
 * loading, the list is given no data even if items exist, so that its empty component shows the
 * loader.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList } from 'react-native';

import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SearchBox } from '#/ui/common/forms/SearchBox';

import type { PdgLoadState } from './PdgLoadState';
import { PdgMissingList } from './PdgMissingList';

interface PdgSearchListProps<Item> extends PdgLoadState {
  placeholder: string;
  search: string;
  onSearch: (text: string) => void;
  /** The items that match the search. */
  items: readonly Item[];
  /**
   * Must differ between items even as text, since 1 and '1' become the same key.
   */
  keyOf: (item: Item) => string | number;
  renderItem: (item: Item) => ReactElement;
  /**
   * Shown only when nothing matches and the list is neither loading nor failed.
   */
  empty: ReactNode;
}

/** A search field above the list that it narrows down. */
export function PdgSearchList<Item>({
  placeholder,
  search,
  onSearch,
  items,
  keyOf,
  renderItem,
  empty,
  loading,
  onRetry,
}: PdgSearchListProps<Item>) {
  // Handled taps persist, so an item can be pressed while the keyboard is open, without a first
  // tap that merely closes it.
  return (
    <>
      <SearchBox
        hasSearchIcon
        aria-label={placeholder}
        textPlaceholder={placeholder}
        autoCorrect={false}
        text={search}
        onChangeText={onSearch}
        onClear={() => onSearch('')}
        containerStyle={{ marginTop: 4, marginHorizontal: 20 }}
      />
      <FlatList
        data={loading ? [] : items}
        keyExtractor={(item) => String(keyOf(item))}
        keyboardShouldPersistTaps="handled"
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingHorizontal: 20 }}
        renderItem={({ item }) => <WidgetBoundary data={item}>{renderItem(item)}</WidgetBoundary>}
        ListEmptyComponent={
          <PdgMissingList loading={loading} onRetry={onRetry}>
            {empty}
          </PdgMissingList>
        }
      />
    </>
  );
}
