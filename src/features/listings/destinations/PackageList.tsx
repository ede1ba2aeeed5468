/*
 * Lays out destination and theme tiles in two columns and reports the pressed tile to the parent,
 * which decides where it leads. The parent also supplies what stands in for an empty grid.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { DestinationCard } from '#/ui/common/images/DestinationCard';

import type { PackageTile } from './PackageTile';

interface PackageListProps {
  items: readonly PackageTile[];
  /** Shown in place of an empty grid. */
  placeholder: ReactElement | null;
  /** Shown below the tiles, when there are any. */
  footer?: ReactElement | null;
  onSelect: (tile: PackageTile) => void;
}

/** A grid of tiles in two columns. */
export function PackageList({ items, placeholder, footer, onSelect }: PackageListProps) {
  // Three gaps of 16 come off the window's width: the grid's padding on both sides and the space
  // left between the columns. In a window 390 wide a tile is (390 - 48) / 2 = 171 wide. A change
  // to the padding in the styles has to be repeated here.
  const tileWidth = (useWindowSize().width - 3 * 16) / 2;
  return (
    <FlatList
      data={items}
      numColumns={2}
      keyExtractor={({ name }, index) => `${name}-${index}`}
      renderItem={({ item, index }) => (
        <DestinationCard
          name={item.name}
          imageSource={item.imageUrl || item.mobileImage}
          portraitImageHeight={(tileWidth * 53) / 39}
          priority={index < 3 ? 'high' : 'normal'}
          containerStyle={{ width: tileWidth }}
          onPress={() => onSelect(item)}
        />
      )}
      ListEmptyComponent={placeholder}
      ListFooterComponent={items.length > 0 ? footer : null}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: 16, paddingHorizontal: 16 },
  row: { justifyContent: 'space-between', marginBottom: 16 },
});
