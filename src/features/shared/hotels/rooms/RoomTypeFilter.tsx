/*
 * Shows a bar that names the ticked types of room and opens a sheet with a checkbox for each
 * distinct name. The ticked names belong to the parent, and only the open state of the sheet lives
 * here. A selection goes from the checkboxes to `onChange`, comes back as `chosen`, and then
 * changes the text of the bar.
 */
import { useState } from 'react';

import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

interface RoomTypeFilterProps {
  /** The names of all types of room. */
  names: readonly string[];
  /**
   * With three names or more the bar adds a count of those past the second, as the joined names
   * may be cut off in its single line: 5 names give "+3 more".
   */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

const ROW_HEIGHT = 76;

/** The bar under a list of rooms, and the sheet that it opens. */
export function RoomTypeFilter({ names, chosen, onChange }: RoomTypeFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const window = useWindowSize();
  // One row for each name and one row more, so 4 names give 76 * 5 = 380. When that exceeds the
  // window, the sheet gets the window's height less 100.
  const fullHeight = ROW_HEIGHT * (names.length + 1);

  return (
    <>
      <Touchable
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap={8}
        height={52}
        paddingHorizontal={20}
        borderTopWidth={1}
        borderColor="divider"
        onPress={() => setIsOpen(true)}
      >
        <Icon name="Filter" />
        <Text variant="semiBold" numberOfLines={1} color="textPrimary">
          {chosen.length > 0 ? `Filters room: ${chosen.join(', ')}` : 'Filters room'}
        </Text>
        {chosen.length > 2 && (
          <Text variant="semiBold" flexShrink={0} color="primary003">{`+${chosen.length - 2} more`}</Text>
        )}
      </Touchable>
      <BottomSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        height={fullHeight > window.height ? window.height - 100 : fullHeight}
        animationType="slide"
        dragFromTopOnly
      >
        <CheckBoxes
          aria-label="Filters room"
          apply
          showClear
          flex={1}
          paddingHorizontal={20}
          options={[...new Set(names)].map((name) => ({ label: name, value: name }))}
          selectedValues={chosen}
          footerStyle={{ paddingHorizontal: 0 }}
          onSelect={(selection: string[]) => {
            // Closing is left to this handler, which hands the selection on first.
            onChange(selection);
            setIsOpen(false);
          }}
        />
      </BottomSheet>
    </>
  );
}
