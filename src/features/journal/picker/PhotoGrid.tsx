/*
 * Shows the loaded photos in columns, either all or those of one folder, and numbers the selected
 * ones. The selection belongs to the parent: pressing a tile toggles its photo there, and the
 * changed selection comes back as a prop and redraws the tiles. The chosen folder is kept here,
 * and the folders on offer are taken from the photos loaded so far, so their list can grow with
 * further pages.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';

import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import { displayUriOf } from '#/platform/photos/photoLibrary';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { DropDown } from '#/ui/common/forms/DropDown';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';

import { ImportPhotosButton } from './ImportPhotosButton';
import { SelectionPositionBadge } from './SelectionPositionBadge';
import type { Selection } from './useSelection';

interface PhotoGridProps {
  photos: readonly LibraryPhoto[];
  selection: Selection;
  /**
   * May be called while a page is still loading, as the library's loadMore then does nothing.
   */
  onEndReached: () => void;
  onImported: (photos: LibraryPhoto[]) => void;
}

const COLUMNS = 4;
const MARGIN = 24;
/** The value can't be mistaken for a folder, as no folder's name has a slash. */
const ALL_PHOTOS = { label: 'All Photos', value: '/' };

export function PhotoGrid({ photos, selection, onEndReached, onImported }: PhotoGridProps) {
  const [selectedFolder, setSelectedFolder] = useState(ALL_PHOTOS.value);
  // A window 400 wide leaves 352 between the margins, so each tile is 88 wide.
  const side = (useWindowSize().width - 2 * MARGIN) / COLUMNS;
  // The set keeps each folder once, in the order of the photos. Photos with an empty folder name
  // are found only under the entry for all photos.
  const folders = [...new Set(photos.map(({ folder }) => folder))].filter(Boolean);
  // Only loaded photos are filtered, so a folder may show few at first and gain more when the end
  // of the list is reached.
  const shown =
    selectedFolder === ALL_PHOTOS.value ? photos : photos.filter(({ folder }) => folder === selectedFolder);

  // The key starts a new list at its top for each folder. The photos don't change when one is
  // selected, so extraData is what makes the list redraw its tiles. Holding the scroll position is
  // turned off, as imported photos are put in front and should come into view.
  return (
    <Box flex={1}>
      <Row
        alignItems="flex-start"
        justifyContent="space-between"
        marginHorizontal={MARGIN}
        marginVertical={12}
      >
        <DropDown
          label="Folder"
          options={[ALL_PHOTOS, ...folders.map((name) => ({ label: name, value: name }))]}
          value={selectedFolder}
          onChange={setSelectedFolder}
        />
        <ImportPhotosButton onImported={onImported} />
      </Row>
      <FlashList
        key={selectedFolder}
        data={shown}
        extraData={selection}
        numColumns={COLUMNS}
        keyExtractor={({ uri }) => uri}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingHorizontal: MARGIN }}
        renderItem={({ item, index }) => (
          <ImageTile
            photo={item}
            label={`Photo ${index + 1}`}
            side={side}
            number={selection.numberOf(item)}
            onPress={() => selection.toggle(item)}
          />
        )}
        ListEmptyComponent={<EmptyState text="No photos yet" />}
        onEndReached={onEndReached}
      />
    </Box>
  );
}

interface ImageTileProps {
  photo: LibraryPhoto;
  label: string;
  side: number;
  /** The photo's position in the story, while it is selected. */
  number?: number;
  onPress: () => void;
}

/**
 * The list reuses a tile for other photos while scrolling, so recyclingKey tells the picture which
 * photo it holds now. The padding of a selected tile lets its background show as a frame.
 */
function ImageTile({ photo, label, side, number, onPress }: ImageTileProps) {
  // Compared with undefined, since the number itself tells nothing more about being selected.
  const isSelected = number !== undefined;
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isSelected}
      width={side}
      height={side}
      padding={isSelected ? 7 : 0}
      borderWidth={1}
      borderColor="surface"
      backgroundColor="divider"
      onPress={onPress}
    >
      <Picture
        source={displayUriOf(photo.uri)}
        recyclingKey={photo.uri}
        accessibilityLabel=""
        style={{ flex: 1 }}
      />
      {isSelected && <SelectionPositionBadge number={number} />}
    </Touchable>
  );
}
