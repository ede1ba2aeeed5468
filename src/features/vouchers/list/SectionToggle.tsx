/*
 * Draws the pressable header of one accordion section: icon, name, count and an arrow that follows
 * `isOpen`. It holds no state of its own; the parent decides what is open and changes it in
 * `onPress`.
 */
import { StyleSheet } from 'react-native';

import { ProgressGlyph } from '#/features/shared/bookedTrip/ProgressGlyph';
import { TurningArrow } from '#/ui/common/lists/TurningArrow';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade2, CONSTANT_shade4, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { CountBadge } from './CountBadge';
import type { VoucherAccordionSection } from './voucherSections';

interface SectionToggleProps {
  section: VoucherAccordionSection;
  isOpen: boolean;
  onPress: () => void;
}

/** The header of a section, which opens and closes it. */
export function SectionToggle({ section, isOpen, onPress }: SectionToggleProps) {
  // The number of rows counts unless the section brings its own: three visas in a single row show
  // 3. While the section is closed, one processing row is enough to show the glyph here; once
  // open, the rows carry that mark themselves.
  const { type, icon, rows, count = rows.length } = section;
  return (
    <Pressable
      aria-expanded={isOpen}
      pressedStyle={styles.pressed}
      flexDirection="row"
      alignItems="center"
      gap={12}
      height={56}
      borderBottomWidth={isOpen ? 0 : StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade4}
      onPress={onPress}
    >
      <FontIcon name={icon} size={20} color={CONSTANT_black2} />
      <Text fontSize={17} lineHeight={22} color={CONSTANT_black2}>
        {type}
      </Text>
      {!isOpen && rows.some(({ isProcessing }) => isProcessing) && <ProgressGlyph color={CONSTANT_shade2} />}
      <Box flex={1} />
      <CountBadge count={count} />
      <TurningArrow isUp={isOpen} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { backgroundColor: CONSTANT_shade5 } });
