/*
 * Draws a name and a value side by side in equal halves, in the row shape that VoucherButton also
 * takes from `voucherRow`. Each half and each text accepts a style of its own.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1, CONSTANT_shade2 } from '#/ui/tokens/colors';

import { voucherRow } from './voucherRow';

interface VoucherListItemProps extends Styled {
  /**
   * The left half keeps its width without a name, so the value stays in its place.
   */
  name?: string;
  value?: string;
  /** Follows the value, in a lighter colour. */
  info?: string;
  /** Leaves out the divider. */
  isLast?: boolean;
  leftContainerStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  infoTextStyle?: StyleProp<TextStyle>;
}

export function VoucherListItem({ name, value = '', info, isLast = false, ...styles }: VoucherListItemProps) {
  // The info sits inside the value's text, so both wrap and align right as one run. The space
  // after the value parts them: "2" and "Adults" read "2 Adults". Missing or empty info adds no
  // text.
  return (
    <Box {...voucherRow(isLast)} style={styles.containerStyle}>
      <Box flex={1} style={styles.leftContainerStyle}>
        <Text lineHeight={17} color={CONSTANT_shade1} style={styles.leftTextStyle}>
          {name}
        </Text>
      </Box>
      <Box flex={1} style={styles.rightContainerStyle}>
        <Text lineHeight={17} textAlign="right" color={CONSTANT_black1} style={styles.rightTextStyle}>
          {`${value} `}
          {info ? (
            <Text color={CONSTANT_shade2} style={styles.infoTextStyle}>
              {info}
            </Text>
          ) : null}
        </Text>
      </Box>
    </Box>
  );
}
