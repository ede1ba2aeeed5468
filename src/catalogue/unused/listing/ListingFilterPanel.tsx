/*
 * Shows a scrolling list of checkboxes under fixed headings, with a bar of two buttons below. The
 * ticks live in local state beside the list they were made for. Each render compares that list
 * with the one in the props, so a new list starts unticked without an effect to clear the old
 * ticks.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { showAlert } from '#/foundation/utils/showAlert';
import { BOTTOM_BUTTON_CONTAINER_HEIGHT, BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { CheckBoxItem } from '#/ui/common/lists/CheckBoxItem';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';

interface ListingFilterPanelProps extends Styled {
  /** The entries to tick. A new list begins without ticks. */
  filterCheckboxData: readonly { text: string }[];
}

export function ListingFilterPanel({ filterCheckboxData: entries, containerStyle }: ListingFilterPanelProps) {
  // Ticks are positions in the list, since two entries may have the same text.
  const [ticks, setTicks] = useState({ entries, positions: [] as number[] });
  // Compared by identity, so the parent must pass the same array for as long as the ticks should
  // last. An array built anew in each render of the parent would drop them each time.
  const ticked = ticks.entries === entries ? ticks.positions : [];

  function toggle(position: number) {
    // Starts from `ticked`, not from the stored positions, so the first press on a new list also
    // drops what was kept for the old one. With [0, 2] ticked, position 2 gives [0] and position 1
    // gives [0, 2, 1].
    const others = ticked.filter((other) => other !== position);
    setTicks({ entries, positions: ticked.includes(position) ? others : [...others, position] });
  }

  return (
    <Box flex={1} style={containerStyle}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text {...heading} marginBottom={32}>
          Destination
        </Text>
        <Text {...heading}>Interests</Text>
        {entries.map(({ text }, position) => (
          <CheckBoxItem
            key={position}
            text={text}
            isChecked={ticked.includes(position)}
            checkIconSize={15}
            containerStyle={styles.entry}
            checkboxStyle={styles.box}
            checkboxTextStyle={styles.label}
            action={() => toggle(position)}
          />
        ))}
      </ScrollView>
      <BottomButtonBar
        leftButtonName="Reset"
        rightButtonName="Apply"
        leftButtonAction={() => showAlert('Click Reset')}
        rightButtonAction={() => showAlert('Click Apply')}
      />
    </Box>
  );
}

const heading = {
  role: 'heading',
  variant: 'semiBold',
  paddingBottom: 12,
  fontSize: 18,
  lineHeight: 23,
  color: CONSTANT_black1,
} as const;

/**
 * The content's bottom padding is the bar's height on top of the usual 24, which leaves that much
 * room under the last entry.
 */
const styles = StyleSheet.create({
  content: { padding: 24, paddingBottom: BOTTOM_BUTTON_CONTAINER_HEIGHT + 24 },
  entry: { gap: 10, marginBottom: 20 },
  box: { width: 20, height: 20, borderWidth: 2 },
  label: { fontSize: 18, color: CONSTANT_shade1 },
});
